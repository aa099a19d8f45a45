/*
 * Offers the rank reward of a run and claims it when the popup is closed. OfferReward refreshes
 * the runs, then OpenWithBoard looks for a claimable record, fetches that run's board and fills
 * the popup through SetData_BeforePopup before opening it. The buttons stay locked until the
 * opening animation is over. Onclick_Get then closes the popup and sends the claim for the run
 * kept in activityDB.
 */
using Engine;
using static ZarnGame.Client.ActivityViews;

namespace ZarnGame.Client;

/// <summary>The union's final rank in a run of the shopping event. Closing it claims the player's reward.</summary>
public class GuildEvent_LeaderboardRewardPopup : UIPopupBase
{
    [Part] public Text txtEventTime = null!;
    [Part] public SceneObject areaHasRank = null!;
    [Part] public SceneObject areaNoRank = null!;
    [Part] public SceneObject areaDecoration = null!;
    [Part] public SceneObject outsideEffect = null!;
    [Part] public Image imgRankImage = null!;
    [Part] public Text txtRankValue = null!;
    [Part] public Text txtScoreValue = null!;
    [Part] public TerritoryLeaderboardRewardRowUI rewardGrid = null!;
    [Part] public Text txtGetRewardButton = null!;
    [Part] public ButtonAnimationComponent btnGet = null!;
    [Part] public ButtonAnimationComponent btnShare = null!;

    [NotCopied] private UnionActivityDBEntity? activityDB;

    /// <summary>
    /// Closing has to go through Onclick_Get, since that is what sends the claim. Hiding the popup
    /// by its background would leave the reward unclaimed.
    /// </summary>
    public override bool AutoHideByBlackBackground => false;

    /// <summary>
    /// Opens the popup if a reward is still waiting. The current runs are fetched first: once the next run has begun, the reward has gone by mail.
    /// </summary>
    public static void OfferReward() =>
        new GetUnionActivitiesRequestAndResponseHandler(queryHistory: false, static _ => OpenWithBoard()) { BlocksInput = true }.Send();

    /// <returns>False if the answer holds no board.</returns>
    public bool SetData_BeforePopup(GetUnionShopActLeaderboardResponse? response)
    {
        if (response?.shoppingActivityLeaderboardData is not { activityDBEntity: { } run, selfUnionRecord: { } row }) return false;

        // A null range selects the view without a rank: a dash for the number, the okay text on
        // the button and no sharing.
        var range = RangeOf(run.leaderboardId, row.rank);
        activityDB = run;
        txtEventTime.Content = GuildEvent_LeaderBoardPopup.PeriodOf(run);
        areaHasRank.Active = range is not null;
        areaNoRank.Active = range is null;
        areaDecoration.Active = range?.PopupAniShowInside == true;
        outsideEffect.Active = range?.PopupAniShowOutside == true;
        txtRankValue.Content = range is null ? "-" : $"{row.rank}";
        txtScoreValue.Content = $"{Math.Max(0, row.score)}";
        // With no range or an empty icon name there is nothing to load, and the image keeps its
        // former picture.
        if (range is { PopupLargeIconName: not "" }) imgRankImage.Sprite = StaticDataGetter.LoadLeaderboardRankIconSprte(range.PopupLargeIconName);
        txtGetRewardButton.Content = ShoppingText(range is null ? "Reward_Leaderboard_Okay" : "Reward_Leaderboard_Obtain");
        btnShare.Object.Active = range is not null;
        rewardGrid.SetRow(range);
        SetButtons(areUsable: false);
        return true;
    }

    public override void OnShowAnimationOverGai()
    {
        base.OnShowAnimationOverGai();
        SetButtons(areUsable: true);
    }

    public override void OnPress_SmartphonePrev()
    {
        // Going back counts as pressing the get button, and does nothing while that is still
        // locked.
        if (btnGet.interactable) Onclick_Get();
    }

    public void Onclick_Get()
    {
        if (activityDB is not { } run) return;
        // Cleared before closing, so a second press finds null and doesn't send another claim. The
        // key lives on in run for the callback.
        activityDB = null;
        Screens.ClosePopupDirectly<GuildEvent_LeaderboardRewardPopup>(
            () => new GetUnionActivityInfoRequestAndResponseHandler(run.Key, GetUnionActivityInfoType.GetReward, OnCallbackReceive).Send());
    }

    public void OnClick_Share()
    {
        Object.World.Device.Share(ShoppingText("ShareText", txtRankValue.Content, txtScoreValue.Content));
        Screens.ShowLifeTimeMessage(ShoppingText("Copied"));
    }

    private static void OpenWithBoard()
    {
        if (GiveUnionActivityReward.FindClaimable(Player) is not { } record) return;
        // Index 0 will do, because the popup reads just the run and the own union's record from
        // the answer, not the page of rows.
        new GetUnionShopActLeaderboardRequestAndResponseHandler(record.activtiyKey, 0, response =>
        {
            // The popup may have been left open since yesterday's login, and its claim may be under way.
            var isClaimed = GiveUnionActivityReward.FindClaimable(Player)?.activtiyKey != record.activtiyKey;
            // SetData_BeforePopup comes last in the condition because it overwrites the run to
            // claim. It mustn't touch a popup that is open, and its false for a missing board
            // keeps the popup closed.
            var popup = Screens.GetPopup<GuildEvent_LeaderboardRewardPopup>();
            if (!isClaimed && !popup.IsOpen && popup.SetData_BeforePopup(response)) Screens.PopupDirectly<GuildEvent_LeaderboardRewardPopup>();
        }) { BlocksInput = true }.Send();
    }

    private static void OnCallbackReceive(GetUnionActivityInfoResponse response)
    {
        // The button sends the claim for a union without a rank too, so UnionActivity_NotInRank is
        // an expected answer and shows no error.
        if (response.resultCode.IsGeneralSuccsess()) TutorialRuntimeManager.StaticRecheckTutorial();
        else if (response.resultCode != GameOPResultCode.UnionActivity_NotInRank) Screens.ShowErrorMessage(response.resultCode, MessageTime);
    }

    private void SetButtons(bool areUsable)
    {
        btnGet.SetInteractable(areUsable);
        btnShare.SetInteractable(areUsable);
    }
}
