using Engine;
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>What stands on a button: a word, an icon before it, a small line below it.</summary>
public sealed record ButtonCaption(string Text)
{
    /// <summary>A colour icon is a toy, a one-colour sign lies flat.</summary>
    public ArtIcon? Icon { get; init; }
    /// <summary>A small arrow at the right tells that a list opens.</summary>
    public bool OpensList { get; init; }
    public string Below { get; init; } = "";
    /// <summary>0 takes the size that fits the button's height.</summary>
    public float Size { get; init; }

    /// <summary>The letters of a button's caption; light buttons carry dark ones.</summary>
    public static TextStyle StyleFor(ButtonPiece button, float size = 0)
    {
        var style = button.Color.IsLight && button.State != PressState.Off
            ? TextStyles.Heading
            : TextStyles.Button with { OutlineColor = button.State == PressState.Off ? new(0xFF6C6392) : Palette.Ink };
        return style with { Size = size > 0 ? size : button.Height * .42f, ShadowColor = style.OutlineColor };
    }

    /// <summary>A second line has no outline and a colour between the button's lip and ink.</summary>
    public static TextStyle StyleBelow(ButtonPiece button, float size = 0) =>
        TextStyles.Label with { Size = StyleFor(button, size).Size * .62f, Color = button.Shown.Lip.Mix(Palette.Ink, .45f) };

    /// <summary>Draws the caption of a button whose rectangle begins at (0, 0).</summary>
    public void Draw(SKCanvas canvas, ButtonPiece button)
    {
        var style = StyleFor(button, Size);
        var face = button.Face;
        var icon = Icon is null ? 0 : button.Height * .62f;
        var gap = Icon is null || Text == "" ? 0 : button.Height * .1f;
        var arrow = OpensList ? button.Height * .6f : 0;
        var room = button.Width - 28 - icon - gap - arrow;
        var width = Math.Min(TextDrawing.WidthOf(Text, style), room);
        var left = face.MidX - (icon + gap + width + arrow) / 2;

        if (OpensList) DrawArrow(canvas, button.Width - button.Height * .58f, face.MidY, button.Height * .19f);
        if (Icon is { Color: { } color } sign) IconLibrary.DrawSign(canvas, sign.Name, left + icon / 2, face.MidY, icon * .9f, color);
        else if (Icon is { } picture)
        {
            canvas.DrawToy(
                picture, left + icon / 2, face.MidY, icon * 1.06f, new(.045f, Palette.Ink), shadow: 2,
                filter: button.State == PressState.Off ? ArtFilters.Locked : null);
        }
        var rise = Below == "" ? 0 : style.Size * .34f;
        canvas.DrawLineCentered(Text, left + icon + gap + width / 2, face.MidY - rise, style, room);
        if (Below != "")
        {
            canvas.DrawLine(
                Below, left + icon + gap + width / 2, face.MidY - rise + style.Size * 1.14f, StyleBelow(button, Size), TextAnchor.Middle, room);
        }
    }

    private static void DrawArrow(SKCanvas canvas, float x, float y, float half)
    {
        using var arrow = CanvasShapes.Polygon(new(x - half, y - half * .5f), new(x + half, y - half * .5f), new(x, y + half * .65f));
        canvas.OutlinePath(arrow, Palette.White, half * .3f);
        canvas.FillPath(arrow, Palette.White);
    }
}
