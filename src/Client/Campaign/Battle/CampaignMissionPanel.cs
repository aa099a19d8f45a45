using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>Shows a lesson's quests one at a time: large at first, then stepped back to the top edge. The battle pauses while a passed one leaves.</summary>
public class CampaignMissionPanel : BattleMissionPanel
{
    [Part] public SingleCampaignMissionObject missionOb = null!;

    /// <summary>Moves the quest between its two places.</summary>
    [Part] public Animator anim = null!;

    /// <summary>A new quest opens its explanation by itself.</summary>
    [NotCopied] public bool ShowMissionAnim;

    [NotCopied] private CampaignExcelEntity? campaignExcel;
    [NotCopied] private bool isStepBack;

    /// <summary>The number of quests that have been shown as done.</summary>
    [field: NotCopied]
    public int CurrentIndex { get; private set; }

    public override bool isImportantDurringBattle => true;

    private MissionExcelEntity? CurrentMission => MissionExcelManager.Instance.GetDataByID(campaignExcel?.SubMissionID.ElementAtOrDefault(CurrentIndex) ?? "");

    public override void Init(CampaignExcelEntity? campaign)
    {
        if (!isInit && campaign is { SubMissionID.Count: > 0 })
        {
            isInit = true;
            campaignExcel = campaign;
            CurrentIndex = 0;
        }
    }

    /// <summary>Passes over the quests that were done before a resume.</summary>
    public void SkipTo(int index) => CurrentIndex = index;

    public void SetMissionOb()
    {
        if (CurrentMission is not { } mission) return;
        missionOb.Object.Active = true;
        missionOb.SetDataInBattle(mission, StepBack);
    }

    public override void UpdateMissionProgress(List<InCampaignQuestBase>? quests)
    {
        if (!isInit || quests?.ElementAtOrDefault(CurrentIndex) is not { } quest) return;
        if (!quest.IsPassed)
        {
            if (IsOpen) missionOb.UpdateInBattle(quest);
            return;
        }
        missionOb.SuccessInBattle(quest);
        CurrentIndex++;
        StartRoutine(Closing(quest.mission));
    }

    public override void Anim_ShowPanel()
    {
        if (!isInit || IsOpen || CurrentMission is null) return;
        if (ClientBattleControllerBase.Instance?.dataModel?.turnCount < campaignExcel!.missionStartTurn) return;
        isStepBack = false;
        SetMissionOb();
        base.Anim_ShowPanel();
        runningCoroutines.Add(StartRoutine(Presenting()));
    }

    public override void Anim_HidePanel()
    {
        Screens.ClosePopupDirectly(nameof(EmptyPopupPanel));
        base.Anim_HidePanel();
    }

    public void StepBack()
    {
        if (isStepBack || !anim.IsActiveAndEnabled) return;
        isStepBack = true;
        anim.SetTrigger("StepBack");
    }

    public void PopupCurrentMissionAnim() => missionOb.OnClick_Info();

    private IEnumerator Presenting()
    {
        yield return new BattleUseWaitForSec(GameDefinitions.Instance.CampaignAnimPopupWaitTime);
        // The turn's banner would lie over the explanation.
        yield return Wait.Until(static () => Screens.FindLoaded(nameof(TurnStartEffect)) is not { IsShow: true });
        if (ShowMissionAnim && missionOb.HasExplanation) PopupCurrentMissionAnim();
        else
        {
            Screens.ClosePopupDirectly(nameof(EmptyPopupPanel));
            StepBack();
        }
    }

    private IEnumerator Closing(MissionExcelEntity mission)
    {
        var battle = ClientCustomizedBattleController.SpecificInstance;
        battle?.SuspendDAHandler();
        try
        {
            yield return new BattleUseWaitForSec(GameDefinitions.Instance.CampaignFinishCloseWaitTime);
            Anim_HidePanel();
            yield return new BattleUseWaitForSec(mission.completeWaitForNextDATime);
        }
        finally
        {
            // Also when the bar is switched off meanwhile, or the battle would stand still.
            if (battle == ClientCustomizedBattleController.SpecificInstance) battle?.ResumeDAHandler();
        }
    }
}
