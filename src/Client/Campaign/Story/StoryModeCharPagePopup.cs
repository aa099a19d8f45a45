/*
 * Shows a series as a strip of stage buttons and turns a click into a match request. Open calls
 * Init before showing the popup, because OnShow works with the mainExcel and the buttons that Init
 * prepares. UpdateStoryStage builds the strip and chooses currentStageNo, to which
 * MoveToCurrentStage scrolls, at once or animated after a win. Clicks pass through
 * OnCkickStageButton; a battle with a forced deck and one from the deck panel both end in
 * SendMatchMakingEvent.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>The page of one series: its hero, and a strip of its stages.</summary>
public partial class StoryModeCharPagePopup : UIPopupBase
{
    private const float StageGap = 16;

    [Part] public StoryFigure populateCharPlace = null!;

    /// <summary>The strip's content.</summary>
    [Part] public RectTransform currentStagePosotion = null!;

    [Part] public Text chpaterName = null!;
    [Part] private SingleCharStageButton stagePattern = null!;
    [Part] private Text heroName = null!;
    [Part] private Text txtPermissionCount = null!;
    public float moveTime = 0.2f;
    [NotCopied] public readonly List<SingleCharStageButton> stageButtonList = [];
    [NotCopied] public bool ableToStartMatchMaking = true;

    /// <summary>The index of the stage that the strip scrolls to.</summary>
    [NotCopied] public int currentStageNo;

    [NotCopied] private PvESeriesDataExcelEntity? mainExcel;

    /// <summary>The deck panel starts its battles through this page, and comes back to it.</summary>
    public override bool isImportant => true;

    /// <summary>
    /// Asks for more than three stages from the target to the end: of 8 stages, index 4 leaves 4
    /// and gives true, index 5 leaves 3 and gives false. Without a series the comparison with null
    /// is false.
    /// </summary>
    public bool canScrollMoveRight => mainExcel?.Stages.Count - currentStageNo > 3;

    private static ClientLocalData LocalData => ClientDataController.Instance.clientLocalData;

    private IEnumerable<SingleCharStageButton> ShownButtons => stageButtonList.Where(static button => button.Object.Active);

    public static void Open(int seriesID)
    {
        Screens.GetPopup<StoryModeCharPagePopup>().Init(seriesID);
        Screens.PopupDirectly<StoryModeCharPagePopup>();
    }

    public static bool CheckHasUnlockNewStage(int seriesID) =>
        PvESeriesDataExcelManager.Instance.GetDataByID(seriesID) is { } series && series.CheckUnlock(Player) && series.Stages.Exists(IsNew);

    public static bool CheckShowMatchMakingPanel(CustomFightPlayerExcelEntity side) => !side.isUseForceDeck;

    public void Init(int seriesID)
    {
        // An unknown id leaves mainExcel null and the old buttons in place. OnShow then stops
        // early, and GetModelName gives an empty name.
        if ((mainExcel = PvESeriesDataExcelManager.Instance.GetDataByID(seriesID)) is null) return;
        UpdateStoryStage(Player);
        chpaterName.Content = mainExcel.GetChapterName;
        heroName.Content = BaseCardExcelManager.Instance.GetDataByID(mainExcel.charCardID)?.cardName ?? "";
    }

    public void UpdateStoryStage(PlayerData player)
    {
        var (stages, pitch) = (mainExcel?.Stages ?? [], stagePattern.button.SizeDelta.X + StageGap);
        stageButtonList.Fill(stagePattern, stages, (button, stage) =>
        {
            // stageNo counts from 1, so stage 1 stands at 0 and stage 3 at twice the pitch.
            button.button.AnchoredPosition = new((stage.stageNo - 1) * pitch, 0);
            button.Init(stage, OnCkickStageButton, player);
            button.SetPassedAnimCallback(AfterPassing);
        });
        // The width counts one gap for each stage, the last included. GetTargetPosition takes its
        // scroll limit from it, so it has to be set before the strip moves.
        currentStagePosotion.SizeDelta = currentStagePosotion.SizeDelta with { X = stages.Count * pitch };
        // The last current stage wins. Without one, the strip goes to the first button with an
        // arena lock, and if there is none either, the -1 of FindIndex becomes 0.
        var current = stages.FindLastIndex(stage => stage.IsCurrentFor(player));
        currentStageNo = Math.Max(0, current >= 0 ? current : ShownButtons.ToList().FindIndex(static button => button.isLock));
    }

    public override void OnShow()
    {
        base.OnShow();
        if (mainExcel is null) return;
        ableToStartMatchMaking = true;
        UpdateCount();
        populateCharPlace.Show(GetModelName(), PvEStoryModePanel.GetButtonState(mainExcel));
        CallMoveToCurrentStage();
        SeeNewStageAndUpdateMapButtonRedHint();
        if (PvEStoryModePanel.Loaded is { } map) map.MoveMapToSpecificStage(mainExcel.seiresID);
    }

    public override void OnShowAnimationOverGai()
    {
        base.OnShowAnimationOverGai();
        // Waits for the popup's own animation to end. Only a button whose stage was just passed
        // reacts.
        foreach (var button in ShownButtons) button.CheckAndShowPassedAnim();
    }

    public string GetModelName() => mainExcel?.ModleName ?? "";

    public void SeeNewStageAndUpdateMapButtonRedHint()
    {
        if (SeeNewStage() && PvEStoryModePanel.Loaded is { } map) map.UpdateMapButtonRedHint(mainExcel!.seiresID);
    }

    /// <returns>Whether the series had a new stage.</returns>
    public bool SeeNewStage()
    {
        // FindAll completes its list before the loop writes the flags that IsNew tests. Once they
        // are written, the same stages no longer count as new, and without new ones nothing is
        // stored.
        var unseen = mainExcel?.Stages.FindAll(IsNew) ?? [];
        foreach (var stage in unseen) LocalData.clientFlagTable[stage.ID] = "true";
        if (unseen.Count > 0) LocalData.ClientFlagsSetToPlayerPref();
        return unseen.Count > 0;
    }

    /// <summary>After a first win the strip stays until that stage's animation has played.</summary>
    public void CallMoveToCurrentStage()
    {
        if (!ShownButtons.Any(static button => button.WasJustPassed)) StartRoutine(MoveToCurrentStage(isAnimated: false));
    }

    public IEnumerator MoveToCurrentStage(bool isAnimated)
    {
        // Without animation the loop is skipped and the strip jumps. With it, the strip is halfway
        // after 0.1 of 0.2 seconds; the loop ends before the full share is drawn, so the last
        // assignment is what puts it exactly on the target.
        var (from, to) = (currentStagePosotion.AnchoredPosition.X, GetTargetPosition(currentStageNo));
        for (var elapsed = 0f; isAnimated && elapsed < moveTime; elapsed += Clock.FrameTime)
        {
            currentStagePosotion.AnchoredPosition = new(float.Lerp(from, to, elapsed / moveTime), 0);
            yield return null;
        }
        currentStagePosotion.AnchoredPosition = new(to, 0);
    }

    /// <summary>Where the strip stands with that stage first, as far as it can scroll.</summary>
    public float GetTargetPosition(int index)
    {
        // The limit is how far the content outgrows its parent, and 0 if it fits. With a content
        // of 1000 in a parent of 600 it is 400: a stage at 300 gives -300, one at 500 gives -400.
        // The result is negative because the content moves left. An index past the list gives 0.
        var furthest = Math.Max(0, currentStagePosotion.SizeDelta.X - currentStagePosotion.Parent!.Object.Rect.Size.X);
        return index < stageButtonList.Count ? -Math.Min(stageButtonList[index].button.AnchoredPosition.X, furthest) : 0;
    }

    public void OnCkickStageButton(PvEStoryModeStageExcelEntity stage)
    {
        if (!stage.CheckUnclok(Player)) Screens.ShowLifeTimeMessage(Localizer.GetLocalization("StoryCharStageButton", "StageIsLock"));
        else if (stage.PlayerSide is not { } side) return;
        else if (!CheckShowMatchMakingPanel(side)) SendMatchMakingEvent(stage, Player.playerDeck?.Keys.DefaultIfEmpty(-1).Min() ?? -1);
        else
        {
            Screens.GetPanel<StoryModeMatchMakingPanel>().SetData(stage, SendMatchMakingEvent);
            Screens.ShowPanel<StoryModeMatchMakingPanel>();
        }
    }

    public void SendMatchMakingEvent(PvEStoryModeStageExcelEntity stage, int deckKey)
    {
        // A start that was refused before sending, or lost with the connection, gets no answer.
        if (!ableToStartMatchMaking && BattleFlow.Instance.Place != PlayerPlace.Lobby) return;
        // Blocks further starts outside the lobby until the answer arrives or the page is shown
        // again. In the lobby this flag doesn't hold a new start back.
        ableToStartMatchMaking = false;
        new StartMatchmakingRequestAndResponseHandler(deckKey, EGameMode.BattleCampaign, [stage.BattleID], ReceiveEventCallback).Send();
    }

    public void ReceiveEventCallback(StartMatchmakingResponse response) => ableToStartMatchMaking = true;

    public void OnClick_Close() => Screens.ClosePopupDirectly<StoryModeCharPagePopup>();

    /// <summary>The map's own count is hidden behind the page.</summary>
    public void UpdateCount() => txtPermissionCount.Content = StoryPermissions.CountText;

    /// <summary>A stage that the player has neither seen on its page nor played.</summary>
    private static bool IsNew(PvEStoryModeStageExcelEntity stage) =>
        Player.campaignDBEntity?.ContainsKey(stage.BattleID) != true && !LocalData.clientFlagTable.ContainsKey(stage.ID) && stage.CheckUnclok(Player);

    /// <summary>
    /// Runs at the end of a button's pass animation. The mark is emptied and stored, so the
    /// animation doesn't play again at the next visit. The strip then scrolls on only if more than
    /// three stages remain from the target.
    /// </summary>
    private void AfterPassing()
    {
        LocalData.justPassedCampaignID = "";
        // A change of settings may have stored it meanwhile.
        LocalData.SetToPlayerPref(nameof(LocalData.justPassedCampaignID));
        if (canScrollMoveRight) StartRoutine(MoveToCurrentStage(isAnimated: true));
    }
}
