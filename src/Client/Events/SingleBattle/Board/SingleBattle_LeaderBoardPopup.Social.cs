/*
 * Handles the social tab in three flows that share one kit. Opening the board logs in, asks for
 * the account's binding if there is none, and polls until it is there; sharing a link starts a
 * timer in case the kit doesn't report back; both rewards are claimed through Claim.
 * WatchSocialKit, called from OnFrameWhileShown, drives the two waits. SetSNRewardTitle redraws
 * the reward area from allDatas and the player's claimed rewards, after a social page is shown and
 * after a claim is answered.
 */
using Engine;

namespace ZarnGame.Client;

// The tab of the social network: logging in, inviting friends, and the rewards for both.
public partial class SingleBattle_LeaderBoardPopup
{
    /// <summary>Seconds with the focus after which a share that hasn't reported counts as done.</summary>
    private const float SharePatience = 2;

    [Part] private SceneObject socialRewardArea = null!;
    [Part] private SceneObject socialEmptyPage = null!;
    [Part] private SceneObject dailyShareMark = null!;
    [Part] private List<Text> socialRewardTitles = [];
    [Part] private List<Text> socialRewardDescs = [];
    [Part] private ButtonAnimationComponent socialRewardButton = null!;
    [Part] private MissionRewardItem socialRewardItem = null!;

    [NotCopied] private bool isSentSNShare;
    [NotCopied] private float SNShareCallBackTime;
    [NotCopied] private bool isPopupActive = true;
    [NotCopied] private bool awaitsBinding;

    /// <summary>The tab needs both the setting that enables it and a social kit.</summary>
    [field: NotCopied]
    public bool HasSocialTab { get; set; }

    private static ISocialNetKit? Kit => PlatformKits.Current.SocialNet;
    private static int FriendsNeeded => GameDefinitions.Instance.SN_SINGLEBATTLE_REWARDCOUNT;
    /// <summary>
    /// Counts the other players' rows with a score of 0 or more: scores of 120, 0 and -1 beside the
    /// player's own row give 2. Without a bound account the count is 0.
    /// </summary>
    private int FriendsWithScore => Player.IsConnectSNID() ? allDatas.Count(static row => row.score >= 0 && !EventBoardRow.IsOwn(row)) : 0;

    public void OnClick_SNFriendLeaderBoard() => WhenLoggedIn(CheckSNConnectToAccountAndGetLeaderBoard);

    public void OnClick_ShareToInviteFriendsAndGetReward() => WhenLoggedIn(_ =>
    {
        isSentSNShare = true;
        SNShareCallBackTime = 0;
        Kit!.ShareLink(Localizer.GetLocalization("UISingleBattle", "ShareLink"), ShareCallback);
    });

    public void OnClick_SNReward()
    {
        if (FriendsWithScore < FriendsNeeded) OnClick_NotSNReward();
        else if (Player.HasSocialReward(mainKey, ESocialRewardType.PeriodicParticipate)) OnClick_SNRewardCooldown();
        else
        {
            // Blocks a second claim until the answer, when SetSNRewardTitle makes the button
            // clickable again.
            socialRewardButton.SetInteractable(false);
            Claim(ESocialRewardType.PeriodicParticipate, "");
        }
    }

    public void OnClick_NotSNReward() => Toast("SNRewardIllegal");

    public void OnClick_SNRewardCooldown() => Toast("SNRewardCooldown");

    /// <param name="note">How the share has ended.</param>
    public void OnClick_DailySNShareReward(string note) => Claim(ESocialRewardType.DailyShare, note);

    protected override void OnFocusChanged(bool focused) => isPopupActive = focused;

    /// <summary>Logs in to the social network first if necessary; nothing happens if that fails.</summary>
    public static void WhenLoggedIn(Action<SocialNetToken> then)
    {
        AutoDisconnectWhenPause.Instance.SetDontDisconnect();
        // The action runs only with a token from the kit, so the code inside it can count on a
        // kit. Without a kit, both branches end quietly.
        if (Kit?.CurrentToken is { } known) then(known);
        else
        {
            Kit?.LogIn(GameDefinitions.Instance.SN_REQUIRE_PERMISSIONS, token =>
            {
                if (token is not null) then(token);
            });
        }
    }

    private void CheckSNConnectToAccountAndGetLeaderBoard(SocialNetToken user)
    {
        // Set even if the account is already bound: the board is then fetched on the next frame,
        // by the same path as after a new binding.
        awaitsBinding = true;
        if (!Player.IsConnectSNID()) new GetPreviusBindingAccountDataRequestAndResponseHandler(user.UserId).Send();
    }

    private void WatchSocialKit()
    {
        if (awaitsBinding && Player.IsConnectSNID())
        {
            awaitsBinding = false;
            AskForWholeBoard(ELeaderBoardTarget.SocialNetFriends);
        }
        // The time is added last in the condition, so it grows only while a share is open and the
        // game has the focus: 1.5 seconds, a visit to another app and 0.5 seconds more make up the
        // 2.
        if (!isSentSNShare || !isPopupActive || (SNShareCallBackTime += Clock.FrameTime) < SharePatience) return;

        isSentSNShare = false;
        OnClick_DailySNShareReward("Non Receive Callback");
    }

    private void ShareCallback(SocialNetShare result)
    {
        // Stops the timer, so that WatchSocialKit doesn't claim for the same share.
        isSentSNShare = false;
        OnClick_DailySNShareReward(result.HasFailed ? "ShareLink Error: Cancelled" : result.PostId == "" ? "" : $"post id = {result.PostId}");
    }

    private void Claim(ESocialRewardType type, string note) =>
        new GetLeaderBoardSocialRewardRequestAndResponseHandler(mainKey, ESocialType.SocialNet, type, note, _ =>
        {
            // The popup may be gone by the time the answer comes.
            if (this != null) SetSNRewardTitle();
        }).Send();

    private void SetEmptySocialNet()
    {
        socialEmptyPage.Active = true;
        SetSNRewardTitle();
    }

    private void SetSNRewardTitle()
    {
        foreach (var title in socialRewardTitles) title.Content = TextOf("SNPerticipateTitle", FriendsWithScore, FriendsNeeded);
        foreach (var description in socialRewardDescs) description.Content = TextOf("SNPerticipateDesc", FriendsNeeded);
        dailyShareMark.Active = !Player.HasSocialReward(mainKey, ESocialRewardType.DailyShare);

        var row = LeaderboardSocialExcelManager.Instance.GetAllLegalData(ESocialType.SocialNet, ESocialRewardType.PeriodicParticipate).FirstOrDefault();
        socialRewardItem.SetData(RewardContentExcelManager.Instance.GetDataByID(row?.rewardPool.FirstOrDefault() ?? ""));
        var isDue = FriendsWithScore >= FriendsNeeded && !Player.HasSocialReward(mainKey, ESocialRewardType.PeriodicParticipate);
        socialRewardButton.SetInteractable(interactable: true, showInteractable: isDue);
        tabs[(int)ELeaderBoardTarget.SocialNetFriends].redHint!.Active = isDue;
    }
}
