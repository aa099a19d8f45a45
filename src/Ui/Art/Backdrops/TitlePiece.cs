using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>The game's name under the evening sky, with the things it is played with.</summary>
public sealed record TitlePiece(float Width, float Height) : KitPiece(Width, Height)
{
    public override float Reach => 0;

    public override float Detail => 1;

    public override void Draw(SKCanvas canvas)
    {
        Backdrop.Dusk.Draw(canvas, Area);
        using var placed = canvas.Placed(Area.MidX, Area.MidY, Height / 1080);
        DrawLogo(canvas);
    }

    /// <summary>The name and the toys, around the origin.</summary>
    public static void DrawLogo(SKCanvas canvas)
    {
        canvas.DrawToy("joker", -320, -160, 250, degrees: -14, shadow: 12);
        canvas.DrawToy("crossed-swords", 320, -160, 250, degrees: 12, shadow: 12);
        canvas.DrawToy("game-die", 0, -210, 330, degrees: -6, shadow: 14);
        canvas.DrawLineCentered("Tolvane Fight", 0, 80, TextStyles.Display with { Size = 190 });
        canvas.Sparkle(680, -20, 34, Palette.White);
        canvas.Sparkle(-660, 120, 24, Palette.White);
    }
}
