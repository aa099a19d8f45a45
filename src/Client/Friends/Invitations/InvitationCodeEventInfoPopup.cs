/*
 * Shows the player's own invitation code, and either copies it through InvitationFeature or hands
 * the device a message with name, code and link to share.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Shows the player's own code, to be copied or shared as a link.</summary>
public class InvitationCodeEventInfoPopup : SocialPopupBase
{
    [Part] private Text codeText = null!;

    public override void OnShow() => codeText.Content = Player.playerDBEntity!.invitationCode;

    public void OnClick_Copy() => InvitationFeature.CopyOwnCode();

    public void OnClick_Share()
    {
        var own = Player.playerDBEntity!;
        // Called before Share, so that it is already in force if sharing sends the app to the
        // background.
        AutoDisconnectWhenPause.Instance.SetDontDisconnect();
        var message = FriendTexts.Get("UIInvitationCodeInfo", "InviteMessage", own.AccountName, own.invitationCode);
        Object.World.Device.Share($"{message} {UrlBuildAndParse.GenerateInvitationCodeURL(own.PlayerKey, own.invitationCode, "")}");
        FriendTexts.Toast(FriendTexts.Common, "CopyToClipboard");
    }
}
