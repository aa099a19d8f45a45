namespace ZarnGame;

// What follows an action: players have died, or the battle is over.
public partial class BattleController
{
    /// <summary>The coordinate of dead players; no slot lies there.</summary>
    private const int OffTheBoard = -999;

    /// <summary>Set while a list of actions is enqueued.</summary>
    private Blow? m_blow;

    private void SettleConsequences(DisplayActionBase da)
    {
        var gameOver = CheckMissionCompleteAndGameOver();
        var dead = da.ShouldCheckDeath && dataModel.players.Exists(IsDying) && m_blow?.IsGoingOn != true ? BuryDead() : null;
        if (dead != null) gameOver ??= CheckGameOver(dataModel);

        if (gameOver != null)
        {
            ApplyAndQueue(new PreGameOverDA());
            HandOverGameOver(gameOver);
        }
        else if (dead != null) RemoveFromBoard(dead);
    }

    /// <returns>The indexes of the players who have just died, or <c>null</c>.</returns>
    private List<int>? BuryDead()
    {
        List<int>? dead = null;
        // A death may cause the next one: the dying player's buffs act.
        while (CheckDeath(dataModel).Find(death => dead?.Contains(death.playerIndex) != true) is { } next)
        {
            (dead ??= []).Add(next.playerIndex);
            ApplyAndQueue(next);
        }
        return dead;
    }

    private void RemoveFromBoard(List<int> dead)
    {
        foreach (var index in dead)
        {
            ApplyAndQueue(new TeleportToPosAndHideDA(index, OffTheBoard, OffTheBoard, EDirection.Clockwise));
            if (index == dataModel.currentPlayerIndex) ApplyAndQueue(new ModifyStepDA(index, 0, offsetOrSet: false));
        }
        foreach (var wonder in dataModel.mapData.runtimeWonderObjects.Values.ToList())
            if (HasLostItsTeam(wonder))
                ApplyAndQueue(new ReconstructWonderDA(
                    dataModel.currentPlayerIndex, wonder.index, newOwnerRace: -1, EWonderType.Empty, targetWonderLevel: 0, ""));
    }

    private bool HasLostItsTeam(WonderSundry wonder) =>
        wonder.ownRace >= 0 && wonder.level >= 1
        && !dataModel.players.Exists(player => player.info.belongRace == wonder.ownRace && player.currentLife >= 1);

    /// <summary>A client ignores its own game-over action and waits for the server's.</summary>
    private void HandOverGameOver(GameOverPIAction pia)
    {
        EnqueuePlayerInputActionInside(pia);
        if (!battleSetting.isServer && battleSetting.sendGameOverEventFromClient && playerInputs.TryGetValue(0, out var input))
            input.handler?.HandleAction(pia);
    }
}
