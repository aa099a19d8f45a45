/*
 * Looks up players by index and finds whose turn comes next. Being on the board means having a
 * current slot; the turn order is the list order, and FirstOnBoard skips those without one.
 * Nothing here changes currentPlayerIndex.
 */
namespace ZarnGame;

public partial class BattleModel
{
    /// <summary>A new list of the players who are on the board.</summary>
    public List<PlayerBase> alivePlayers => players.FindAll(static player => player.currentSlot != null);

    /// <summary>
    /// The cast turns -1 into 4294967295, so one comparison rejects negative indexes as well as
    /// those past the end.
    /// </summary>
    public PlayerBase? getPlayer(int index) => (uint)index < (uint)players.Count ? players[index] : null;

    public PlayerBase? getCurrentPlayer() => getPlayer(currentPlayerIndex);

    /// <summary>The other teams' players on the board.</summary>
    public List<PlayerBase> getEnemyPlayer(int index) => getPlayer(index) is { } self
        ? players.FindAll(player => player.currentSlot != null && player.info.belongRace != self.info.belongRace)
        : [];

    public PlayerBase GetNextPlayer(int playerIndex) => players[FirstOnBoard(currentPlayerIndex < 0 ? 0 : playerIndex + 1, out _)];

    /// <returns>Whether a new round begins.</returns>
    public bool nextPlayer(out int next)
    {
        // With two players, player 0 current and player 1 off the board, the search goes from 1
        // past the end back to 0: player 0 is next again and a new round begins.
        next = FirstOnBoard(currentPlayerIndex < 0 ? 0 : currentPlayerIndex + 1, out bool wrapped);
        return wrapped || currentPlayerIndex < 0;
    }

    private int FirstOnBoard(int from, out bool wrapped)
    {
        wrapped = false;
        for (var i = 0; i <= players.Count; i++, from++)
        {
            if (from >= players.Count)
            {
                from = 0;
                wrapped = true;
            }
            if (players[from].currentSlot != null) return from;
        }
        throw new InvalidOperationException("Nobody is left on the board");
    }
}
