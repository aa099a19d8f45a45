using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>What a rarity's step up to a level costs and gives. The row of the lowest level is where its cards start.</summary>
[ProtoContract]
public class CardLevelUpExcelEntity : DataWithID<int>
{
    [ProtoMember(1)] public int id { get; init; }
    [ProtoMember(20)] public CardRarityType rarityType { get; init; }
    [ProtoMember(30)] public int lv { get; init; }
    [ProtoMember(40)] public int requireCardPiece { get; init; }
    [ProtoMember(50)] public int requireMoney { get; init; }
    [ProtoMember(60)] public int requireSoul { get; init; }
    [ProtoMember(70)] public int acquireExp { get; init; }
    [ProtoMember(80)] public int acquireAccountLevel { get; init; }

    public override int ID => id;
}
