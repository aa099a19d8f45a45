using System.Numerics;
using Engine;

namespace ZarnGame.Ui;

public static class UnderLineTextCreator
{
    private const float underLineHeight = 2;

    /// <summary>In sizes, from the base line.</summary>
    private const float BelowLetters = 0.1f;

    /// <summary>Draws a line under a text of one line, as wide as its letters.</summary>
    public static void CreateUnderLine(Text? text)
    {
        if (text == null) return;
        var line = new SceneObject("UnderLine", text.Transform, rect: true).AddComponent<Image>();
        line.Color = text.Color;
        line.TakesHits = false;
        var letters = text.Layout.Lines[^1];
        var rect = line.Rect;
        rect.AnchorMin = rect.AnchorMax = rect.Pivot = new Vector2(0, 1);
        rect.AnchoredPosition = new Vector2(letters.X, -letters.BaseLine - (text.FontSize * BelowLetters));
        rect.Size = new Vector2(CalculateTextWidth(text), underLineHeight);
    }

    public static int CalculateTextWidth(Text text) => (int)text.PreferredWidth;
}
