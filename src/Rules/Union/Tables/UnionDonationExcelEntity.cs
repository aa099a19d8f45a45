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

public sealed class UnionDonationExcelManager : ExcelManager<UnionDonationExcelManager, UnionDonationExcelEntity, int>
{
    private readonly RowLevels<CardRarityType, UnionDonationExcelEntity> levels;

    public UnionDonationExcelManager() => levels = LevelsOf(static row => row.rarityType, static row => row.level);

    /// <summary>How many cards a member may ask for at once; 0 where the table says nothing.</summary>
    public int GetRequestableCount(int level, CardRarityType rarity) => levels.Find(rarity, level)?.requestPerRecord ?? 0;

    /// <summary>How many of them one member may give.</summary>
    public int GetDonateLimit(int level, CardRarityType rarity) => levels.Find(rarity, level)?.donateLimitPerRecord ?? 0;

    /// <summary>The size of a request for each rarity of the level.</summary>
    public Dictionary<CardRarityType, int> GetRequestableCountDic(int level) => GetList().Where(row => row.level == level)
        .DistinctBy(static row => row.rarityType).ToDictionary(static row => row.rarityType, static row => row.requestPerRecord);

    public int GetDonationRelatedLevel(PlayerDBEntity player) => UnionDonationPointExcelManager.Instance.GetDonationRelatedLevel(player);
}
