using SkiaSharp;

namespace ZarnGame;

/// <summary>What the player sees while the game gets ready: the sky, the name and the things it is played with.</summary>
public static class StartPicture
{
    private static readonly (float X, float Y, float Scale, float Opacity)[] Clouds =
        [(420, 330, 1, .45f), (1530, 300, 1.1f, .45f), (170, 640, 1.7f, .7f), (1760, 640, 1.8f, .7f), (500, 860, 2, .75f), (1420, 880, 2.1f, .75f)];

    public static void Draw(SKCanvas canvas)
    {
        // A screen wider or higher than 16:9 shows more sky around the picture.
        Sky.Draw(canvas, new SKRect(-600, 0, 2520, 1080));
        Sky.DrawLight(canvas, new(960, 460));
        foreach (var (x, y, scale, opacity) in Clouds) Sky.DrawCloud(canvas, x, y, scale, opacity);

        canvas.DrawToy("joker", 640, 380, 250, degrees: -14, shadow: 12);
        canvas.DrawToy("crossed-swords", 1280, 380, 250, degrees: 12, shadow: 12);
        canvas.DrawToy("game-die", 960, 330, 330, degrees: -6, shadow: 14);
        canvas.DrawLineCentered("Tolvane Fight", 960, 620, TextStyles.Display with { Size = 190 });
        canvas.Sparkle(1640, 520, 34, Palette.White);
        canvas.Sparkle(300, 660, 24, Palette.White);
    }
}
