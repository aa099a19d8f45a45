/*
 * Orders chest missions by sequenceIndex. CycleExcelManager wraps by the count of non-negative
 * positions, so those must run 0, 1, 2 without gaps.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A place in the order of chest missions.</summary>
[ProtoContract]
public class ChestMissionCycleExcelEntity : DataWithID<int>
{
    [ProtoMember(1)] public int sequenceIndex { get; init; }
    [ProtoMember(10)] public string missionId { get; init; } = "";

    public override int ID => sequenceIndex;
}

public sealed class ChestMissionCycleExcelManager : CycleExcelManager<ChestMissionCycleExcelManager, ChestMissionCycleExcelEntity>;
