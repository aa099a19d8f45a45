using System.Collections;
using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>Saves a rectangle of the screen as a picture in the data folder, and shares a text that names the file.</summary>
public class ScreenShotAndShare : Component
{
    public const string FileName = "sc.png";

    private const float MessageSeconds = 3;

    [Part] public RectTransform targetRectTransform = null!;

    // Pixels left out at the left and lower edge, and at the right and upper one.
    public float adjust_startX = 1;
    public float adjust_startY = 1;
    public float adjust_endX;
    public float adjust_endY;

    public void Onclick_Share() => StartRoutine(Sharing());

    private IEnumerator Sharing()
    {
        yield return Wait.EndOfFrame;
        var world = Object.World;
        var screen = world.System<DrawingSystem>().Capture(world.Screen.Width, world.Screen.Height);
        using var part = screen.Image.Subset(SKRectI.Intersect(TargetPixels(), new(0, 0, screen.Width, screen.Height)));
        using var png = part?.Encode(SKEncodedImageFormat.Png, 100);
        Destroy(screen);
        if (png is null) yield break;

        var file = Path.Combine(world.Device.DataFolder, FileName);
        File.WriteAllBytes(file, png.ToArray());
        AutoDisconnectWhenPause.Instance.SetDontDisconnect();
        world.Device.Share($"{Localizer.GetLocalization("UISingleBattle", "Desc")}\n{file}");
        Screens.ShowLifeTimeMessage(Localizer.GetLocalization("SingleBattleShareRanking", "Saved"), MessageSeconds);
    }

    /// <summary>Counted from the upper left corner of the screen.</summary>
    private SKRectI TargetPixels()
    {
        var (canvas, screen) = (Screens.myCanvas.Rect, Object.World.Screen);
        var scale = screen.Width / canvas.Width;
        var size = targetRectTransform.Size;
        var pivot = canvas.InverseTransformPoint(targetRectTransform.Position);
        var left = scale * (pivot.X - (targetRectTransform.Pivot.X * size.X) + (canvas.Width / 2));
        var bottom = screen.Height - (scale * (pivot.Y - (targetRectTransform.Pivot.Y * size.Y) + (canvas.Height / 2)));
        var (right, top) = (left + (scale * size.X), bottom - (scale * size.Y));
        return SKRectI.Truncate(new(left + adjust_startX, top + adjust_endY, right - adjust_endX, bottom - adjust_startY));
    }
}
