/*
 * Gives each player of a replay a block with the cards recorded under that player's index. The
 * replay entry reads Height after SetData to size itself.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The players of a replay, two in each row.</summary>
[NeedsRect]
public class ReplayPlayerList : Component
{
    [Part] public ReplayPlayerInfo playerPattern = null!;

    [NotCopied] private readonly List<ReplayPlayerInfo> blocks = [];

    public IEnumerable<ReplayPlayerInfo> Shown => blocks.Where(static block => block.Object.Active);

    /// <summary>
    /// The integer division rounds up to whole rows: three players give (3 + 1) / 2 = 2.
    /// </summary>
    public float Height => (Shown.Count() + 1) / 2 * playerPattern.Object.Rect.Height;

    public void SetData(SimpleBattleReplay entry, bool showsOutcome)
    {
        // Nobody is marked as winner, so the battle was a draw.
        var isDraw = !entry.players.Values.Any(static player => player.isWin);
        blocks.Fill(playerPattern, [.. entry.players], (block, seat) =>
        {
            block.SetData(seat.Value, entry.cards.Where(card => card.recordPlayerIndex == seat.Key));
            block.playerNameText.Content = ReplayTexts.NameOf(seat.Value, entry.recordBase.gameMode);
            if (showsOutcome) block.ShowOutcome(isDraw);
        });
    }
}
