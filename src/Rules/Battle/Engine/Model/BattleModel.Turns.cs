namespace ZarnGame;

// What the board does when a turn or a round starts.
public partial class BattleModel
{
    /// <param name="ownerPlayerId">Whose turn starts; -1 at the start of a round.</param>
    public List<DisplayActionBase> OnTurnStart(int ownerPlayerId) => throw new NotImplementedException();

    /// <summary>The NPCs' late actions, by NPC id.</summary>
    public List<DisplayActionBase> OnTurnStartLate(int ownerPlayerId) => throw new NotImplementedException();
}
