/*
 * Shows one stage of a series and reports clicks on it. Init stores the stage, the callback and
 * the player first, because the steps after it and IsCleared read them; it then fills texts,
 * reward, picture and lock, and last the marks for current, cleared and locked. A click ends in
 * the callback given to Init, at once or after a question. The pass animation is triggered through
 * CheckAndShowPassedAnim, and its end is handed on by passedAnimControl.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A stage on its series' page: its picture, what it teaches, its reward, and whether it is locked, next or cleared.</summary>
[NeedsRect]
public partial class SingleCharStageButton : Component
{
    private const string Category = "StoryCharStageButton";

    [Part] public ButtonAnimationComponent buttonAnimation = null!;
    [Part] public SceneObject lockGO = null!;
    [Part] public Text unclockMessage = null!;
    [Part] public SceneObject currentCircle = null!;
    [Part] public SceneObject hasPassedIcon = null!;
    [Part] public Animator hintPassedAnim = null!;
    [Part] public SceneObject lineGO = null!;
    [Part] public SceneObject editDeckGO = null!;
    [Part] public Text TutorialStageName = null!;
    [Part] public SingleCharStageButton_PassedAnimControl passedAnimControl = null!;
    [Part] private Text stageNumber = null!;
    [Part] private Text lesson = null!;
    [Part] private SceneObject playFace = null!;
    [Part] private SceneObject replayFace = null!;
    [Part] private SceneObject lockedFace = null!;
    [Part] private SceneObject ticketMark = null!;
    [NotCopied] public PvEStoryModeStageExcelEntity charStage = null!;

    /// <summary>The player hasn't reached an arena that the stage asks for.</summary>
    [NotCopied] public bool isLock;

    [NotCopied] private Action<PvEStoryModeStageExcelEntity>? onClickCallback;
    [NotCopied] private PlayerData playerData = null!;

    public RectTransform button => Object.Rect;

    /// <summary>
    /// Compares with an id in the local data, so it holds until the page's AfterPassing empties
    /// that id.
    /// </summary>
    public bool WasJustPassed => charStage.BattleID == ClientDataController.Instance.clientLocalData.justPassedCampaignID;

    private bool IsCleared => playerData.hasCompleteCampaign(charStage.BattleID);

    public void Init(PvEStoryModeStageExcelEntity stage, Action<PvEStoryModeStageExcelEntity> onClick, PlayerData player)
    {
        charStage = stage;
        onClickCallback = onClick;
        playerData = player;
        Object.Name = $"Stage{stage.stageNo}";
        InitMission(stage.BattleID);
        SetReward();
        LoadButtonImage();
        // Has to follow LoadButtonImage, which turns a picture on: for a missed arena this step
        // turns both pictures off again.
        ShowLockAndHideButtonImage();

        // isUnlocked covers all that CheckUnclok asks, while isLock knows only the arena rule. A
        // stage can therefore be grey with its locked face on and still show its picture and no
        // arena message.
        var (isUnlocked, isCurrent) = (stage.CheckUnclok(player), IsCurrentStage());
        currentCircle.Active = playFace.Active = isCurrent;
        hasPassedIcon.Active = IsCleared;
        replayFace.Active = isUnlocked && IsCleared;
        lockedFace.Active = !isUnlocked;
        ticketMark.Active = isUnlocked && stage.NeedPermission;
        // The line depends on the following stage, not on this one: it is off when there is no
        // next stage, or when the next one doesn't need its predecessor passed.
        lineGO.Active = PvEStoryModeStageExcelManager.Instance.GetNextStage(stage.ID) is { NeedPassPriviousStage: true };
        editDeckGO.Active = isCurrent && stage.PlayerSide is { isUseForceDeck: false };
        buttonAnimation.SetGrey(!isUnlocked);
    }

    public void InitMission(string campaignID)
    {
        var campaign = CampaignExcelManager.Instance.GetDataByID(campaignID);
        stageNumber.Content = $"{charStage.stageNo}";
        TutorialStageName.Content = campaign?.name ?? "";
        lesson.Content = campaign?.desc ?? "";
    }

    public void ShowLockAndHideButtonImage()
    {
        // With several missed arena rules the last in the list supplies the number in the message.
        // Missed rules of other kinds don't count here.
        var missed = charStage.unlockRules.FindLast(rule => rule.functionName == nameof(PveUnlockFunc.ArenaCheck) && !rule.Pass(playerData, charStage));
        lockGO.Active = isLock = missed is not null;
        if (missed is null) return;
        unclockMessage.Content = string.Format(Localizer.GetLocalization(Category, "ArenaUnlock"), missed.Number(1));
        heroToken.Object.Active = specialButtonImage.Object.Active = false;
    }

    public bool IsCurrentStage() => charStage.IsCurrentFor(playerData);

    public void CheckAndShowPassedAnim()
    {
        if (WasJustPassed) hintPassedAnim.SetTrigger("justPass");
    }

    public void SetPassedAnimCallback(Action action) => passedAnimControl.SetAction(action);

    public void OnClick()
    {
        // The question is answered later, when Init may have given this button another stage. The
        // locals keep the stage that was clicked.
        var (stage, start) = (charStage, onClickCallback);
        // Locked stages go to the callback too. The page's OnCkickStageButton answers them with a
        // message.
        if (!IsCleared) start?.Invoke(stage);
        else if (Screens.PopupDirectly<TwoButtonPopUpPanel>() is { } question)
        {
            question.SetText(Localizer.GetLocalization(Category, "AskJoinBattleAgain"));
            question.ButtonRightDel = () => start?.Invoke(stage);
        }
    }
}
