/*
 * Lets the player choose what an existing wonder turns into. SetData stores the callbacks, enables
 * the allowed kinds, preselects one and fills in the effects; the frame is placed when the show
 * animation is over. In two-step mode a touch only moves the frame and btnYes confirms, otherwise
 * the touch confirms at once. Both ways end in OnClick_Confirm, which passes on the stored index
 * and kind.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>What shall a wonder become?</summary>
public class BattleWonder_ReconstructPanel : UIPopupBase
{
    [Part] public ButtonAnimationComponent btnTactic = null!;
    [Part] public ButtonAnimationComponent btnMissile = null!;
    [Part] public ButtonAnimationComponent btnFinalcial = null!;
    [Part] public ButtonAnimationComponent btnYes = null!;

    /// <summary>Around the kind that is chosen.</summary>
    [Part] public SceneObject selectFrame = null!;
    [Part] public Text descripText = null!;

    /// <summary>What each kind would do, in the order of <see cref="Buttons"/>.</summary>
    [Part] public List<Text> effects = [];
    [NotCopied] private bool isTwoStepMode = true;
    [NotCopied] private EWonderType nowSelectedWonder = EWonderType.Empty;
    [NotCopied] private int wonderIndex;
    [NotCopied] private Action<int, EWonderType>? confirmCallBack;
    [NotCopied] private Action? cancelCallBack;

    /// <summary>
    /// The order matters twice: effects is filled by the same index, so it needs an entry for each
    /// kind here, and the first allowed kind in this order is preselected.
    /// </summary>
    private (EWonderType Type, ButtonAnimationComponent Button)[] Buttons =>
        [(EWonderType.TacticCenter, btnTactic), (EWonderType.MissileBase, btnMissile), (EWonderType.FinancialCenter, btnFinalcial)];

    /// <param name="isTwoStepMode">A touch only chooses; a button confirms.</param>
    public void SetData(
        int wonderIndex, IReadOnlyList<EWonderType> allowed, Action<int, EWonderType> confirm, Action cancel, string description, bool isTwoStepMode)
    {
        this.wonderIndex = wonderIndex;
        this.isTwoStepMode = isTwoStepMode;
        confirmCallBack = confirm;
        cancelCallBack = cancel;
        descripText.Content = description;
        foreach (var (type, button) in Buttons) button.SetInteractableAndGrey(allowed.Contains(type));
        // Goes by the order of Buttons, not of the argument: if FinancialCenter and MissileBase
        // are allowed, in that order, MissileBase is chosen.
        if (Buttons.Where(entry => allowed.Contains(entry.Type)).Select(static entry => entry.Type).ToList() is [var first, ..]) nowSelectedWonder = first;
        btnYes.Object.Active = isTwoStepMode;
        ShowEffects();
    }

    public override void OnShowAnimationOverGai()
    {
        base.OnShowAnimationOverGai();
        ShowFrame();
    }

    public void OnClick_SpecificType(EWonderType type)
    {
        // Set before anything else, as both ShowFrame and OnClick_Confirm read the kind from this
        // field.
        nowSelectedWonder = type;
        if (isTwoStepMode) ShowFrame();
        else OnClick_Confirm();
    }

    public void OnClick_Confirm() => confirmCallBack?.Invoke(wonderIndex, nowSelectedWonder);

    public void OnClick_CancelBuilding() => cancelCallBack?.Invoke();

    public override void OnPress_SmartphonePrev() => OnClick_CancelBuilding();

    /// <summary>At the wonder's level, which it keeps.</summary>
    private void ShowEffects()
    {
        var battle = ClientBattleControllerBase.Instance;
        // Without a battle, or without a wonder at this index, the effects are told for level 1.
        var level = battle?.runtimeModel.mapData.GetWonderObject(wonderIndex)?.level ?? 1;
        foreach (var (index, (type, _)) in Buttons.Index())
        {
            var row = WonderExcelManager.Instance.GetDataByID($"{type}")!;
            effects[index].Content = WonderWords.Of(row, level, battle?.GetSelfPlayerBase());
        }
    }

    private void ShowFrame()
    {
        // With one step there is no pending choice to mark, so the frame stays hidden.
        selectFrame.Active = isTwoStepMode && nowSelectedWonder != EWonderType.Empty;
        foreach (var (type, button) in Buttons)
        {
            if (type == nowSelectedWonder) selectFrame.Transform.Position = button.Transform.Position;
        }
    }
}
