using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>The sign of the program on windows, in the task bar and in folders: the die of the game under its evening sky.</summary>
public sealed record ProgramIcon(float Size) : KitPiece(Size, Size)
{
    public override float Reach => 0;

    public static SKImage Draw(int size) => PictureFile.Draw(size, size, SKColorType.Rgba8888, new ProgramIcon(size).Draw);

    /// <summary>Other systems take the icon from the program's file.</summary>
    public static void ShowOn(GameWindow window)
    {
        if (!OperatingSystem.IsLinux()) return;
        using var picture = Draw(128);
        window.SetIcon(picture);
    }

    public override void Draw(SKCanvas canvas)
    {
        var radius = Size * .24f;
        canvas.FillRound(Area, radius, Palette.Ink);
        var face = Area.Grow(-Size * .045f);
        using (canvas.Within(face, radius * .82f))
        {
            using (var sky = Paints.VerticalSteps(face, [new(0xFF4A3FC0), new(0xFF7F6BEA), new(0xFFF2A9DA)])) canvas.DrawRect(face, sky);
            using (var ray = Paints.Fill(Palette.White.Opacity(.14f))) canvas.Rays(new(face.MidX, face.MidY), 10, Size, .3f, ray);
            canvas.Glow(face.MidX, face.MidY, Size * .5f, Palette.Gold, .9f);
        }
        canvas.DrawDie(Area.MidX, Area.MidY, Size * .5f, new(-32, 36, -8));
    }
}
