/*
 * One row is one action of a script: puzzleID names the script, turn says when it applies and
 * index orders the actions within that turn.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>One scripted action of a computer player in a turn.</summary>
[ProtoContract]
public class AI_PuzzleActionExcelEntity : DataWithID<string>
{
    [ProtoMember(201)] public string puzzleID { get; init; } = "";
    [ProtoMember(202)] public int index { get; init; }
    [ProtoMember(203)] public int turn { get; init; }
    [ProtoMember(204)] public EPuzzleActionType actionType { get; init; }
    [ProtoMember(205)] public string stringParam { get; init; } = "";
    [ProtoMember(206)] public int intParam { get; init; }
    [ProtoMember(207)] public int slotX { get; init; }
    [ProtoMember(208)] public int slotY { get; init; }
    [ProtoMember(209)] public EPuzzleAIUseCardType useCardType { get; init; }
    [ProtoMember(210)] public string useCardParam { get; init; } = "";

    /// <summary>
    /// Has no turn in it, so index must be unique across the whole puzzle, not just within one
    /// turn.
    /// </summary>
    public override string ID => $"{puzzleID}_{index}";
}

public enum EPuzzleActionType
{
    /// <summary>
    /// Value 0, which a row without a stored actionType gets.
    /// </summary>
    None,
    Auto,
    UseOneCard,
    Combo,
    ActiveSkill,
}
