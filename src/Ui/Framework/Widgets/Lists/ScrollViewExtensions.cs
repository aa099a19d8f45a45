using Engine;

namespace ZarnGame.Ui;

public static class ScrollViewExtensions
{
    /// <summary>Brings a row of a laid-out list into the middle of the view, as far as the list's ends allow. Without a row it goes to the top.</summary>
    public static void CentreOn(this ScrollView scroll, Component? row)
    {
        float view = scroll.Object.Rect.Height, hidden = scroll.Content!.Height - view;
        bool hasTarget = hidden > 0 && row != null && row.Object.Active;
        scroll.VerticalPosition = hasTarget ? 1 - Math.Clamp((-row!.Transform.LocalPosition.Y - view / 2) / hidden, 0, 1) : 1;
    }
}
