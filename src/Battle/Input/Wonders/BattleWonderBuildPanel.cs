/*
 * Asks one question about one wonder and hands the answer to a callback. Init comes first, because
 * it makes the buttons and sets the locks that SetData relies on when it fills in prices. SetData
 * then stores the wonder's index, level and offered kinds and opens either the list of kinds or
 * the single upgrade pane. Building, raising and refusing all end in Answer, which reads those
 * stored values, so it answers the latest question.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>Asks which wonder to build or, on the player's own wonder, whether to raise its level.</summary>
public partial class BattleWonderBuildPanel : UIPopupBase
{
    [Part] public SceneObject buttonPrefab = null!;
    [Part] public Transform contentTrans = null!;

    /// <summary>The choice of kinds, or the one question.</summary>
    [Part] public SceneObject updateListPanel = null!;
    [Part] public SceneObject updateOnePane = null!;
    [Part] public Text ribbon = null!;
    [Part] public Text confirmTitle = null!;
    [Part] public ButtonAnimationComponent btnConfirm = null!;
    [Part] public Text notEnoughtManaText = null!;
    [Part] public WonderGrowthView growth = null!;
    [Part] public TurnTimerObject turnTimeObject = null!;

    /// <summary>Shows what each kind does.</summary>
    [Part] public Toggle infoSwitch = null!;
    /// <summary>
    /// Filled by the first Init and kept, so a later battle reuses the buttons and only renews
    /// their locks.
    /// </summary>
    [NotCopied] private readonly Dictionary<EWonderType, BattleWonderBuildButton> wonderButtons = [];
    /// <summary>
    /// What the arena allows, which decides locks and descriptions. What the present offer allows
    /// is in wonderTypes and decides which buttons can be pressed.
    /// </summary>
    [NotCopied] private List<EWonderType> allowWonderTypes = [];
    [NotCopied] private IReadOnlyList<EWonderType> wonderTypes = [];
    [NotCopied] private int wonderIndex;
    /// <summary>
    /// The level before the answer. At 0 the list of kinds is shown, since there is nothing to
    /// raise yet.
    /// </summary>
    [NotCopied] private int originLevel;
    [NotCopied] private Action<int, EWonderType, int>? onClickCallback;

    public override bool isImportantDurringBattle => true;

    public override bool AutoHideByBlackBackground => false;

    public bool isInChoosingPanel => updateListPanel.Active;

    private static ClientLocalData Settings => ClientDataController.Instance.clientLocalData;

    /// <summary>Before each battle.</summary>
    /// <param name="allowTypes">What the arena allows.</param>
    public void Init(List<EWonderType> allowTypes)
    {
        // Stored before InitButtons runs, which reads it for the locks and for the descriptions.
        allowWonderTypes = allowTypes;
        InitButtons();
    }

    public void SetData(SelectBuildWonderDA offer, Action<int, EWonderType, int> callback) =>
        SetData(offer.targetWonderIndex, offer.originLevel, offer.allowWonderType, callback, isRebuild: false);

    /// <param name="callback">Gets the wonder, the kind and the level; Empty for no.</param>
    public void SetData(int index, int level, IReadOnlyList<EWonderType> types, Action<int, EWonderType, int> callback, bool isRebuild)
    {
        wonderIndex = index;
        originLevel = level;
        wonderTypes = types;
        onClickCallback = callback;
        var owner = ClientBattleControllerBase.Instance?.GetSelfPlayerBase();
        // A kind missing from the offer is greyed. Its price also turns red, unless the arena
        // locks the kind, so the locks must be set by now.
        foreach (var (type, button) in wonderButtons) button.SetData(level, types.Contains(type), owner);
        // Level 0 gives the list, level 1 gives the upgrade pane, and level 1 with isRebuild gives
        // the list again.
        updateOnePane.Active = !isRebuild && level > 0;
        updateListPanel.Active = !updateOnePane.Active;
        ribbon.Content = Words(updateOnePane.Active ? "Raise" : "Build");
        if (updateOnePane.Active) SetConfirmPanel();
        turnTimeObject.Show(0);
    }

    /// <summary>It comes up in the middle of the board, where players click while their hero walks.</summary>
    public override void OnShow()
    {
        base.OnShow();
        IgnorePressesUntilPause();
    }

    /// <summary>
    /// The answer carries the level to be reached, not the present one: a new wonder goes from 0 to
    /// 1, a raise from 2 to 3.
    /// </summary>
    public void OnClick_SpecificType(EWonderType type) => Answer(type, originLevel + 1);

    public void OnClick_Upgrade()
    {
        // Answers only if exactly one kind is offered, the same condition by which SetConfirmPanel
        // enables the button. With none or several the click does nothing.
        if (wonderTypes is [var only]) OnClick_SpecificType(only);
    }

    /// <summary>
    /// A refusal still calls the callback, with the kind Empty and the level unchanged.
    /// </summary>
    public void OnClick_CancelBuilding() => Answer(EWonderType.Empty, originLevel);

    public void OnClickInfoButton(bool isOn)
    {
        // Showing the stored setting moves the switch, too.
        if (isOn == Settings.battleWonderDesc) return;
        Settings.battleWonderDesc = isOn;
        SwitchWonderDesc(isOn);
        Settings.SetToPlayerPref();
        ClientDataController.Instance.UpdatePlayerSettingToServer();
    }

    /// <summary>The battle waits for an answer, so the back key does nothing.</summary>
    public override void OnPress_SmartphonePrev() { }

    private void Answer(EWonderType type, int level) => onClickCallback?.Invoke(wonderIndex, type, level);

    private void InitButtons()
    {
        foreach (var type in GameDefinitions.Instance.WONDER_TYPES)
        {
            if (!wonderButtons.TryGetValue(type, out var button))
            {
                wonderButtons[type] = button = SceneObject.Instantiate(buttonPrefab, contentTrans).GetComponent<BattleWonderBuildButton>()!;
                button.Object.Active = true;
                button.Init(type);
                // Each pass of the loop has its own type, so each button answers with its own
                // kind. Adding the callback only on creation keeps a second Init from making one
                // click answer twice.
                button.button.CallBackFunction.Add(() => OnClick_SpecificType(type));
            }
            // Outside the creation branch, because the allowed kinds can differ from one Init to
            // the next.
            button.SetLock(!allowWonderTypes.Contains(type));
        }
        infoSwitch.IsOn = Settings.battleWonderDesc;
        // Needed besides moving the switch: OnClickInfoButton returns early when the value equals
        // the stored setting, so it wouldn't update the descriptions.
        SwitchWonderDesc(Settings.battleWonderDesc);
    }

    private void SwitchWonderDesc(bool isShown)
    {
        // A locked kind keeps its description hidden even while the switch is on.
        foreach (var (type, button) in wonderButtons) button.ChangeInfoShow(isShown && allowWonderTypes.Contains(type));
    }

    private void SetConfirmPanel()
    {
        var points = Words("Point");
        confirmTitle.Content = string.Format(Words("Title"), GameDefinitions.Instance.BATTLE_WONDER_NEW_COST, points);
        // No mana is compared here: one offered kind counts as affordable, any other number as
        // not.
        var canPay = wonderTypes.Count == 1;
        var battle = ClientBattleControllerBase.Instance;
        var standing = battle?.runtimeModel.mapData.GetWonderObject(wonderIndex);
        // The kind comes from the wonder on the board if there is one, so the right one is shown
        // even when the offer is empty. Without it, the first offered kind is used.
        growth.Show(standing?.wonderType ?? wonderTypes.FirstOrDefault(), standing?.wonderSkinId, originLevel, battle?.GetSelfPlayerBase());
        btnConfirm.SetInteractableAndGrey(canPay);
        notEnoughtManaText.Object.Active = !canPay;
        notEnoughtManaText.Content = string.Format(Words("NotEnough"), points);
    }

    private static string Words(string id) => Localizer.GetLocalization("BattleWonderBuild", id);
}
