/*
 * Sends a friend's code once two local checks have passed: that of the code itself and that of the
 * reward count for the player's arena. On success the owner's key joins the player's code list, a
 * friend invitation to the owner is carried out on the player's data, and a message appears.
 */
namespace ZarnGame.Client;

public sealed class EnterInvitationCodeRequestAndResponseHandler(string invitationCode, Action<EnterInvitationCodeResponse>? callback = null)
    : TemplateRequestAndResponseHandler<EnterInvitationCodeResponse>(callback)
{
    public override void Send()
    {
        var entry = new EnterInvitationCodeGOP(invitationCode);
        // The second check runs only if the first is accepted, so one failure is reported at a
        // time.
        if (Accept(entry.check(Player)) && Accept(new InvitationCodeRewardCountGOP(Player.playerDBEntity!.ArenaLV).check(Player)))
            Send(new EnterInvitationCodeRequest(invitationCode), entry);
    }

    public override void ErrorHandle(GameOPResultCode errorCode) => Screens.ShowErrorMessage(errorCode, 1.5f);

    protected override void OnSuccess(EnterInvitationCodeResponse response)
    {
        (Player.invitationCodeList ??= []).Add(response.codeOwnerID ?? "");
        new SendFriendInviteGOP(response.codeOwnerID ?? "").execute(Player);
        FriendTexts.Toast("UIInvitationCodeInfo", "HaveEnteredShowLifeTimeMessage", 2);
    }
}
