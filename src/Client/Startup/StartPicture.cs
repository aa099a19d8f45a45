using SkiaSharp;

namespace ZarnGame;

/// <summary>What the player sees while the game gets ready: the sky, the name and the things it is played with.</summary>
public static class StartPicture
{
    public static void Draw(SKCanvas canvas)
    {
        // A screen wider or higher than 16:9 shows more sky around the picture.
        Backdrop.Dusk.Draw(canvas, new SKRect(-600, 0, 2520, 1080));

        canvas.DrawToy("joker", 640, 380, 250, degrees: -14, shadow: 12);
        canvas.DrawToy("crossed-swords", 1280, 380, 250, degrees: 12, shadow: 12);
        canvas.DrawToy("game-die", 960, 330, 330, degrees: -6, shadow: 14);
        canvas.DrawLineCentered("Tolvane Fight", 960, 620, TextStyles.Display with { Size = 190 });
        canvas.Sparkle(1640, 520, 34, Palette.White);
        canvas.Sparkle(300, 660, 24, Palette.White);
    }
}
