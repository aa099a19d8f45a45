namespace ZarnGame;

public partial class BattleModel
{
    /// <summary>A new list of those who stand on a slot.</summary>
    public List<PlayerBase> alivePlayers => players.FindAll(static player => player.currentSlot != null);

    public PlayerBase? getPlayer(int index) => (uint)index < (uint)players.Count ? players[index] : null;

    public PlayerBase? getCurrentPlayer() => getPlayer(currentPlayerIndex);

    /// <summary>The other teams' players on the board.</summary>
    public List<PlayerBase> getEnemyPlayer(int index) => throw new NotImplementedException();

    public PlayerBase GetNextPlayer(int playerIndex) => throw new NotImplementedException();

    /// <returns>Whether a new round begins.</returns>
    public bool nextPlayer(out int next) => throw new NotImplementedException();
}
