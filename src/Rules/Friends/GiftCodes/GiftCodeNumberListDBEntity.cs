/*
 * Links one redeemable code to its batch: mainKey names the batch, codeID is the code itself.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>One code of a <see cref="GiftCodeMainDBEntity"/>.</summary>
[ProtoContract]
public class GiftCodeNumberListDBEntity
{
    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(20)] public int mainKey { get; set; }
    [ProtoMember(30)] public string codeID { get; set; } = "";
}
