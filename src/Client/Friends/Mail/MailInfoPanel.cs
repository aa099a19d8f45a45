/*
 * Shows one mail and lets the player claim its rewards. Init must come before the popup opens,
 * because Refresh looks the mail up by its key. The claim button only sends a request; when that
 * succeeds, its handler calls GetRewardsStepBytStep, which ticks the widgets in a routine, redraws
 * and opens the first chest. Meanwhile isGettingReward holds off both Refresh and closing.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>One mail with its rewards, which are claimed all together.</summary>
public class MailInfoPanel : SocialPopupBase
{
    public const string Category = "UIMailInfoPanel";

    /// <summary>
    /// The wait follows each reward, the last one too: three rewards take 1.5 seconds.
    /// </summary>
    private const float SecondsPerReward = 0.5f;

    /// <summary>More rewards don't fit side by side.</summary>
    private const int MostInView = 4;

    [Part] private Text subjectText = null!;
    [Part] private Text senderText = null!;
    [Part] private Text contentText = null!;
    [Part] private ScrollView scrollView = null!;
    [Part] private SceneObject contentRewardPanel = null!;
    [Part] private ScrollView rewardScroll = null!;
    [Part] private SingleRewardInMailPanel rewardPre = null!;
    [Part] private ButtonAnimationComponent getAllRewardButton = null!;
    [Part] private Text getAllRewardText = null!;

    [NotCopied] private readonly List<SingleRewardInMailPanel> singleRewardList = [];
    [NotCopied] private MailDBEntity Mail = null!;

    /// <summary>The claimed rewards are being ticked off, and the popup can't be closed.</summary>
    [NotCopied] private bool isGettingReward;

    protected override PlayerChange Watched => PlayerChange.Mail;

    /// <summary>Mail from the game itself has a colour of its own.</summary>
    public static void ShowSender(Text label, MailDBEntity mail)
    {
        var settings = GameDefinitions.Instance;
        label.Content = FriendTexts.Get(Category, "From", mail.IsFromAdmin ? Localizer.GetLocalization(Category, "Admin") : mail.SendPlayerName);
        label.Color = Palette.Parse(mail.IsFromAdmin ? settings.MAIL_SENDER_ADMIN_COLOR : settings.MAIL_SENDER_NORMAL_COLOR);
    }

    public void Init(MailDBEntity mail)
    {
        Mail = mail;
        // If the flag stayed set from an earlier mail, Refresh would return at once and the popup
        // could not be closed.
        isGettingReward = false;
        subjectText.Content = mail.LocalizedTitle;
        contentText.Content = mail.LocalizedContent;
        ShowSender(senderText, mail);
        scrollView.VerticalPosition = 1;
    }

    public void OnClick_GetAllReward()
    {
        if (MainPanel.Loaded is { } lobby) lobby.SetStartPos(getAllRewardButton.Transform.Position);
        ConnectionController.Instance.SendGetAllRewardFromSingleMailRequest(Mail.Key);
    }

    /// <summary>Ticks the rewards off one by one, and then opens the chests.</summary>
    /// <param name="firstChestKey">-1 if the mail held no chest.</param>
    public void GetRewardsStepBytStep(int firstChestKey)
    {
        // Set before the routine starts, as the claim handler announces a mail change right after
        // this call, and a redraw must not refill the widgets during the ticking.
        isGettingReward = true;
        getAllRewardButton.SetInteractableAndGrey(false);
        StartRoutine(Steps());

        IEnumerator Steps()
        {
            // FindAll makes a list of its own, so the loop does not depend on later changes to
            // singleRewardList.
            foreach (var widget in singleRewardList.FindAll(static widget => widget.Object.Active))
            {
                widget.GetRewardAndAnimation();
                yield return Wait.Seconds(SecondsPerReward);
            }
            // Must be cleared before Refresh, which does nothing while it is set.
            isGettingReward = false;
            if (Player.playerDBEntity is null) yield break;
            Refresh();
            // Key 0 is a valid chest; only a negative one means none. A popup closed by other
            // means opens no chest.
            if (firstChestKey >= 0 && IsOpen) ConnectionController.Instance.SendOpenChestRequest(firstChestKey);
        }
    }

    public override void OnClick_Close()
    {
        if (!isGettingReward) base.OnClick_Close();
    }

    public override void OnPress_SmartphonePrev() => OnClick_Close();

    protected override void Refresh()
    {
        if (isGettingReward) return;
        // A reconnect replaces the player's records.
        Mail = Player.playerMail?.GetValueOrDefault(Mail.Key) ?? Mail;
        // False sorts before true, so chests stand last whatever the order of the reward types;
        // the key settles ties within a type.
        List<MailRewardDBEntity> rewards =
        [
            .. from reward in Mail.RewardListInMail
               where reward.IsKnown
               orderby reward.rewardType == RewardType.chest, reward.rewardType, reward.Key
               select reward,
        ];
        singleRewardList.Fill(rewardPre, rewards, (widget, reward) => widget.Init(reward, Mail.isRewardReceived));
        // A few stand in the middle; a longer list begins with its first.
        var list = rewardScroll.Content!;
        var place = rewards.Count > MostInView ? 0 : .5f;
        // Anchors and pivot share one X, so a position of 0 puts the list exactly at the left edge
        // or in the middle.
        list.AnchorMin = list.AnchorMin with { X = place };
        list.AnchorMax = list.AnchorMax with { X = place };
        list.Pivot = list.Pivot with { X = place };
        list.AnchoredPosition = list.AnchoredPosition with { X = 0 };
        contentRewardPanel.Active = rewards.Count > 0;
        // Without rewards their panel is hidden, and the text takes the taller 540.
        scrollView.Object.Rect.Height = rewards.Count > 0 ? 230 : 540;
        getAllRewardButton.SetInteractableAndGrey(Mail.HasUnclaimedRewards);
        getAllRewardText.Content = Localizer.GetLocalization(Category, Mail.isRewardReceived ? "Claimed" : "Claim");
    }
}
