/*
 * Gives the scripted actions of a puzzle for one turn, in order.
 */
namespace Morvia.Game.Entity;

public sealed class AI_PuzzleActionExcelManager : ExcelManager<AI_PuzzleActionExcelManager, AI_PuzzleActionExcelEntity, string>
{
    private readonly RowGroups<string, AI_PuzzleActionExcelEntity> byPuzzle;

    public AI_PuzzleActionExcelManager() => byPuzzle = GroupBy(row => row.puzzleID);

    /// <summary>
    /// Sorts into a new list and leaves the group as it is; empty if nothing is scripted for the
    /// turn.
    /// </summary>
    public List<AI_PuzzleActionExcelEntity> GetAction(string puzzleID, int turn) =>
        [.. (byPuzzle.Find(puzzleID) ?? []).Where(row => row.turn == turn).OrderBy(row => row.index)];
}
