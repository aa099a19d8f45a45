using Engine;

namespace ZarnGame.Ui;

/// <summary>A scroll view that tells whether it is dragged.</summary>
public class OverrideScrollView : ScrollView
{
    [NotCopied] private bool _Dragging;

    public bool Dragging => _Dragging;

    public override void OnBeginDrag(PointerEvent e)
    {
        base.OnBeginDrag(e);
        _Dragging = true;
    }

    public override void OnEndDrag(PointerEvent e)
    {
        base.OnEndDrag(e);
        _Dragging = false;
    }
}
