using Engine;

namespace ZarnGame.Client;

/// <summary>The newest mails. Those with rewards to claim come first, so that none of them is left out.</summary>
public class MailBoxPanel : SocialPopupBase
{
    [Part] private SingleMail mailPre = null!;
    [Part] private SceneObject emptyOB = null!;
    [Part] private Text moreText = null!;

    [NotCopied] public readonly List<SingleMail> rows = [];

    protected override PlayerChange Watched => PlayerChange.Mail;

    public void UpdateMailList()
    {
        var all = (Player.playerMail ?? []).Values;
        List<MailDBEntity> shown =
        [
            .. all.Reverse().OrderByDescending(static mail => mail.HasUnclaimedRewards).Take(GameDefinitions.Instance.MAX_MAIL_CAPACITY),
        ];
        rows.Fill(mailPre, shown, static (row, mail) => row.Init(mail));
        emptyOB.Active = shown.Count == 0;
        moreText.Content = all.Count > shown.Count ? FriendTexts.Get(MailInfoPanel.Category, "MoreMails", all.Count - shown.Count) : "";
    }

    protected override void Refresh() => UpdateMailList();
}
