using Engine;

namespace ZarnGame.Client;

/// <summary>The server has closed a room without a result: the battle leaves the screen, and what it has cost comes back.</summary>
public sealed class RoomClosedEventHandler : TemplateEventHandler<RoomClosedEvent>
{
    protected override void Handle(RoomClosedEvent closed)
    {
        // Events of the login arrive before the player's data, which includes what they tell.
        if (Player.playerDBEntity is not { } account) return;
        if (account.RoomID == closed.roomId) account.RoomID = -1;
        if (BattleBridgeController.Instance is { battleController: ClientRoomBattleController battle } bridge && battle.battleSetting.roomId == closed.roomId)
        {
            bridge.BreakOff();
            Screens.Tell(GameOPResultCode.EnterRoom_RoomCannotResume.getDisplayString());
        }
        if (closed is { returnedDiamonds: 0, storyPermissionCount: < 0 }) return;

        new ApplyFinalRewardGOP([new() { rewardType = FinalRewardType.Diamond, quantity = closed.returnedDiamonds }]).execute(Player);
        if (closed.storyPermissionCount >= 0) StoryPermissions.Store(closed.storyPermissionCount);
        ClientDataController.Instance.NotifyChanged(PlayerChange.All);
        Screens.ShowLifeTimeMessage(Localizer.GetLocalization("UIMatchMaking", "FeeReturned"), least: 3);
    }
}
