using SkiaSharp;

namespace Engine;

/// <summary>A picture that materials, sprites and raw images show.</summary>
public class Texture : EngineObject
{
    private readonly SKImage? image;

    /// <summary>Takes ownership of the image.</summary>
    public Texture(SKImage image, string name = "")
    {
        this.image = image;
        Name = name;
    }

    private protected Texture(string name) => Name = name;

    public string Name { get; set; }

    public virtual int Width => image!.Width;

    public virtual int Height => image!.Height;

    /// <summary>The pixels as they are now.</summary>
    public virtual SKImage Image => image!;

    /// <summary>The whole picture or a smaller copy, whichever is at hand.</summary>
    internal virtual SKImage AnyImage => Image;

    /// <summary>The part outside of which it is transparent for sure.</summary>
    internal virtual SKRect Content => new(0, 0, Width, Height);

    internal long Stamp { get; private protected set; } = ChangeStamp.Next();

    /// <summary>Reads a PNG, JPEG or WebP file; logs an error and returns <c>null</c> if it can't be read.</summary>
    public static Texture? Load(string file)
    {
        using var data = File.Exists(file) ? SKData.Create(file) : null;
        var image = data is null ? null : SKImage.FromEncodedData(data);
        // Decoded now: the first frame that shows it should not wait for it.
        if (image?.ToRasterImage(ensurePixelData: true) is { } pixels) return new Texture(pixels, Path.GetFileNameWithoutExtension(file));
        Log.Error($"Cannot read the picture {file}");
        return null;
    }

    /// <summary>The picture to use for a drawing: a smaller copy if no more can be seen.</summary>
    /// <param name="plane">From where it is drawn to pixels.</param>
    /// <param name="from">The part to be drawn; is changed to the same part of the copy.</param>
    public SKImage ImageFor(in SKMatrix plane, ref SKRect from, SKRect to)
    {
        var image = ImageAt(ScaleOf(plane, from, to));
        if (image.Width == Width && image.Height == Height) return image;
        var (x, y) = ((float)image.Width / Width, (float)image.Height / Height);
        from = new SKRect(from.Left * x, from.Top * y, from.Right * x, from.Bottom * y);
        return image;
    }

    /// <summary>How opaque it is at a pixel, from 0 to 255. Pictures on the graphics card count as opaque.</summary>
    public byte OpacityAt(float x, float y)
    {
        var image = AnyImage;
        using var pixels = image.PeekPixels();
        return pixels is null ? byte.MaxValue : pixels.GetPixelColor((int)(x * image.Width / Width), (int)(y * image.Height / Height)).Alpha;
    }

    /// <summary>A still copy in memory, wherever this one's pixels are.</summary>
    public Texture Copy() => new(CopyImage(), Name);

    /// <summary>The picture as the bytes of a PNG file.</summary>
    public byte[] ToPng()
    {
        using var copy = CopyImage();
        using var data = copy.Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }

    /// <summary>Has a worker read what that drawing needs, unless it is in memory.</summary>
    internal virtual void ReadAhead(in SKMatrix plane, SKRect from, SKRect to) { }

    /// <summary>Pixels on the screen for one of the picture.</summary>
    internal static float ScaleOf(in SKMatrix plane, SKRect from, SKRect to)
    {
        var corner = plane.MapPoint(to.Left, to.Bottom);
        var (right, up) = (plane.MapPoint(to.Right, to.Bottom), plane.MapPoint(to.Left, to.Top));
        return Math.Max(SKPoint.Distance(corner, right) / from.Width, SKPoint.Distance(corner, up) / from.Height);
    }

    /// <param name="scale">Pixels on the screen for one of the picture.</param>
    private protected virtual SKImage ImageAt(float scale) => Image;

    private SKImage CopyImage()
    {
        using var pixels = new SKBitmap(new SKImageInfo(Width, Height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        Image.ReadPixels(pixels.Info, pixels.GetPixels(), pixels.RowBytes, 0, 0);
        pixels.SetImmutable();
        return SKImage.FromBitmap(pixels);
    }

    private protected override void OnDestroying() => image?.Dispose();
}
