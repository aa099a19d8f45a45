namespace ZarnGame;

// Who decides for each player.
public partial class ClientBattleControllerBase
{
    /// <summary>By player index; filled by <see cref="SetInputs(string)"/>.</summary>
    public readonly List<BattleInputType> inputTypes = [];

    public virtual void SetInputs(string yourAccountID)
    {
        playerInputs = [];
        inputTypes.Clear();
    }

    /// <summary>The player who sits at this device; none in a battle that is only watched.</summary>
    public PlayerBase? GetSelfPlayerBase() =>
        dataModel.players.Find(player => playerInputs.GetValueOrDefault(player.playerIndex) is { isSelf: true });
}
