/*
 * Sends the code typed in the invitation panel. On success it records the code's owner, carries
 * out a friend invitation to them, updates the panel if it is still shown, and hands over the
 * chest if the answer brought one.
 */
namespace ZarnGame.Client;

public sealed class InputInvitationCodeRequestAndResponseHandler(string invitationCode) : TemplateRequestAndResponseHandler<InputInvitationCodeResponse>(null)
{
    public override void Send() => Send(new InputInvitationCodeRequest(invitationCode), new InputInvitationCodeGOP(invitationCode));

    public override void ErrorHandle(GameOPResultCode errorCode) => Screens.ShowErrorMessage(errorCode, 1.5f);

    protected override void OnSuccess(InputInvitationCodeResponse response)
    {
        (Player.invitationCodeList ??= []).Add(response.codeOwnerID ?? "");
        new SendFriendInviteGOP(response.codeOwnerID ?? "").execute(Player);
        if (InvitationCodePanel.Shown is { } panel) panel.UpdateEnteringCodePart();
        // A success without a chest ends here, with nothing to add or show.
        if (response.chest is not { } chest) return;
        Player.AddChests([chest]);
        if (Screens.PopupDirectly<SingleRewardClickOkToGetPopup>() is { } popup) popup.SetSingleReward(chest);
    }
}
