using Engine;

namespace ZarnGame.Client;

/// <summary>The newest mails. Those with rewards to claim come first, so that none of them is left out. What arrives while it is open comes last.</summary>
public class MailBoxPanel : SocialPopupBase
{
    [Part] private SingleMail mailPre = null!;
    [Part] private SceneObject emptyOB = null!;
    [Part] private Text moreText = null!;

    [NotCopied] public readonly List<SingleMail> rows = [];
    [NotCopied] private readonly SteadyOrder places = new();

    protected override PlayerChange Watched => PlayerChange.Mail;

    public override void OnShow()
    {
        places.Forget();
        base.OnShow();
    }

    public void UpdateMailList()
    {
        var all = (Player.playerMail ?? []).Values;
        var sorted = places.Keep(all.Reverse().OrderByDescending(static mail => mail.HasUnclaimedRewards), static mail => $"{mail.Key}");
        List<MailDBEntity> shown = [.. sorted.Take(GameDefinitions.Instance.MAX_MAIL_CAPACITY)];
        rows.Fill(mailPre, shown, static (row, mail) => row.Init(mail));
        emptyOB.Active = shown.Count == 0;
        moreText.Content = all.Count > shown.Count ? FriendTexts.Get(MailInfoPanel.Category, "MoreMails", all.Count - shown.Count) : "";
    }

    /// <summary>The next mail moves under the pointer, where a double click must not delete it, too.</summary>
    public void Delete(int mailKey) => ConnectionController.Instance.SendDeleteMailRequest(mailKey, _ =>
    {
        if (this != null) IgnoreFirstPresses();
    });

    protected override void Refresh() => UpdateMailList();
}
