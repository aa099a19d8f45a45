using Engine;

namespace ZarnGame.Client;

/// <summary>Explains the territory war.</summary>
public class TerritoryEventInfoPopup : UIPopupBase
{
    [NotCopied] private Action<bool>? showDelegate;

    /// <param name="showBehind">Gets false when the popup opens, and true when it closes.</param>
    public void SetDelegate(Action<bool>? showBehind) => showDelegate = showBehind;

    public override void OnShow()
    {
        base.OnShow();
        showDelegate?.Invoke(false);
    }

    public override void OnHide()
    {
        base.OnHide();
        showDelegate?.Invoke(true);
    }

    public void OnClick_Close() => Screens.ClosePopupDirectly<TerritoryEventInfoPopup>();
}
