using static ZarnGame.DoubleNewMatchMakingPanel;

namespace ZarnGame;

/// <summary>The waiting room of a friendly battle has opened, or the room or the invitation is gone.</summary>
public sealed class FriendFightWaitingRoomEventHandler : TemplateEventHandler<FriendFightWaitingRoomEvent>
{
    private static OverlapUIManager Screens => OverlapUIManager.Instance;

    /// <summary>Takes a player in the waiting room to the lobby, and says why. Anybody else stays where they are.</summary>
    public static void BackToLobby(GameOPResultCode reason)
    {
        var connection = ConnectionController.Instance;
        if (!connection.InFriendFightRoom || ConnectionController.IsInBattle || BattleBridgeController.Instance.hasBufferingFight) return;
        connection.InFriendFightRoom = false;
        MatchSearch.End(() =>
        {
            Screens.ShowPanel<MainPanel>();
            Screens.Tell(reason.getDisplayString());
        });
    }

    protected override void Handle(FriendFightWaitingRoomEvent incomeEvent)
    {
        var code = incomeEvent.Result;
        if (code.IsGeneralSuccsess()) Enter(incomeEvent);
        else if (code is GameOPResultCode.WaitingRoomNotExist or GameOPResultCode.WaitingRoomPeerLeaveRoom) BackToLobby(code);
        else if (code == GameOPResultCode.InviteeReject) Screens.Tell(code.getDisplayString());
        else if (code != GameOPResultCode.InviterCancel) return;
        connectionController.SetFriendFightInvitation(null);
    }

    private void Enter(FriendFightWaitingRoomEvent room)
    {
        var panel = Screens.GetPanel<DoubleNewMatchMakingPanel>();
        panel.SetPanelMode(room.fightFair ? MatchMakingPanelMode.FairFriendFight : MatchMakingPanelMode.FriendFight);
        panel.SetOppenentsNameList(room.opponentNameList);
        panel.SetFriendRoomId(room.friendRoomId);
        Screens.ShowPanel<DoubleNewMatchMakingPanel>();
        connectionController.InFriendFightRoom = true;
    }
}
