using System.Collections;
using Engine;
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>
/// One popup is current. Others lie open beneath it, or wait in the queue until none is open. Opening is told
/// apart from closing by <see cref="UIBase.IsOpen"/>, so a popup can be closed while it still comes in.
/// </summary>
public partial class OverlapUIManager
{
    /// <summary>The next direct show of this class is skipped once.</summary>
    [NotCopied] private Type? suspendPopupName;
    [NotCopied] public object? suspendParam1;
    [NotCopied] public Action? suspendParam2;

    /// <summary>The last one that was told to close.</summary>
    [NotCopied] private UIPopupBase? closingPopup;

    /// <summary>While a popup closes, a press was still meant for it and not for what lies below.</summary>
    private bool IsPopupClosing => closingPopup != null && closingPopup.isDeleting;

    /// <summary>Shows a popup, or queues it behind the current one.</summary>
    public T Popup<T>(Action? onFinishCallback = null, bool showWithTransparentPanel = false) where T : UIPopupBase =>
        (T)Popup(typeof(T), onFinishCallback, showWithTransparentPanel);

    /// <summary>Shows a popup above the current one; returns <c>null</c> if popups are suspended.</summary>
    public T? PopupDirectly<T>(Action? onFinishCallback = null, bool showWithTransparentPanel = false, bool battleUseBlackPanel = false) where T
        : UIPopupBase =>
        (T?)PopupDirectly(typeof(T), onFinishCallback, showWithTransparentPanel, battleUseBlackPanel);

    /// <summary>Closes a popup; the callback runs before the next queued one comes.</summary>
    public T ClosePopup<T>(Action? onFinishCallback = null) where T : UIPopupBase => (T)ClosePopup(typeof(T), onFinishCallback);

    /// <summary>Closes a popup; the callback runs when the one below is current again. Returns <c>null</c> if it isn't open.</summary>
    public T? ClosePopupDirectly<T>(Action? onFinishCallback = null) where T : UIPopupBase => (T?)ClosePopupDirectly(typeof(T), onFinishCallback);

    /// <summary>Closes a popup if it is open, and runs the action in either case.</summary>
    public void CloseThen<T>(Action action) where T : UIPopupBase
    {
        if (ClosePopupDirectly<T>(action) is null) action();
    }

    public void ClosePopupAfterSecond<T>(float seconds, Action? onFinishCallback = null) where T : UIPopupBase
    {
        StartRoutine(Wait());

        IEnumerator Wait()
        {
            yield return Engine.Wait.Seconds(seconds);
            ClosePopupDirectly<T>(onFinishCallback);
        }
    }

    /// <summary>The popup, without showing it.</summary>
    public T GetPopup<T>(Action? onFinishCallback = null) where T : UIPopupBase => GetPanel<T>(EUIPanelType.Popup);

    public void SuspendPopupOnTime<T>() where T : UIPopupBase => suspendPopupName = typeof(T);

    public void RememberSuspendPopupStats(object? da, Action? action)
    {
        suspendParam1 = da;
        suspendParam2 = action;
    }

    public void RebirthPopup() { }

    public UIPopupBase Popup(Type type, Action? onFinishCallback = null, bool showWithTransparentPanel = false)
    {
        var popup = GetPopupAtRest(type);
        if (currentPopup is not null) popupQueue.Enqueue(popup);
        else ShowPopup(popup, showWithTransparentPanel ? transparentPanelColor : blackPanelColor, onFinishCallback);
        return popup;
    }

    public UIPopupBase? PopupDirectly(Type type, Action? onFinishCallback = null, bool showWithTransparentPanel = false, bool battleUseBlackPanel = false)
    {
        if (suspendPopupName == type)
        {
            suspendPopupName = null;
            return null;
        }
        var popup = GetPopupAtRest(type);
        if (currentPopup == popup && popup.IsOpen)
        {
            popup.OnShowAnimationOverGai();
            return popup;
        }
        if (currentPopup is { IsOpen: true } below)
        {
            below.OnPushedIntoPopupStack();
            previousPopUpStack.Push(below);
        }
        // There is one instance per class, so one that is open further down moves to the top.
        previousPopUpStack.Remove(popup);
        var color = showWithTransparentPanel ? transparentPanelColor
            : battleUseBlackPanel ? SKColors.Black.WithAlpha((byte)MathF.Round(255 * GameDefinitions.Instance.TRANSPARENCY_OF_BLACK_PANEL_IN_BATTLE))
            : blackPanelColor;
        ShowPopup(popup, color, onFinishCallback);
        return popup;
    }

    /// <summary>The last step of every show: the mask, the order above what lies below, and the popup itself.</summary>
    public void ShowPopup(UIPopupBase panel, SKColor colorOfBlackPanel, Action? onFinishCallback = null)
    {
        var mask = Mask;
        mask.SetNumberOfBlurs(panel.blackPanelNumberOfBlurs);
        mask.OnClick_Callback = OnClick_BlackBackground;
        mask.Show();
        mask.Transform.SetAsLastSibling();
        panel.Transform.SetAsLastSibling();

        Log.Info($"Popup {panel.GetType().Name}");
        currentPopup = panel;
        panel.ColorOfBlackPanel = colorOfBlackPanel;
        panel.IgnoreFirstPresses();
        if (!panel.HasOwnSounds) AudioManager.Instance.PlaySound(SoundEvent.PopupOpen);
        panel.Show(onFinishCallback);
        // Its own hooks may have closed it or opened another.
        if (currentPopup != panel) return;

        var order = OrderAbove(previousPopUpStack.Top, panel);
        panel.setCanvasOrder(order);
        nowTopPopupOrder = order;
        mask.SetBlackPanel(previousPopUpStack, panel);

        if (IScreenSurroundings.Current.IsInBattle && uiTable.Count > AUTO_CLEAR_UI_COUNT) ClearAllUIWithNotImportant();
    }

    public UIPopupBase ClosePopup(Type type, Action? onFinishCallback = null)
    {
        var popup = (UIPopupBase)GetPanel(type, EUIPanelType.Popup);
        if (popup.IsOpen) HidePopup_Inner(popup, onFinishCallback);
        else popup.CountClosing();
        return popup;
    }

    public UIPopupBase? ClosePopupDirectly(Type type, Action? onFinishCallback = null)
    {
        if (!IsPanelExist(type)) return null;
        var popup = (UIPopupBase)GetPanel(type, EUIPanelType.Popup);
        if (!popup.IsOpen)
        {
            popup.CountClosing();
            return null;
        }
        HidePopupDirectly_Inner(popup, onFinishCallback);
        return popup;
    }

    /// <summary>The popup stays current until it is gone, so that others queue; then the callback runs, then the next one comes.</summary>
    public void HidePopup_Inner(UIPopupBase popup, Action? onFinishCallback = null)
    {
        if (popup.isDeleting) return;
        BeginClosing(popup);
        previousPopUpStack.Remove(popup);
        popup.Hide(() =>
        {
            onFinishCallback?.Invoke();
            // The callback may have opened another, or this one again: that stays.
            if (currentPopup is { } current && (current != popup || current.IsOpen)) RefreshMask();
            else GoOnWithPopups(previousPopUpStack.Pop());
        });
    }

    /// <summary>The popup below is current at once, and restored when this one is gone; then the callback runs.</summary>
    public void HidePopupDirectly_Inner(UIPopupBase popup, Action? onFinishCallback = null)
    {
        if (popup.isDeleting) return;
        BeginClosing(popup);
        previousPopUpStack.Remove(popup);
        UIPopupBase? uncovered = null;
        if (currentPopup == popup)
        {
            currentPopup = uncovered = previousPopUpStack.Pop();
            if (uncovered is null) nowTopPopupOrder = 0;
        }
        popup.Hide(() =>
        {
            // The popup below may be closing by now: that goes on by itself.
            if (currentPopup is { } current && (current != uncovered || current.isDeleting)) RefreshMask();
            else GoOnWithPopups(currentPopup);
            onFinishCallback?.Invoke();
        });
    }

    /// <summary>A press beside the popups is the back key for those that allow it.</summary>
    public void OnClick_BlackBackground()
    {
        if (IsPopupClosing || currentPopup is not { IsOpen: true } popup || !Pointer.IsPressFor(popup.Object)) return;
        if (!popup.AutoHideByBlackBackground) return;
        popup.OnPress_SmartphonePrev();
        Pointer.NoteClosing();
    }

    /// <summary>A purchase has finished: popups that only led to it close.</summary>
    public bool AutoCloseTopPopupIfHasAutoCloseProperty(Action? onFinishCallback = null)
    {
        if (currentPopup is { AutoCloseWhenBuyFinishUnderThisPopup: true } popup)
        {
            if (!popup.IsOpen) return false;
            HidePopupDirectly_Inner(popup, onFinishCallback);
            return true;
        }
        onFinishCallback?.Invoke();
        return true;
    }

    /// <summary>The popup after it has gone, if it is on its way out. Whoever waits for that may clear the screen, and the popup with it.</summary>
    private UIPopupBase GetPopupAtRest(Type type)
    {
        if (IsPanelExist(type)) uiTable[type].EndRunningHide();
        return (UIPopupBase)GetPanel(type, EUIPanelType.Popup);
    }

    private void BeginClosing(UIPopupBase popup)
    {
        closingPopup = popup;
        if (!popup.HasOwnSounds) AudioManager.Instance.PlaySound(SoundEvent.PopupClose);
    }

    private static int OrderAbove(UIPopupBase? below, UIPopupBase popup)
    {
        var order = popup.getCanvasOrder();
        return below is not null && below.getNowCanvasOrder() is var belowOrder && belowOrder >= order ? order + belowOrder : order;
    }

    /// <summary>Makes the popup below current again, or opens the next queued one, if any.</summary>
    private void GoOnWithPopups(UIPopupBase? below)
    {
        currentPopup = below;
        if (below is not null)
        {
            below.Transform.SetAsLastSibling();
            nowTopPopupOrder = below.getNowCanvasOrder();
            RefreshMask();
            if (below.Animator is null) below.OnShowOver();
            else below.OnShowAnimationOverGai();
            return;
        }
        while (popupQueue.TryPeek(out var next))
        {
            // One that is still closing has to end that first, which may go on with the queue already.
            if (next != null) next.EndRunningHide();
            if (currentPopup is not null) return;
            if (!popupQueue.TryPeek(out var first) || !ReferenceEquals(first, next)) continue;
            popupQueue.Dequeue();
            if (next == null) continue;
            ShowPopup(next, next.ColorOfBlackPanel);
            return;
        }
        nowTopPopupOrder = 0;
        HideBlackPanel();
    }
}
