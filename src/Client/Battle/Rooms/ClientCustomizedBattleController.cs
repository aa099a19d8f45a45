using Engine;

namespace ZarnGame.Client;

/// <summary>A fight of the campaign. Lessons among them pause the display and allow only chosen inputs.</summary>
public partial class ClientCustomizedBattleController : ClientRoomBattleController, IForcingBattle, IPausableBattle, IScriptedBattle
{
    private int botID = -1;
    private int selfID = -1;
    private bool isDAHandlerRunning = true;
    private bool isStoringFetchNext;

    public static ClientCustomizedBattleController? SpecificInstance => Instance as ClientCustomizedBattleController;

    public override EBattleConnectionType GetConnectionType() => EBattleConnectionType.Mission;

    public override EBattleConnectionType GetMapConnectionType() => EBattleConnectionType.Mission;

    public override bool ShouldShowUI => inputTypes.Contains(BattleInputType.Connection_Self);

    public override bool ReportsMissionProgress => IsLikeNormalBattle;

    public override bool IS_PLAYABLE_BATTLE => true;

    /// <summary>Lessons need none, and quests that are listed beside the board take its place.</summary>
    public override bool HasHistory => IsLikeNormalBattle || (!IsLesson && !QuestBars.HasList(campaignController.campaignExcel));

    public override IScriptedBattle Script => this;

    private bool IsLikeNormalBattle => campaignController.campaignExcel is { IsLikeNormalBattle: true };

    public override void InitHandler()
    {
        base.InitHandler();
        UseHandlers(typeof(ClientDAHandlerBase_Campaign<>));
    }

    public override void SetInputs(string yourAccountID)
    {
        base.SetInputs(yourAccountID);
        foreach (var (index, player) in battleSetting.playerInfoList.Index())
        {
            var isSelf = player.playerAccountId == yourAccountID;
            inputTypes.Add(isSelf ? BattleInputType.Connection_Self : BattleInputType.Connection_AI);
            if (isSelf) selfID = index;
            else botID = index;
        }
        SetForceActionList();
    }

    public override string GetAudioName() =>
        campaignController.campaignExcel?.CustomFightExcel is { audioName: { Length: > 0 } own } ? own : base.GetAudioName();

    public override void SetSimplifiedMode(EBattelControlSimplifiedMode mode) =>
        base.SetSimplifiedMode(IsLesson ? EBattelControlSimplifiedMode.TotalSimplified : mode);

    public override void SetIsMirrorMode()
    {
        if (IsLesson) base.SetIsMirrorMode();
    }

    /// <summary>What is being shown ends; the next action waits for <see cref="ResumeDAHandler"/>.</summary>
    public void SuspendDAHandler() => isDAHandlerRunning = isStoringFetchNext = false;

    public void ResumeDAHandler()
    {
        isDAHandlerRunning = true;
        if (!isStoringFetchNext) return;
        isStoringFetchNext = false;
        FetchNextAction();
    }

    public override void FinishDA(DisplayActionBase da)
    {
        try { BattleCampaign_UpdateMissionUI(da); }
        catch (Exception fault) { Log.Error("The fight's missions couldn't be shown", fault); }
        base.FinishDA(da);
    }

    /// <summary>Makes the player's skill ready, by an input that the room accepts only in campaigns.</summary>
    public void ForceSkillCooldownPIA() =>
        playerInputs[selfID].handler?.HandleAction(new TestSkillCooldownPIAction(selfID, GetSelfPlayerBase()!.activeSkillCard.cardLevelExcel!.coolDown));

    /// <summary>A lesson's steps follow the battle, which moves on without a click or a change of screen.</summary>
    protected override void OnFrame()
    {
        base.OnFrame();
        if (IsLesson) TutorialRuntimeManager.StaticRecheckTutorial();
    }

    protected override void FetchAfterDisplay()
    {
        if (isDAHandlerRunning) base.FetchAfterDisplay();
        else isStoringFetchNext = true;
    }

    public override void CallAddBattleHistroy()
    {
        if (HasHistory) base.CallAddBattleHistroy();
    }
}
