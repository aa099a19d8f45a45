using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>How many cards members request and donate at a level.</summary>
[ProtoContract]
public class UnionDonationExcelEntity : DataWithID<int>
{
    [ProtoMember(1)] public int id { get; init; }
    [ProtoMember(10)] public int level { get; init; }
    [ProtoMember(20)] public CardRarityType rarityType { get; init; }
    [ProtoMember(30)] public int donateLimitPerRecord { get; init; }
    [ProtoMember(40)] public int requestPerRecord { get; init; }

    public override int ID => id;
}

public sealed class UnionDonationExcelManager : ExcelManager<UnionDonationExcelManager, UnionDonationExcelEntity, int>;
