using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A payment by point card whose goods weren't claimed yet. Only the server reads what it holds.</summary>
[ProtoContract]
public class PointCardShopDonePaymentDBEntity
{
}
