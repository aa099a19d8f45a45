namespace ZarnGame.Client;

public partial class ConnectionController
{
    /// <summary>Invites a friend to a battle. A fair one may cost an ad.</summary>
    public void SendFriendFightRequest(string friendKey, bool fair)
    {
        if (!fair || !GameDefinitions.Instance.FAIR_FRIEND_BATTLE_NEED_AD)
        {
            new SendFriendFightRequestAndResponseHandler(friendKey, fair).Send();
            return;
        }
        var data = ClientDataController.Instance;
        data.clientLocalData.fairFightOppKey = friendKey;
        AdKitIntegrator.Instance.ExecuteADFunction(AdPlacementType.fairFirendBattle, data.fromServerData.playerData, (_, ad, isRewarded) =>
            new SendFriendFightRequestAndResponseHandler(friendKey, fair, ad?.key ?? AdRules.NoAdKey, isRewarded).Send());
    }

    public void SendCancelFriendFightRequest() => new CancelFriendFightRequestAndResponseHandler().Send();

    /// <summary>Answers the stored invitation, if there still is one.</summary>
    public void ReplyFriendFightRequest(bool accept)
    {
        if (storeFriendFightEvent is not { } invitation) return;
        SetFriendFightInvitation(null);
        if (accept) BattleBridgeController.Instance.Leave();
        new ReplyFriendFightInviteRequestAndResponseHandler(invitation.inviteRoomID, accept).Send();
    }

    /// <summary>Stores or forgets an invitation, and updates what shows it.</summary>
    internal void SetFriendFightInvitation(SendFriendFightEvent? invitation)
    {
        storeFriendFightEvent = invitation;
        Screens.GetPanel<BattleInviteBar>(EUIPanelType.Bar).Refresh();
    }

    /// <summary>
    /// Ends the wait for a friend's answer, if the player is waiting. The server hears it, too: the friend may have accepted meanwhile, and would sit
    /// alone in the room.
    /// </summary>
    internal void TakeBackFriendFightInvitation()
    {
        if (Screens.FindLoaded(nameof(OneButtonPopUpPanel)) is not OneButtonPopUpPanel popup || popup.ButtonDel != SendCancelFriendFightRequest) return;
        SendCancelFriendFightRequest();
        Screens.Tell(GameOPResultCode.InviterCancel.getDisplayString());
    }
}
