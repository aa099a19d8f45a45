/*
 * Shows one mail as a row and passes its clicks on: to the mail popup for reading, and to the mail
 * box for deleting. Init must come first, since the clicks use the mail it stores.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A row of the mail box. While it holds rewards, a gift stands in the place of its delete button.</summary>
[NeedsRect]
public class SingleMail : Component
{
    [Part] private Text titleText = null!;
    [Part] private TruncateTextToEllipsis truncateScript = null!;
    [Part] private Text senderText = null!;
    [Part] private Text ageText = null!;
    [Part] private SceneObject unreadPart = null!;
    [Part] private SceneObject readPart = null!;
    [Part] private SceneObject rewardPart = null!;
    [Part] private SceneObject deleteButton = null!;

    [NotCopied] private MailDBEntity dBEntity = null!;

    public int MailKey => dBEntity.Key;

    public void Init(MailDBEntity mail)
    {
        dBEntity = mail;
        titleText.Content = truncateScript.Truncate(mail.LocalizedTitle);
        MailInfoPanel.ShowSender(senderText, mail);
        ageText.Content = ReplayTexts.AgeOf(mail.SendTime);
        unreadPart.Active = !mail.isMailRead;
        readPart.Active = mail.isMailRead;
        rewardPart.Active = mail.HasUnclaimedRewards;
        // The exact opposite of the gift, so a mail can't be deleted from its row until its
        // rewards are claimed.
        deleteButton.Active = !mail.HasUnclaimedRewards;
    }

    public void OnClick_ShowMail()
    {
        // The popup gets its mail before it opens, because its Refresh needs one.
        Screens.GetPopup<MailInfoPanel>().Init(dBEntity);
        Screens.PopupDirectly<MailInfoPanel>();
        ConnectionController.Instance.SendReadNewMailRequest(dBEntity.Key);
    }

    /// <summary>
    /// Goes through the box, which ignores the first presses after the row is gone.
    /// </summary>
    public void OnClick_DeleteMail() => GetComponentInParent<MailBoxPanel>()!.Delete(dBEntity.Key);
}
