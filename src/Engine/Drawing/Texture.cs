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

    /// <summary>A still copy in memory, wherever this one's pixels are.</summary>
    public Texture Copy() => new(CopyImage(), Name);

    /// <summary>The picture as the bytes of a PNG file.</summary>
    public byte[] ToPng()
    {
        using var copy = CopyImage();
        using var data = copy.Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }

    private SKImage CopyImage()
    {
        using var pixels = new SKBitmap(new SKImageInfo(Width, Height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        Image.ReadPixels(pixels.Info, pixels.GetPixels(), pixels.RowBytes, 0, 0);
        pixels.SetImmutable();
        return SKImage.FromBitmap(pixels);
    }

    private protected override void OnDestroying() => image?.Dispose();
}
