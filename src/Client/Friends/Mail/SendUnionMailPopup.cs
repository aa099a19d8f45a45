/*
 * Takes a title and a text and sends them to the members of the player's union. The popup closes
 * only when the answer reports success.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A leader writes to all members of the union.</summary>
public class SendUnionMailPopup : SocialPopupBase
{
    [Part] private InputField titleInput = null!;
    [Part] private InputField contentInput = null!;

    public override bool AutoHideByBlackBackground => false;

    public override void OnShow()
    {
        titleInput.Limit = MailDBEntity.MaxTitleLength;
        contentInput.Limit = MailDBEntity.MaxContentLength;
        titleInput.Value = contentInput.Value = "";
    }

    public void OnClick_Send()
    {
        var connection = ConnectionController.Instance;
        // Without union data there are no receivers, and a press while an answer is due would send
        // the mail twice.
        if (Player.playerUnion is not { hasUnionData: true } union || connection.IsAnswerDue<SendMailRequest>()) return;
        connection.SendSendMailRequest([.. union.unionMembers.Keys], titleInput.Value, contentInput.Value, MailSentCallback);
    }

    private static void MailSentCallback(SendMailResponse response)
    {
        // After a refusal the popup stays open with its text, so the player can try again.
        if (!response.Result.IsGeneralSuccsess()) return;
        Screens.ClosePopupDirectly<SendUnionMailPopup>();
        FriendTexts.Toast(MailInfoPanel.Category, "Sent", 1.5f);
    }
}
