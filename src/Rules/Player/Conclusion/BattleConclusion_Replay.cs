/*
 * Links a battle to its replay record by an integer key, together with the start and finish times,
 * as a conclusion item of kind Replay.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>Where the battle is stored.</summary>
[ProtoContract]
public class BattleConclusion_Replay(HashSet<EBattleConclusionParam>? parameters) : BattleConclusionItemBase(parameters)
{
    [ProtoMember(110)] public int replayRecordKey;
    [ProtoMember(120)] public DateTime startTime;
    [ProtoMember(130)] public DateTime finishTime;

    public BattleConclusion_Replay() : this(null) { }

    public override EBattleConclusionType battleConclusionType => EBattleConclusionType.Replay;
}
