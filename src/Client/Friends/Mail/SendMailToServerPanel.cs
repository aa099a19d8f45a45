/*
 * Takes a text for the operator and sends it; the nested Feature opens the popup from the lobby.
 * Closing after success is left to the request's handler.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The player writes to the server's operator.</summary>
public class SendMailToServerPanel : SocialPopupBase
{
    [Part] private InputField contentInput = null!;

    public override bool AutoHideByBlackBackground => false;

    public override void OnShow()
    {
        contentInput.Limit = MailDBEntity.MaxContentLength;
        contentInput.Value = "";
    }

    public void OnClick_Send()
    {
        var connection = ConnectionController.Instance;
        // A press is ignored while an answer is due, so a double click sends one mail.
        if (!connection.IsAnswerDue<UserSendMailToAdminRequest>()) connection.SendUserSendMailToAdminRequest(contentInput.Value);
    }

    private sealed class Feature : LobbyFeature
    {
        public override string ButtonId => "contact";

        public override void OnClick() => Screens.PopupDirectly<SendMailToServerPanel>();
    }
}
