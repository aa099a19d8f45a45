using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A throw that a scripted fight forces on a player.</summary>
[ProtoContract]
public class CustomFightForceStepExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string id { get; init; } = "";
    [ProtoMember(10)] public string BattleID { get; init; } = "";
    [ProtoMember(20)] public int PlayerIndex { get; init; }
    [ProtoMember(30)] public int ForceStepTurn { get; init; }
    [ProtoMember(50)] public int ForceSteps { get; init; }
    [ProtoMember(60)] public ECampaignForceStepType ForceStepType { get; init; }
    /// <summary>The class name of a slot effect.</summary>
    [ProtoMember(70)] public string stringParam { get; init; } = "";

    public override string ID => id;
}

public sealed class CustomFightForceStepExcelManager
    : ExcelManager<CustomFightForceStepExcelManager, CustomFightForceStepExcelEntity, string>
{
    private readonly RowGroups<string, CustomFightForceStepExcelEntity> ForceStepDictionary;

    public CustomFightForceStepExcelManager() => ForceStepDictionary = GroupBy(static row => row.BattleID);

    public int DicNum => GetList().Count;

    /// <summary>By player index, then by turn; of two rows for the same throw the first counts.</summary>
    /// <returns><c>null</c> if the fight forces no throw.</returns>
    public Dictionary<int, Dictionary<int, CustomFightForceStepExcelEntity>>? GetForceStepData(string customFightId) =>
        ForceStepDictionary.Find(customFightId)?.GroupBy(static row => row.PlayerIndex).ToDictionary(
            static rows => rows.Key, static rows => rows.DistinctBy(static row => row.ForceStepTurn).ToDictionary(static row => row.ForceStepTurn));
}

/// <summary>How the number of steps is chosen.</summary>
public enum ECampaignForceStepType
{
    SimpleStep = 0,
    StopOnSpecificSlot = 1,
    AvoidSpecificSlot_MoveOver = 2,
    AvoidSpecificSlot_StopBefore = 3,
    StopOnNotEmptySlot = 4,
}
