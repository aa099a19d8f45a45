using System.Numerics;
using Engine;
using SkiaSharp;

/// <summary>A world with a screen in memory, for tests that look at what was drawn.</summary>
public abstract class PictureFixture : WorldFixture
{
    private SKSurface? surface;

    protected PictureFixture()
    {
        FontLibrary.Current = TestFonts.Load();
        SetScreen(320, 180);
    }

    /// <summary>How many frames drew a new picture.</summary>
    protected int Drawn { get; private set; }

    /// <summary>Frames draw only what has changed, as in a window without graphics card.</summary>
    protected bool KeepsPicture { get; set; }

    protected void SetScreen(int width, int height)
    {
        World.Screen.Set(width, height);
        surface = SKSurface.Create(new SKImageInfo(width, height));
        Offer(lost: true);
    }

    protected void Draw(int frames = 1)
    {
        for (var i = 0; i < frames; i++)
        {
            Offer(lost: false);
            World.Step(1 / 60.0);
            if (World.Picture.IsDrawn) Drawn++;
        }
    }

    protected SKColor Pixel(int x, int y)
    {
        using var pixels = surface!.PeekPixels();
        return pixels.GetPixelColor(x, y);
    }

    protected byte[] Pixels()
    {
        using var pixels = surface!.PeekPixels();
        return pixels.GetPixelSpan().ToArray();
    }

    protected static int LargestDifference(byte[] a, byte[] b)
    {
        var largest = 0;
        for (var i = 0; i < a.Length; i++) largest = Math.Max(largest, Math.Abs(a[i] - b[i]));
        return largest;
    }

    /// <summary>For a look at the picture while a test is written.</summary>
    protected void Save(string file)
    {
        using var image = surface!.Snapshot();
        using var data = image.Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(file, data.ToArray());
    }

    /// <summary>A camera that sees 16 by 9 units about the origin from z = -10.</summary>
    protected static Camera MakeCamera(string name = "Camera", float depth = 0)
    {
        var thing = new SceneObject(name);
        thing.Transform.Position = new Vector3(0, 0, -10);
        var camera = thing.AddComponent<Camera>();
        camera.OrthographicSize = 4.5f;
        camera.Depth = depth;
        return camera;
    }

    protected static Canvas MakeCanvas(string name = "Canvas")
    {
        var thing = new SceneObject(name, rect: true);
        return thing.AddComponent<Canvas>();
    }

    protected static T MakeGraphic<T>(Transform parent, float x, float y, float width, float height, SKColor? color = null) where T : Graphic, new()
    {
        var thing = new SceneObject(typeof(T).Name, parent, rect: true);
        thing.Rect.AnchoredPosition = new Vector2(x, y);
        thing.Rect.Size = new Vector2(width, height);
        var graphic = thing.AddComponent<T>();
        if (color is { } own) graphic.Color = own;
        return graphic;
    }

    /// <summary>A texture of one colour, or of several columns.</summary>
    protected static Texture MakeTexture(int width, int height, params SKColor[] columns)
    {
        using var bitmap = new SKBitmap(width, height);
        for (var x = 0; x < width; x++)
        {
            for (var y = 0; y < height; y++) bitmap.SetPixel(x, y, columns[x * columns.Length / width]);
        }
        return new Texture(SKImage.FromBitmap(bitmap));
    }

    private void Offer(bool lost) => World.Picture.Offer(surface!.Canvas, lost, KeepsPicture);
}
