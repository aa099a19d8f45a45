using Engine;

namespace ZarnGame.Ui;

public static class Tooltips
{
    /// <summary>Shows a description bubble above or below a widget.</summary>
    public static void Explain(this Component widget, string text)
    {
        var manager = OverlapUIManager.Instance;
        manager.GetPanel<DescriptionPopup>(EUIPanelType.Bar).Init(widget.Object.Rect, text, EShowDirection.Vertical);
        manager.ShowBar<DescriptionPopup>();
    }
}
