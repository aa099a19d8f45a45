/*
 * Offers one bonus move on the reward map for a chest from the cycle, and shows the rewards if the
 * server grants it. Init decides whether the offer appears and draws it; while it is open, OnFrame
 * redraws the button when the ability to pay changes. A click runs the ad function, whose callback
 * sends the request, and the response either shows the rewards or brings the offer back.
 * BeforeClickOb and AfterClickOb carry the state: both inactive on a visible panel means that the
 * answer is pending.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The offer on the summary page of a cycle chest: one move on the reward map, for an ad where one is needed.</summary>
[NeedsRect]
public class GetReward_TotalFinalPanel_AdPanel : Component
{
    private const AdPlacementType Placement = AdPlacementType.fiveTimes;

    [Part] public ButtonAnimationComponent button = null!;
    [Part] public Image IconImage = null!;
    [Part] public Text costText = null!;
    [Part] public Text RemainText = null!;
    [Part] public SceneObject BeforeClickOb = null!;
    [Part] public SceneObject AfterClickOb = null!;

    [NotCopied] private int chestKey = -1;
    [NotCopied] private GameOPResultCode rewardMapResult;
    /// <summary>
    /// Null until the button is drawn for a chest, so that UpdateButton's comparison fails the
    /// first time and it draws.
    /// </summary>
    [NotCopied] private bool? AdWatchable;
    [NotCopied] private double nextClickTime;

    /// <summary>The throw has been asked for, and the server has not answered yet.</summary>
    public bool IsAnswerAwaited => Object.ActiveInHierarchy && !BeforeClickOb.Active && !AfterClickOb.Active;

    private static bool HasNoAdPrivilege => new Subscription_SkipAdGOP().check(Player).IsGeneralSuccsess();

    private static bool CanPay =>
        HasNoAdPrivilege || AdKitIntegrator.Instance.CanShowAd(Placement)
            || AdTokenExcelManager.Instance.GetDataByID($"{Placement}") is { canUseWhenNoAd: true };

    /// <summary>The moves left today.</summary>
    public static int GetTokenRemainTime() => PlayerRewardMapMoveGOP.PlaysLeftToday(Player.playerDBEntity!);

    /// <summary>Shows the offer if this chest has one, and hides it otherwise.</summary>
    public void Init(ChestDBEntity chest)
    {
        var mode = GameDefinitions.Instance.IAAGAmeType;
        // A player with the no-ad privilege needs neither an enabled ad kit nor moves left here.
        // For others the NoLimit mode stands in for the ad kit, yet at least one move must remain.
        Object.Active = chest.obtainFromType == EChestObtainFromType.FromCycle && mode != IAAInChestType.NoIAA
            && (HasNoAdPrivilege || ((mode == IAAInChestType.NoLimit || AdRules.IsAdKitEnable) && GetTokenRemainTime() > 0));
        if (!Object.Active) return;

        chestKey = chest.Key;
        // Checked once per chest as if the ad had been rewarded; the button and the click both go
        // by this stored result.
        rewardMapResult = new PlayerRewardMapMoveGOP(chest.Key, null, isRewarded: true).check(Player);
        AdWatchable = null;
        BeforeClickOb.Active = true;
        AfterClickOb.Active = false;
        // The rarest tile ahead is the bait.
        var rarest = RewardMapRing.GetNextPossibleMove(Player.playerDBEntity!.rewardMapTotalStep)
            .GroupBy(static tile => tile.weight).MinBy(static tiles => tiles.Key);
        // Only tiles of the lowest weight compete: with weights 5, 5 and 20, one of the two fives
        // is drawn. Without a bait the icon keeps its sprite.
        if (RandomGenerator.GetRandomOneElementFromList(rarest?.ToList()) is { } bait)
            IconImage.Sprite = RewardWidgets.IconOf(bait.rewardType) is { } currency ? currency : StaticDataGetter.LoadRewardIconBig($"{bait.cardRarityType}");
        UpdateButton();
    }

    public void Onclick_WatchAdButton()
    {
        if (Clock.RealTime < nextClickTime) return;
        // Further clicks within a second are dropped, so a double click runs the ad function once
        // at most.
        nextClickTime = Clock.RealTime + 1;
        if (!rewardMapResult.IsGeneralSuccsess()) Screens.ShowErrorMessage(rewardMapResult, 1.5f);
        else if (AdWatchable == true) AdKitIntegrator.Instance.ExecuteADFunction(Placement, Player, callback_SendRequestForBonus);
    }

    /// <summary>The offer follows the ad platform's readiness while the player looks at it.</summary>
    protected override void OnFrame()
    {
        if (BeforeClickOb.Active) UpdateButton();
    }

    private void UpdateButton()
    {
        var isWatchable = rewardMapResult.IsGeneralSuccsess() && CanPay;
        // OnFrame comes here while the offer is open, so the button and texts are rewritten only
        // when the answer flips.
        if (isWatchable == AdWatchable) return;
        AdWatchable = isWatchable;
        button.SetInteractable(interactable: true, showInteractable: isWatchable);
        costText.Content = Localizer.GetLocalization("UIChestCategory", AdKitIntegrator.Instance.WillShowAd(Placement, Player) ? "WatchAd" : "Free");
        var moves = GetTokenRemainTime();
        RemainText.Content = !rewardMapResult.IsGeneralSuccsess() ? rewardMapResult.getDisplayString()
            : !isWatchable ? RevealSupport.TextOf("NotAbleToWatchAdNow")
            : moves <= GameDefinitions.Instance.ShowRemainTimeTextIfTimeLessOrEqual ? RevealSupport.TextOf("AdRemainTime", moves)
            : "";
    }

    private void callback_SendRequestForBonus(EAdHandleResultType result, RewardedAdRecordDBEntity? adRecord, bool isRewarded)
    {
        // Hidden before sending, which makes IsAnswerAwaited true until the response switches one
        // of the two objects on.
        BeforeClickOb.Active = false;
        new PlayerRewardMapMoveRequestAndResponseHandler(
            result, adRecord?.RewardItem, adRecord?.key ?? AdRules.NoAdKey, isRewarded, chestKey, ResponseCallBack).Send();
    }

    private void ResponseCallBack(PlayerRewardMapMoveResponse response)
    {
        if (this == null) return;
        var isWon = response.Result.IsGeneralSuccsess();
        BeforeClickOb.Active = !isWon;
        AfterClickOb.Active = isWon;
        if (!isWon) Screens.ShowErrorMessage(response.Result);
        AfterClickOb.Transform.RemoveAllChilds();
        foreach (var reward in response.directRewards?.rewards ?? []) RewardWidgets.Create(reward, AfterClickOb.Transform);
    }
}
