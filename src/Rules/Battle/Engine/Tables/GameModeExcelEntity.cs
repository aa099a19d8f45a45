/*
 * Holds one table row for each game mode, looked up through GameModeExcelManager or the GetExcel
 * extension. The ProtoMember numbers, not the order of the properties, identify the fields in
 * serialised data, so canBeInspect keeps its 40 among the 200s.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>Rules of a game mode outside the battle model: turn time, AI names, card levels, maps.</summary>
[ProtoContract]
public class GameModeExcelEntity : DataWithID<int>
{
    [ProtoMember(201)] public EGameMode gameMode { get; init; }
    [ProtoMember(40)] public bool canBeInspect { get; init; }
    [ProtoMember(202)] public bool useCharacterAsAIName { get; init; }
    [ProtoMember(203)] public bool canConcede { get; init; }
    [ProtoMember(204)] public bool useHomeland { get; init; }
    [ProtoMember(205)] public string timeRuleClassName { get; init; } = "";
    [ProtoMember(206)] public float basicTurnTime { get; init; }
    [ProtoMember(207)] public List<float> inputParams { get; init; } = [];
    [ProtoMember(208)] public int notEncounterCount { get; init; }
    [ProtoMember(209)] public int minLv { get; init; }
    [ProtoMember(210)] public int maxLv { get; init; }
    [ProtoMember(211)] public List<int> mapIds { get; init; } = [];

    /// <summary>
    /// Derived from the mode, so PvP is found under 4; it isn't serialised separately.
    /// </summary>
    public override int ID => (int)gameMode;
}
