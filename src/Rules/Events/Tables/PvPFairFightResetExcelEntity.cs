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

public sealed class PvPFairFightResetExcelManager : ExcelManager<PvPFairFightResetExcelManager, PvPFairFightResetExcelEntity, string>;
