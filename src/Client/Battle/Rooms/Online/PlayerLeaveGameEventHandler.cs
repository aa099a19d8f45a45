/*
 * Turns a departure into a surrender of that player's seat. The own account loses its room even
 * when no battle runs; Local and Normal battles are left alone, and an id without a seat gives -1
 * and does nothing.
 */
namespace ZarnGame.Client;

/// <summary>Somebody has left the room, which counts as giving up.</summary>
public sealed class PlayerLeaveGameEventHandler : TemplateEventHandler<PlayerLeaveGameEvent>
{
    protected override void Handle(PlayerLeaveGameEvent incomeEvent)
    {
        var account = Player.playerDBEntity!;
        if (incomeEvent.leavePlayerID == account.PlayerKey) account.RoomID = -1;
        if (ClientBattleControllerBase.Instance is not { battleSetting: { gameMode: not (EGameMode.Local or EGameMode.Normal) } setting } battle) return;
        var seat = setting.playerInfoList.FindLastIndex(info => info.playerAccountId == incomeEvent.leavePlayerID);
        if (seat >= 0) battle.ExecutePlayerInputActionSurrender(new ConcedePIAction(seat, EConcedeAction.WantToConcede));
    }
}
