using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>What another round of a fair-fight event costs.</summary>
[ProtoContract]
public class PvPFairFightResetExcelEntity : DataWithID<string>
{
    [ProtoMember(10)] public int mainEventExcelID { get; init; }
    [ProtoMember(25)] public int totalPlayerRound { get; init; }
    [ProtoMember(35)] public int resetDiamondRequire { get; init; }

    public override string ID => $"{mainEventExcelID}_{totalPlayerRound}";
}

public sealed class PvPFairFightResetExcelManager : ExcelManager<PvPFairFightResetExcelManager, PvPFairFightResetExcelEntity, string>
{
    private readonly RowLevels<int, PvPFairFightResetExcelEntity> rounds;

    public PvPFairFightResetExcelManager() => rounds = LevelsOf(static row => row.mainEventExcelID, static row => row.totalPlayerRound);

    /// <summary>Rounds beyond the table cost as much as its last one.</summary>
    public int GetRequireDiamond(int eventId, int round) => (rounds.Find(eventId, round) ?? rounds.Highest(eventId))?.resetDiamondRequire ?? 0;
}
