/*
 * Shows what a solo event fight has scored, in two phases. Init reads the event data and the
 * player's earlier best and hides the animated container; StartAnim then shows it, fills the rule
 * lines and reward steps and sets the trigger. Clip events come back through
 * containerAnimCallBack: one rolls the two totals, the other asks for the friends' board. Without
 * event data the score counts as 0, no reward steps appear and the best comes from the player's
 * own record.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The result of a fight in the single-battle event: points by rule, the total against the best, and newly reached rewards.</summary>
[ResultOf(EGameMode.PvAISpecialSingleMode)]
public class SingleModeBattleResultPopup : BattleResultPopup
{
    [Part] public Animator containerAnimator = null!;
    [Part] public SingleModeResultPopContainerAnimCallBack containerAnimCallBack = null!;
    [Part] public SingleModeResult_RuleRegion ruleRegion = null!;
    [Part] public UI_ScrollingNumber totalPointText = null!;
    [Part] public UI_ScrollingNumber highestPointText = null!;
    [Part] public SceneObject newRecordText = null!;

    /// <summary>Says why a fight that has outlasted its run scores nothing.</summary>
    [Part] public Text tooLateText = null!;
    [Part] public Transform populateRewardPlace = null!;
    [Part] public SingleModeResult_Reward_UI_Resource resourceStep = null!;
    [Part] public SingleModeResult_Reward_UI_Chest chestStep = null!;

    [NotCopied] private UpdateSingleBattleData? newSingleEventData;
    /// <summary>
    /// The score on the player's record, read in Init; it is shown when the conclusion holds no
    /// event data.
    /// </summary>
    [NotCopied] private long bestOfRun;
    [NotCopied] private int playerIndexOfSelf = -1;
    /// <summary>
    /// True from the request for the friends' board until its answer; see OnClick_BackToMenu.
    /// </summary>
    [NotCopied] private bool waitSNLeaderBoardResponse;

    /// <summary>The indices of the reward steps that a fight has reached first.</summary>
    public static IEnumerable<int> NewSteps(UpdateSingleBattleData fight, int stepCount) =>
        Enumerable.Range(0, stepCount).Where(step => step > fight.pastRewardIndex && step <= fight.maxRewardIndex);

    public override void Init(ClientBattleControllerBase controller, GameOverDA? gameOverDA)
    {
        InitCommon(controller, gameOverDA);
        newSingleEventData = finishBattleEvent.Item<BattleConclusion_SingleBattle>()?.updateSingleBattleData;
        // A missing event looks up key 0, and a missing record gives a best of 0.
        bestOfRun = Player.highestPointOfEachSingleBattle?.GetValueOrDefault(controller.battleSetting.nowSingleBattleEvent?.key ?? 0)?.score ?? 0;
        tooLateText.Object.Active = newSingleEventData is null;
        playerIndexOfSelf = controller.GetSelfPlayerBase()?.playerIndex ?? -1;
        containerAnimator.Object.Active = newRecordText.Active = false;
        // Both numbers wait at 0 until the clip event rolls them up.
        totalPointText.SetNumberForce(0);
        highestPointText.SetNumberForce(0);
    }

    public override void StartAnim()
    {
        // The flag also keeps OnShowAnimationOverGai_InnerFunction from starting the animation
        // again.
        animationAlreadyShow = containerAnimator.Object.Active = true;
        // Both callbacks must be in place before the trigger is set, because a clip event without
        // one passes silently.
        containerAnimCallBack.callBack_StartShowPoint = InitTotalPointAndHighestPoint;
        containerAnimCallBack.CheckSNRankUp = CheckSNRankUp;
        ruleRegion.InitRule(savedBattleModel!, playerIndexOfSelf, newSingleEventData?.singleBattleMainDB);
        InitRewards();
        containerAnimator.SetTrigger("Show");
        OfferHistory();
    }

    public override void OnPress_SmartphonePrev()
    {
        if (containerAnimator.Object.Active) OnClick_BackToMenu();
    }

    public override void OnClick_BackToMenu()
    {
        // The flag alone doesn't hold the player here: once the client no longer waits, leaving
        // works even if no answer has come.
        if (waitSNLeaderBoardResponse && MPClientWrapperBase.Instance.IsWaiting) return;
        Bridge.FinishBattlePreTo();
        Bridge.FinishBattleForSingleMode(this, isRecconnectControllerCalled);
    }

    /// <summary>Shows a player of the social network the friends whom the fight has overtaken.</summary>
    public void CheckSNRankUp()
    {
        if (!Player.IsConnectSNID()) return;
        // Raised before the request, so that an answer that arrives during the call still leaves
        // it false.
        waitSNLeaderBoardResponse = true;
        FriendsBoardCache.AskForBoard(board =>
        {
            waitSNLeaderBoardResponse = false;
            if (board.resultCode.IsGeneralSuccsess()) SNLeaderBoardChangeRankUpPopup.ShowOrRemember(board);
        });
    }

    /// <summary>Rewards other than currencies and chests aren't shown.</summary>
    public void AddRewardStep(RewardContentExcelEntity reward, long threshold)
    {
        if (reward.rewardType is not (RewardType.money or RewardType.diamond or RewardType.soul or RewardType.chest)) return;
        // The cast gives both patterns a common type, which the conditional needs.
        var step = SceneObject.Instantiate((reward.rewardType == RewardType.chest ? chestStep : (Component)resourceStep).Object, populateRewardPlace);
        step.Active = true;
        step.GetComponent<SingleModeResult_Reward_UI_Base>()!.Init(reward, threshold);
    }

    private void InitRewards()
    {
        populateRewardPlace.RemoveAllChilds();
        if (newSingleEventData?.singleBattleMainDB is not { ThresholdList: var thresholds } soloEvent) return;
        // Rewards and thresholds are paired by index, so lists of different length show nothing.
        if (soloEvent.GetExcel()?.rewardPool is not { } pool || pool.Count != thresholds.Count) return;
        // With a pastRewardIndex of 0, a maxRewardIndex of 2 and four steps, this gives steps 1
        // and 2.
        foreach (var step in NewSteps(newSingleEventData, pool.Count))
        {
            if (RewardContentExcelManager.Instance.GetDataByID(pool[step]) is { } reward) AddRewardStep(reward, thresholds[step]);
        }
    }

    private void InitTotalPointAndHighestPoint()
    {
        var (total, best) = (newSingleEventData?.singleFight?.score ?? 0, newSingleEventData?.pastBestFight?.score ?? 0);
        totalPointText.SetNumber(total, shouldJump: true);
        // A score of 3850 against an earlier 2900 shows 3850 in both places, as the past best
        // doesn't yet include this fight.
        highestPointText.SetNumber(newSingleEventData is null ? bestOfRun : Math.Max(total, best));
        // An equal score is no record, and neither is a fight without event data, where both
        // values are 0.
        newRecordText.Active = best < total;
    }
}
