using static ZarnGame.Client.DoubleNewMatchMakingPanel;

namespace ZarnGame.Client;

/// <summary>The waiting room of a friendly battle has opened, or the room or the invitation is gone.</summary>
public sealed class FriendFightWaitingRoomEventHandler : TemplateEventHandler<FriendFightWaitingRoomEvent>
{
    private const float ReasonTime = 2;

    /// <summary>The waiting room is gone. Takes the player to the lobby, and says why; after a battle, <see cref="DoubleNewMatchMakingPanel"/> does.</summary>
    public static void BackToLobby(GameOPResultCode reason)
    {
        var flow = BattleFlow.Instance;
        if (flow.FriendRoom is null) return;
        flow.FriendRoom = null;
        flow.FriendRoomEnd = reason;
        if (flow.Place is PlayerPlace.Lobby or PlayerPlace.Searching) ShowLobby(reason);
    }

    public static void ShowLobby(GameOPResultCode reason) => MatchSearch.End(() =>
    {
        Screens.ShowPanel<MainPanel>();
        Screens.Tell(reason.getDisplayString());
    });

    protected override void Handle(FriendFightWaitingRoomEvent incomeEvent)
    {
        var code = incomeEvent.Result;
        if (code.IsGeneralSuccsess()) Enter(incomeEvent);
        else if (code is GameOPResultCode.WaitingRoomNotExist or GameOPResultCode.WaitingRoomPeerLeaveRoom) BackToLobby(code);
        else if (code is GameOPResultCode.InviteeReject or GameOPResultCode.InviteeInFight) Screens.Tell(code.getDisplayString());
        else if (code != GameOPResultCode.InviterCancel) return;
        else if (connectionController.storeFriendFightEvent is not null && BattleInviteBar.IsFree)
            Screens.ShowLifeTimeMessage(code.getDisplayString(), ReasonTime);
        connectionController.SetFriendFightInvitation(null);
    }

    private static void Enter(FriendFightWaitingRoomEvent room)
    {
        var flow = BattleFlow.Instance;
        // The player has come back to a battle, and never left its room.
        if (flow.FriendRoom?.friendRoomId == room.friendRoomId) return;
        var panel = Screens.GetPanel<DoubleNewMatchMakingPanel>();
        flow.FriendRoom = room;
        panel.SetPanelMode(room.fightFair ? MatchMakingPanelMode.FairFriendFight : MatchMakingPanelMode.FriendFight);
        panel.SetOppenentsNameList(room.opponentNameList);
        panel.SetFriendRoomId(room.friendRoomId);
        // After a battle that was resumed, the panel shows itself.
        if (flow.Place == PlayerPlace.Lobby) Screens.ShowPanel<DoubleNewMatchMakingPanel>();
    }
}
