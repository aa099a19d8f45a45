using System.Numerics;
using Engine;
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>A text bent around a circle whose lowest point is the text's pivot.</summary>
public class CurveTextVer2 : Text
{
    /// <summary>From the circle's middle to the letters.</summary>
    public float diameter = 100;

    /// <summary>A text of this width goes once around.</summary>
    public float maxWidth = 500;

    /// <summary>The smallest gap between repetitions, in blanks.</summary>
    public float minnimalSpace = 5;

    /// <summary>Repeats the text as often as the circle has room, with equal gaps.</summary>
    public void FillTheCircle()
    {
        if (Content == "") return;
        var width = PreferredWidth;
        var blank = TextLayout.Get(SpaceExtension.no_breaking_space.ToString(), Style).PreferredWidth;
        var times = Math.Max(1, (int)(maxWidth / (width + (minnimalSpace * blank))));
        var gap = Math.Max(1, (int)MathF.Round(((maxWidth / times) - width) / blank));
        Content = string.Concat(Enumerable.Repeat(Content + new string(SpaceExtension.no_breaking_space, gap), times));
    }

    protected override void OnCreated()
    {
        Wraps = false;
        Letters = Place;
    }

    /// <summary>The point of the circle for a letter so far right of the pivot, y up, and how far it is turned there.</summary>
    public (Vector2 Place, float Angle) OnCircle(float x)
    {
        var angle = x / (maxWidth * 0.5f) * MathF.PI;
        var (sine, cosine) = MathF.SinCos(angle - (MathF.PI / 2));
        return (new Vector2(diameter * cosine, diameter + (diameter * sine)), angle);
    }

    private SKMatrix Place(TextLetter letter)
    {
        var line = Layout.Lines[letter.Line];
        var pivot = new Vector2(Rect.Pivot.X, 1 - Rect.Pivot.Y) * Rect.Size;
        var middle = new Vector2(letter.X + (letter.Width / 2), line.Top + (line.Height / 2));
        var (place, angle) = OnCircle(middle.X - pivot.X);
        return SKMatrix.CreateTranslation(pivot.X + place.X, pivot.Y - place.Y)
            .PreConcat(SKMatrix.CreateRotation(-angle))
            .PreConcat(SKMatrix.CreateTranslation(-middle.X, -middle.Y));
    }
}
