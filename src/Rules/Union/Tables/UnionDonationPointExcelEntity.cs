using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>The donation points that a level may earn in a day.</summary>
[ProtoContract]
public class UnionDonationPointExcelEntity : DataWithID<int>
{
    [ProtoMember(1)] public int id { get; init; }
    [ProtoMember(10)] public int level { get; init; }
    [ProtoMember(20)] public int dailyDonatePointLimit { get; init; }

    public override int ID => id;
}

public sealed class UnionDonationPointExcelManager : ExcelManager<UnionDonationPointExcelManager, UnionDonationPointExcelEntity, int>
{
    /// <summary>0 for a level without a row.</summary>
    public int GetDonatePointLimit(int level) => GetList().Find(row => row.level == level)?.dailyDonatePointLimit ?? 0;

    /// <summary>The level that selects the rows of the donation tables for this player.</summary>
    public int GetDonationRelatedLevel(PlayerDBEntity player) => GameDefinitions.Instance.DONATION_DEPEND_ON switch
    {
        "ArenaLv" => player.ArenaLV,
        "AccountLv" => player.AccountLevel,
        _ => 1,
    };
}
