namespace ZarnGame.Client;

// Into somebody else's battle and out of it.
public partial class BattleBridgeController
{
    /// <summary>A replay or somebody else's battle has the screen, or its result.</summary>
    public bool IsWatching => isSpectated && Flow.Place == PlayerPlace.Battle;

    /// <summary>What has the screen can be left at any time, and nobody is left alone by that: the player is watching or in training.</summary>
    public bool IsFreeToLeave => (isSpectated || isLocal) && Flow.Place == PlayerPlace.Battle;

    /// <summary>Shows the room as it stands now, and follows it from there.</summary>
    public void InspectBattle(EnterInspectRoomResponse entered, string watcheePlayerKey)
    {
        if (entered.roomSetting is not { battleSetting: { } setting } room) return;
        ClientInspectBattleController battle = new(room, watcheePlayerKey) { OnGameOverDelegate = static (_, _) => LeaveInspectingMode() };
        Resume1v1Battle(new() { pastPIA = entered.pastPIA ?? [], turnRemainSeconds = entered.turnRemainSeconds }, setting, battle);
    }

    /// <summary>Stops watching before the end, and brings back the screens from before.</summary>
    public void QuickLeaveWatchingMode()
    {
        if (battleController is not ClientInspectBattleController) return;
        BreakOff();
        // The room's inputs keep coming until the server has answered.
        new StopInspectGameRequestAndResponseHandler(_ =>
        {
            if (Flow.Place == PlayerPlace.Lobby) ClearQueue();
        }).Send();
    }

    /// <summary>Leaves a watched battle, a replay or training, if there is one, without its result.</summary>
    public void Leave()
    {
        if (battleController is ClientInspectBattleController) QuickLeaveWatchingMode();
        else if (IsFreeToLeave) BreakOff();
    }

    private static void LeaveInspectingMode() => new StopInspectGameRequestAndResponseHandler().Send();
}
