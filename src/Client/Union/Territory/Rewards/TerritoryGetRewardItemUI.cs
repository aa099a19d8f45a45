/*
 * Shows the own union's result on one stage and lets the player claim the rewards for it. SetData
 * reads the controller's stored records, fills both reward rows and picks a state, which ShowState
 * turns into either the button or a text. A click sends the claim, and its answer runs SetData
 * again with the same controller and key, so the new state comes from the stored records.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>What the union has won on one stage of a finished war, and the button that claims the player's share.</summary>
[NeedsRect]
public class TerritoryGetRewardItemUI : Component
{
    [Part] public Image iconImage = null!;
    [Part] public Text scoreText = null!;
    [Part] public RankItemUI rankItem = null!;
    [Part] public TerritoryLeaderboardRewardRowUI rankRewardRowUI = null!;
    [Part] public TerritoryLeaderboardRewardRowUI basicRewardRowUI = null!;
    [Part] public SceneObject getRewardButton = null!;
    [Part] public SceneObject connectImage = null!;
    /// <summary>Stands in the button's place when there is nothing to claim.</summary>
    [Part] public Text otherText = null!;

    [NotCopied] public Action? onClickReceiveRewardDelegate;

    [NotCopied] private TerritoryController controller = null!;
    [NotCopied] private int stageKey;

    private enum RewardState
    {
        CanReceive,
        HasReceived,
        NoReward,
        NotAttend,
    }

    public void SetData(TerritoryController controller, int stageKey)
    {
        this.controller = controller;
        this.stageKey = stageKey;
        if (controller.GetStageExcelEntityByStageKey(stageKey) is not { } stage) return;

        var standing = controller.GetSelfUnionStageRecord(stageKey);
        var range = ActivityViews.RangeOf(stage.leaderboardId, standing?.rank ?? 0);
        // Without a standing this compares null and gives false, so even a goal of 0 does not
        // count as reached.
        var hasReachedGoal = standing?.score >= controller.GetMinRewardPointByStageKey(stageKey);
        iconImage.Sprite = StaticDataGetter.LoadTerritoryStageIcon(stage.iconName, loadSmallIcon: true);
        scoreText.Content = $"{standing?.score ?? 0}";
        rankItem.SetData(stage.leaderboardId, standing?.rank ?? 0);
        rankRewardRowUI.SetRow(range);
        basicRewardRowUI.SetRow(hasReachedGoal ? stage.rewardPool : []);
        // The order of the arms matters. No entry means that the player did not take part; an open
        // claim comes next; only then does a reached goal or a rank range tell a received reward
        // from none. With 500 points, a goal of 300 and both flags false, the state is
        // HasReceived.
        ShowState(controller.playerStageReward?.GetValueOrDefault(stageKey) switch
        {
            null => RewardState.NotAttend,
            { canReceiveBasicReward: true } or { canReceiveRankReward: true } => RewardState.CanReceive,
            _ => hasReachedGoal || range is not null ? RewardState.HasReceived : RewardState.NoReward,
        });
    }

    public void OnClick_GetReward()
    {
        // The button goes before the request is sent, so a second click cannot repeat the claim;
        // ShowState later removes connectImage.
        connectImage.Active = true;
        getRewardButton.Active = false;
        controller.SendRequestToGetReward(stageKey, GetTerritoryStageRewardType.Both, GetRewardResponseCallback);
    }

    /// <summary>After a refusal the records are as before, so the button comes back.</summary>
    private void GetRewardResponseCallback(GetTerritoryStageLeaderboardResponse response)
    {
        // The row may have been destroyed while the claim was under way.
        if (this == null) return;
        SetData(controller, stageKey);
        if (response.result.IsGeneralSuccsess()) onClickReceiveRewardDelegate?.Invoke();
    }

    private void ShowState(RewardState state)
    {
        connectImage.Active = false;
        getRewardButton.Active = state == RewardState.CanReceive;
        otherText.Object.Active = state != RewardState.CanReceive;
        otherText.Content = state switch
        {
            RewardState.HasReceived => Localizer.GetLocalization("UIShopSlot_MonthlyCard", "AlreadyReceiveTodayText"),
            RewardState.NotAttend => Localizer.GetLocalization("UITerritoryEvent", "NotFought"),
            _ => "-",
        };
    }
}
