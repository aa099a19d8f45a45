using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>The bar over the board while a card is aimed: what it does, and the buttons to go on and back.</summary>
public class BattleCardControlArea : UIPopupBase
{
    /// <summary>How far above its slot the group of buttons stands, in pixels.</summary>
    private const float AboveSlot = 50;

    [Part] public AimedCardView cardView = null!;
    [Part] public Text txtDesc = null!;
    [Part] public ButtonAnimationComponent btnCancel = null!;
    [Part] public ButtonAnimationComponent btnConfirm = null!;
    public SceneObject? buttonsParent;
    [NotCopied] public Action? delegate_next;
    [NotCopied] public Action? delegate_prev;

    public override bool isImportantDurringBattle => true;

    /// <summary>Taps beside it belong to the board.</summary>
    public override bool AutoHideByBlackBackground => false;

    /// <param name="showbuttons">Shows the group of buttons beside a slot.</param>
    public void SetData(string str, bool showPrev, bool showNext, bool showbuttons, Vector3 worldPosOfSlot)
    {
        txtDesc.Content = str;
        Show(btnCancel, showPrev);
        Show(btnConfirm, showNext);
        CardLooks.Show(buttonsParent, showbuttons);
        if (showbuttons) SetButtonPanelPlace(worldPosOfSlot);
    }

    public void SetButtonPanelPlace(Vector3 worldPos)
    {
        if (buttonsParent is null || Camera.Main is not { } board || OverlapUIManager.Instance.myCanvas.Camera is not { } screen) return;
        var point = board.WorldToScreen(worldPos) + new Vector3(0, AboveSlot, 0);
        buttonsParent.Transform.Position = screen.ScreenToWorld(point with { Z = screen.DistanceTo(Transform.Position) });
    }

    public void OnClick_Next() => delegate_next?.Invoke();

    public void OnClick_Prev() => delegate_prev?.Invoke();

    /// <summary>The back key goes back a step.</summary>
    public override void OnPress_SmartphonePrev() => OnClick_Prev();

    private static void Show(ButtonAnimationComponent button, bool isShown)
    {
        button.Object.Active = isShown;
        button.SetInteractableAndGrey(isShown);
    }
}
