/*
 * Shows and hides bars and cut-ins, which GetPanel supplies by class and layer. Unlike popups they
 * have no stack: currentBar and currentCutIn each hold one element, and ClearAllUIWithNotImportant
 * keeps in memory what they refer to.
 */
namespace ZarnGame.Ui;

/// <summary>Bars and cut-ins: any number may be shown, the last one is current.</summary>
public partial class OverlapUIManager
{
    public T ShowBar<T>(Action? onFinishCallback = null) where T : UIBarBase
    {
        var bar = GetPanel<T>(EUIPanelType.Bar);
        bar.Show(onFinishCallback);
        currentBar = bar;
        return bar;
    }

    public T HideBar<T>(Action? onFinishCallback = null) where T : UIBarBase
    {
        var bar = GetPanel<T>(EUIPanelType.Bar);
        bar.Hide(onFinishCallback);
        currentBar = null;
        return bar;
    }

    public T CutIn<T>(Action? onFinishCallback = null) where T : UICutInBase
    {
        var cutIn = GetPanel<T>(EUIPanelType.CutIn);
        ShowCutIn(cutIn, onFinishCallback);
        return cutIn;
    }

    /// <summary>
    /// Takes an element that exists already; CutIn fetches one by class and ends here.
    /// </summary>
    public void ShowCutIn(UICutInBase panel, Action? onFinishCallback = null)
    {
        // The last sibling is drawn over the others of its layer.
        panel.Transform.SetAsLastSibling();
        panel.Show(onFinishCallback);
        currentCutIn = panel;
    }

    public T HideCutIn<T>(Action? callBack = null) where T : UICutInBase
    {
        var cutIn = GetPanel<T>(EUIPanelType.CutIn);
        cutIn.Hide(callBack);
        currentCutIn = null;
        return cutIn;
    }

    /// <summary>Shows a popup over the others, without making it current or dimming the screen.</summary>
    public T FadeIn<T>(Action? onFinishCallback = null) where T : UIPopupBase
    {
        // It enters neither currentPopup nor the popup stack, so ClearPopUp doesn't close it.
        var popup = GetPanel<T>(EUIPanelType.Popup);
        popup.Transform.SetAsLastSibling();
        popup.Show(onFinishCallback);
        return popup;
    }
}
