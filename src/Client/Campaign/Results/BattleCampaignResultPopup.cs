/*
 * Presents the outcome of a campaign battle in a chain of animations. Init works out the verdict
 * and rewards and hides the parts that appear later. After the show animation, PlaySubMissionEff
 * goes through the quests, then the verdict text, the rewards and the OK button follow, each step
 * started by the end of the one before. Quitting is possible once per Init and hands the verdict
 * on through Leave. Set finishBattleEvent and isShowingMission before Init, which reads them.
 */
using System.Collections;
using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>Ticks a campaign's quests off one by one after its battle, and says whether it is cleared.</summary>
public class BattleCampaignResultPopup : CampaignQuestPopup
{
    private const int ClearedState = 101;
    private const int FailedState = 102;
    private const float Pause = 0.1f;

    [Part] public Text resultText = null!;
    [Part] public Text loseHintText = null!;
    [Part] public SceneObject SuccessParticle = null!;
    [Part] public SceneObject failParticle = null!;
    [Part] public SceneObject btn_OK = null!;
    [Part] public SceneObject rewardBackground = null!;
    [Part] public Transform rewardTrans = null!;
    [Part] public StoryFigure figureParent = null!;
    [Part] public BattleRewardPre_Chest battleRewardPre_Chest = null!;
    [Part] public BattleRewardPre_NewSingleResource battleRewardPre_SingleResource = null!;
    [Part] public BattleRewardPre_CharCard battleRewardPre_CharCard = null!;
    [Part] private Text stageName = null!;
    public SKColor successColor = SKColors.White;
    public SKColor failColor = new(0xC9, 0xD3, 0xF2);

    /// <summary>If false, no quests are listed and the result follows at once.</summary>
    public bool isShowingMission = true;

    /// <summary><c>null</c> if the battle's own result has shown the rewards.</summary>
    [NotCopied] public FinishBattleEvent? finishBattleEvent;

    [NotCopied] public bool isSuccess = true;

    /// <summary>All goals were met, but the battle was lost.</summary>
    [NotCopied] public bool isLose;

    /// <summary>
    /// Set by the first quit and reset by Init, so that a second press can't leave twice.
    /// </summary>
    [NotCopied] private bool isEnd;
    [NotCopied] private bool hasRewards;
    [NotCopied] private int subMissionIndex;
    [NotCopied] private List<InCampaignQuestBase> subMissions = [];

    public override bool isImportantDurringBattle => true;

    protected virtual string Verdict => Localizer.GetLocalization("UIBattleCampaign", isSuccess ? "Clear" : "Failed");

    public virtual void Init(List<InCampaignQuestBase> quests, string campaignID)
    {
        // Hiding the quests empties only the displayed list; the verdict below still uses all of
        // them.
        ShowQuests(subMissions = isShowingMission ? quests : []);
        var goals = quests.FindAll(static quest => quest.mission.ruleType != EMissionRuleType.WinBattle_InCampaignQuest);
        isSuccess = quests.TrueForAll(static quest => quest.IsPassed);
        // Example: two goals are passed and the win quest is not, so isSuccess is false and isLose
        // true. If a goal is missed too, both are false and no hint appears. An empty quest list
        // counts as a success.
        isLose = !isSuccess && InCampaignQuestBase.AreAllPassed(goals);
        resultText.Content = Verdict;
        resultText.Color = isSuccess ? successColor : failColor;
        SuccessParticle.Active = isSuccess;
        failParticle.Active = !isSuccess;
        ShowReward(finishBattleEvent);
        // Hidden here and switched on again by the animation steps. Resetting isAnimOver also
        // blocks the back button until AnimOff.
        resultText.Object.Active = loseHintText.Object.Active = rewardBackground.Active = btn_OK.Active = isEnd = isAnimOver = false;
        // Assigned after ShowReward, which changes popupState too, so Init ends with 101 or 102.
        popupState = isSuccess ? ClearedState : FailedState;

        var campaign = CampaignExcelManager.Instance.GetDataByID(campaignID);
        stageName.Content = campaign?.name ?? "";
        figureParent.Show(ModelOf(campaign), StoryButtonState.Open);
    }

    /// <summary>
    /// Replaces the reward items with those of the given event. Without an event, or with no reward
    /// or chest in it, nothing is created and hasRewards stays false, which keeps the background
    /// hidden.
    /// </summary>
    public void ShowReward(FinishBattleEvent? finish)
    {
        rewardTrans.RemoveAllChilds();
        hasRewards = false;
        foreach (var reward in finish.Item<BattleConclusion_Reward>()?.finalRewardData?.rewards.FindAll(static reward => reward.CheckValid()) ?? [])
        {
            var isEvent = reward.stringParam == GameDefinitions.Instance.SINGLEREWARD_TAG_FOR_EVENT;
            // A specific card has its own pattern; other types need CanShow to accept them, and
            // the rest are skipped.
            if (reward.rewardType == FinalRewardType.SpecificCard) NewItem(battleRewardPre_CharCard).SetData(reward, isEvent);
            else if (BattleRewardPre_NewSingleResource.CanShow(reward.rewardType)) NewItem(battleRewardPre_SingleResource).SetData(reward, isEvent);
        }
        // The pattern fails for a missing chest entry as well as for a status below
        // WinnerChest_Normal.
        if (finish.Item<BattleConclusion_Chest>() is { chestStatus: >= EAfterBattleChestStatus.WinnerChest_Normal } won)
        {
            foreach (var chest in won.chestList) NewItem(battleRewardPre_Chest).SetData(chest, chest.isFull);
        }
        popupState++;
        TutorialRuntimeManager.StaticRecheckTutorial();
    }

    public override void OnShowAnimationOverGai()
    {
        base.OnShowAnimationOverGai();
        subMissionIndex = 0;
        PlaySubMissionEff();
    }

    /// <summary>Marks the next quest, and after the last one shows the result.</summary>
    public void PlaySubMissionEff()
    {
        // The index moves on before the animation starts, because the animation gets this method
        // as its callback. With two quests the calls see 0, 1 and 2, and the third shows the
        // result. With none, the first call does.
        var index = subMissionIndex++;
        if (index >= subMissions.Count) StartRoutine(ShowingResult());
        else if (subMissions[index].IsPassed) missions[index].PlaySuccessAnim(PlaySubMissionEff);
        else missions[index].PlayFailAnim(PlaySubMissionEff);
    }

    /// <summary>
    /// Follows the verdict's fade-in, which ShowingResult triggers; RewardAnimOff then follows the
    /// rewards' fade-in.
    /// </summary>
    public void TextAnimOff() => StartRoutine(ShowingRewards());

    public void RewardAnimOff() => Animator!.SetTrigger("BtnFadeIn");

    public override void AnimOff()
    {
        base.AnimOff();
        btn_OK.Active = true;
    }

    public override void OnPress_SmartphonePrev()
    {
        // Ignored until AnimOff has run, the same moment at which the OK button appears.
        if (isAnimOver) OnClick_Quit();
    }

    public void OnClick_Quit()
    {
        if (isEnd) return;
        isEnd = true;
        // Dropped so that a later Init without a new event doesn't show these rewards again.
        finishBattleEvent = null;
        rewardTrans.RemoveAllChilds();
        Leave();
    }

    /// <summary>
    /// Prefers the model of the story series that the campaign belongs to; for other campaigns it
    /// falls back to the hero of the player's own deck.
    /// </summary>
    protected virtual string ModelOf(CampaignExcelEntity? campaign) => PvEStoryModePanel.GetCharDataExcelByCampaignId(campaign)?.ModleName ?? OwnHero();

    protected virtual void Leave() => BattleBridgeController.Instance.FinishBattleCampaign(isSuccess);

    /// <summary>The lines fade in one after another.</summary>
    protected override IEnumerator Reading()
    {
        foreach (var line in missions.Take(subMissions.Count))
        {
            // Alpha grows by the frame time, so a line takes about one second. The base routine
            // then waits and triggers the fade-out.
            for (var alpha = 0f; alpha <= 1; alpha += Clock.FrameTime)
            {
                line.SetAlpha(alpha);
                yield return null;
            }
        }
        yield return base.Reading();
    }

    private static string OwnHero()
    {
        var player = Player;
        var deck = player.playerDeck?.GetValueOrDefault(player.KeyOrFirstDeck(player.playerDBEntity!.LastUsedDeckID, EDeckType.Normal));
        // Without a matching deck the name is empty instead of failing on the character lookup.
        return deck is null ? "" : CharacterModelExcelManager.Instance.GetDefaultModelExcel(deck.CharacterCardId).wholeCharImageName;
    }

    private IEnumerator ShowingResult()
    {
        yield return Wait.Seconds(Pause);
        resultText.Object.Active = true;
        figureParent.Play(isSuccess ? "Win" : "Lose");
        Animator!.SetTrigger("TextFadeIn");
    }

    private IEnumerator ShowingRewards()
    {
        // Shown before the pause, so the hint precedes the rewards.
        loseHintText.Object.Active = isLose;
        yield return Wait.Seconds(Pause);
        rewardBackground.Active = hasRewards;
        Animator!.SetTrigger("RewardFadeIn");
    }

    private T NewItem<T>(T pattern) where T : Component
    {
        var item = SceneObject.Instantiate(pattern.Object, rewardTrans);
        // Also notes that there is something to show, which ShowingRewards needs for the
        // background.
        item.Active = hasRewards = true;
        return item.GetComponent<T>()!;
    }
}
