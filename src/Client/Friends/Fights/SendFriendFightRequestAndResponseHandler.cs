/*
 * Invites a friend to a battle and, once the server agrees, opens a popup that waits for the reply
 * and can cancel it.
 */
namespace ZarnGame.Client;

public sealed class SendFriendFightRequestAndResponseHandler(string friendKey, bool fightFair, int adKey = AdRules.NoAdKey, bool isRewarded = true)
    : TemplateRequestAndResponseHandler<SendFriendFightResponse>(null)
{
    /// <summary>The server forgets an invitation when its connection ends.</summary>
    public override bool IsWantedAfterReconnect => false;

    public override void Send() => Send(new SendFriendFightRequest(friendKey, fightFair, adKey, isRewarded));

    public override void ErrorHandle(GameOPResultCode errorCode) => ShowErrorPopup(errorCode);

    protected override void OnSuccess(SendFriendFightResponse response)
    {
        if (Screens.PopupDirectly<OneButtonPopUpPanel>() is not { } popup) return;
        popup.InitPanel(FriendTexts.Get(FriendTexts.Panel, "WaitingForReplyMessage"), FriendTexts.Get(FriendTexts.Panel, "CancelInviteFightBtn"));
        // TakeBackFriendFightInvitation compares ButtonDel with this very method to see whether
        // the player is waiting, so a lambda here would break it.
        popup.ButtonDel = connectionController.SendCancelFriendFightRequest;
    }
}
