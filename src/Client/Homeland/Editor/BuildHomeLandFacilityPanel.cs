/*
 * Runs one visit to the homeland editor, from Open to EndVisit. Open starts the battle before it
 * shows the panel, because Init takes its controller from the running battle. During the visit
 * OnFrame steps the floor fill and then the pointer, while nowState decides which clicks count.
 * EndVisit sets controller to null, and that null is how OnFrame, CanChoose and the back button
 * know that the visit is over.
 */
using System.Collections;
using Engine;
using static ZarnGame.Client.HomelandScreens;

namespace ZarnGame.Client;

/// <summary>The homeland's editor. It lies over an <see cref="EditHomelandBattleController"/>, and saves each edit at once.</summary>
public partial class BuildHomeLandFacilityPanel : UIPanelBase, IHoldsActions
{
    private const float fadeInTime = 0.2f;

    [Part] public BuildHomelandSettingBar optionBar = null!;
    [Part] private CanvasGroup topCanvas = null!;
    [Part] private CanvasGroup rightbotCanvas = null!;
    [Part] private Text txt_DecoName = null!;

    /// <summary>Covers the screen while the buttons are faded out; a click brings them back.</summary>
    [Part] private SceneObject backFadeBtn = null!;
    [Part] private SceneObject IllustrationRedHint = null!;
    [Part] private Animator cloudAnim = null!;

    [NotCopied] private PlayerHomeLand playerHomeland = null!;

    /// <summary>
    /// The index of the layout being edited; the requests that save edits carry it.
    /// </summary>
    [NotCopied] private int decoDeckKey;
    [NotCopied] private SceneObject graySlotImg = null!;
    [NotCopied] private Routine? Cor_Fade;

    /// <summary><c>null</c> between visits.</summary>
    [field: NotCopied]
    public EditHomelandBattleController? controller { get; private set; }

    [field: NotCopied]
    public EBuildState nowState { get; private set; }

    public bool HoldsActions => IsOpen;

    private BattleDecorationCreater Decorations => controller!.Decorations;

    /// <summary>
    /// CanChoose is false in these two states, which keeps the bar's clicks from disturbing a
    /// preview or brush.
    /// </summary>
    private bool IsPlacing => nowState is EBuildState.BuildingNew or EBuildState.DragingExist;

    /// <summary>Buttons fire at the end of their animation; by then a placement may have begun, or the visit ended.</summary>
    private bool CanChoose => controller != null && !IsPlacing;

    public static BuildHomeLandFacilityPanel Open(PlayerDecoDeckDBEntity layout)
    {
        PlayerHomeLand homeland = new();
        homeland.AbsorbFromPlayerDecoDeck(layout);
        // The battle and the panel are handed the same homeland object, from which StockOf counts
        // what is in use.
        BattleBridgeController.Instance.StartHomelandEditorController(new EditHomelandBattleController(), homeland);
        var panel = Screens.ShowPanel<BuildHomeLandFacilityPanel>();
        panel.Init(homeland, layout);
        return panel;
    }

    /// <summary>How many more of a decoration the layout can take, with this visit's edits.</summary>
    public int StockOf(HomeLandFacilityExcelEntity deco) => Player.GetDecoAllCount(deco.DecoID) - playerHomeland.GetUseCountByID(deco.DecoID);

    public void UpdateRedHint() => IllustrationRedHint.Active = HomelandIllustrationPopup.HasAnyCanCombine();

    public void OnClick_BackToMain()
    {
        // OnFrame also calls this once the visit has ended, possibly while something else is
        // current; then it waits.
        if (Screens.currentPanel != this) return;
        // A later call from OnHide finds controller already null and returns at once.
        EndVisit();
        Screens.HidePanel<BuildHomeLandFacilityPanel>();
        // With this panel hidden, currentPanel is whichever one is now in front; the rest concerns
        // only a return to the collection.
        if (Screens.currentPanel is not NewCardDeckPanel collection) return;
        Screens.ShowBar<NewPlayerDataBarPanel>();
        if (collection.tutorailPanelState == 1) collection.tutorailPanelState = 2;
    }

    public void OnClick_EditName()
    {
        if (Screens.PopupDirectly<ChangeNamePanel>() is { } popup)
            popup.SetDataForHomelandName(decoDeckKey, LayoutName(playerHomeland.decoName), GameDefinitions.Instance.HOMELAND_MAX_NAME_LENGTH, EditNameCallback);
    }

    public void OnClick_OpenIllustration() => OpenCatalogue();

    public void OnClick_Gacha() => OpenGacha();

    public void OnClick_Guide() => Screens.PopupDirectly<HomelandGuidePopup>();

    public void OnClick_AllUIFadeOut() => Fade(isShown: false);

    public void OnClick_AllUIFadeIn() => Fade(isShown: true);

    public override void OnPress_SmartphonePrev()
    {
        // Each press undoes one level: the fade, the placement, the list of decorations, the list
        // of types, and last the visit. A running floor fill ignores it. IsPlacing is tested
        // before the bar, because the bar is hidden during a placement and the press would
        // otherwise end the visit.
        if (controller == null || isDelayOn) return;
        if (backFadeBtn.Active) OnClick_AllUIFadeIn();
        else if (IsPlacing) OnClick_CancelOneBuilding();
        else if (isBuildBarShowing == BarPosition.Hidden) OnClick_BackToMain();
        else if (listedType != null) OnClick_CancelFacility();
        else OnClick_CancelBuild();
    }

    public override void OnShow()
    {
        base.OnShow();
        foreach (var bar in (string[])[nameof(NewPlayerDataBarPanel), nameof(PortraitAndLevelBar)]) Screens.Hide(bar);
    }

    public override void OnShowAnimationStart()
    {
        base.OnShowAnimationStart();
        cloudAnim.SetTrigger("Start");
    }

    /// <summary>Whichever screen takes its place, the battle ends.</summary>
    public override void OnHide()
    {
        base.OnHide();
        EndVisit();
    }

    protected override void OnFrame()
    {
        // Another battle, such as an accepted challenge, has taken the stage.
        if (controller != null && controller != BattleBridgeController.Instance.battleController) EndVisit();
        // The check above also runs while the panel is hidden; the steps below need it shown and
        // open.
        if (!IsShow || !IsOpen) return;
        if (controller != null)
        {
            StepFloorFill();
            StepPointer();
        }
        else OnClick_BackToMain();
    }

    private void Init(PlayerHomeLand homeland, PlayerDecoDeckDBEntity layout)
    {
        // The cast relies on Open having just started an editor battle.
        controller = (EditHomelandBattleController)ClientBattleControllerBase.Instance!;
        playerHomeland = homeland;
        decoDeckKey = layout.DeckIndex;
        txt_DecoName.Content = LayoutName(homeland.decoName);
        graySlotImg = SceneObject.Instantiate(StaticDataGetter.LoadBattleDecoPrefab("MapMask"), controller.transCustomDeco.tileDecoParant);
        nowState = EBuildState.None;
        isDelayOn = false;
        backFadeBtn.Active = false;
        InitCamera();
        // Needs controller, graySlotImg and nowState set above. With nowState at None it runs on
        // into OnClick_CancelBuild, which hides the bar and shows the homeland with the buttons.
        ResetBuildState();
        UpdateRedHint();
    }

    private void EndVisit()
    {
        if (controller == null) return;
        // If another battle has taken over, it must go on with its own music, so only the panel's
        // state is cleared.
        if (controller == BattleBridgeController.Instance.battleController)
        {
            BattleBridgeController.Instance.EndDemoBattle();
            AudioManager.Instance.PlayMainMusic();
        }
        controller = null;
        nowState = EBuildState.None;
    }

    /// <summary>
    /// The name is also kept in playerHomeland, so the next rename popup starts from it.
    /// </summary>
    private void EditNameCallback(string name) => txt_DecoName.Content = playerHomeland.decoName = name;

    /// <summary>Switches between looking at the homeland, with the buttons, and edit mode.</summary>
    private void ShowUIRelated(bool isLooking)
    {
        topCanvas.Object.Active = rightbotCanvas.Object.Active = isLooking;
        graySlotImg.Active = !isLooking;
        Cor_Fade?.Stop();
        // A stopped fade leaves the buttons partly transparent, so both groups go back to full.
        topCanvas.Alpha = rightbotCanvas.Alpha = 1;
        if (isLooking) controller!.ShowDisplayMode();
        else controller!.ShowEditMode();
    }

    private void Fade(bool isShown)
    {
        Cor_Fade?.Stop();
        // The cover switches at once instead of after the fade, so a click during a fade-out can
        // already turn it around.
        backFadeBtn.Active = !isShown;
        Cor_Fade = StartRoutine(Steps());

        IEnumerator Steps()
        {
            for (var time = 0f; time < fadeInTime; time += Clock.FrameTime)
            {
                // After 0.05 of the 0.2 seconds, a fade-in stands at 0.25 and a fade-out at 0.75.
                topCanvas.Alpha = rightbotCanvas.Alpha = isShown ? time / fadeInTime : 1 - time / fadeInTime;
                yield return null;
            }
            // The loop stops short of the end value, so it is set exactly here.
            topCanvas.Alpha = rightbotCanvas.Alpha = isShown ? 1 : 0;
        }
    }
}

/// <summary>
/// What the editor is doing. SelectType and SelectFacility go with the bar's two lists, and
/// BuildingNew and DragingExist are the placing states. MoveCamera lasts while the view is dragged
/// and falls back to None on release.
/// </summary>
public enum EBuildState
{
    None = 0,
    SelectType = 1,
    SelectFacility = 2,
    BuildingNew = 3,
    DragingExist = 4,
    MoveCamera = 5,
}
