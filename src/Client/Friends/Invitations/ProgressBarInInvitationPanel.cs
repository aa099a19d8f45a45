using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>The bar of a reward track. Its fill is cut off from the right.</summary>
[NeedsRect]
public class ProgressBarInInvitationPanel : Component
{
    /// <summary>The fill is hidden while at least this share of the bar is empty.</summary>
    public float ratioNotShowWhenExceedThis = 1;

    [Part] private RectTransform fill = null!;

    public void UpdateBar(float value, float full, float baseValue)
    {
        var empty = EmptyShare(value, full, baseValue);
        Show(empty >= ratioNotShowWhenExceedThis ? 1 : empty);
    }

    public void UpdateBar(int value, int full, int baseValue) => Show(EmptyShare(value, full, baseValue));

    private static float EmptyShare(float value, float full, float baseValue) =>
        full == baseValue ? 0 : Math.Clamp(1 - (value - baseValue) / (full - baseValue), 0, 1);

    private void Show(float emptyShare) => fill.OffsetMax = new Vector2(-emptyShare * Object.Rect.Width, fill.OffsetMax.Y);
}
