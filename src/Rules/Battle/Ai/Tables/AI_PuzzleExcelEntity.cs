/*
 * Links a computer player to the puzzleID of its script.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>The scripted actions that a computer player follows.</summary>
[ProtoContract]
public class AI_PuzzleExcelEntity : DataWithID<string>
{
    [ProtoMember(201)] public string personalityID { get; init; } = "";
    [ProtoMember(202)] public string puzzleID { get; init; } = "";
    [ProtoMember(203)] public string ai_SlotDeckExcelId { get; init; } = "";
    [ProtoMember(204)] public int intParam1 { get; init; }

    /// <summary>
    /// The key is the player, not the puzzle, so several players can share one puzzleID, but each
    /// has one row.
    /// </summary>
    public override string ID => personalityID;
}

public sealed class AI_PuzzleExcelManager : ExcelManager<AI_PuzzleExcelManager, AI_PuzzleExcelEntity, string>;
