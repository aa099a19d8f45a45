using SkiaSharp;

namespace Engine;

/// <summary>
/// Puts sprites onto one common texture. Graphics cards draw many pictures of one texture as fast as one, but
/// slow down with each change of texture.
/// </summary>
public static class SpriteSheet
{
    /// <summary>Edge padding in pixels, because mipmaps mix neighbouring pixels.</summary>
    private const int Margin = 4;

    private const int Gap = 2 * Margin;

    /// <summary>The same sprites, in the same order, as parts of a new texture.</summary>
    public static Sprite[] Pack(IReadOnlyList<Sprite> sprites, string name = "")
    {
        if (sprites.Count == 0) return [];
        var places = Arrange([.. sprites.Select(SizeOf)], out var size);
        return Cut(sprites, places, Draw(sprites, places, size.Width, size.Height, name));
    }

    /// <summary>Finds places for pictures on a common one.</summary>
    /// <param name="sheet">The size of the common picture.</param>
    public static SKPointI[] Arrange(IReadOnlyList<SKSizeI> sizes, out SKSizeI sheet)
    {
        var width = ChooseWidth(sizes);
        var places = new SKPointI[sizes.Count];
        var (x, y, rowHeight) = (Gap, Gap, 0);

        // Row by row, high ones first, so that little room is lost above the lower ones.
        foreach (var index in Enumerable.Range(0, sizes.Count).OrderByDescending(index => sizes[index].Height))
        {
            var size = sizes[index];
            if (x + size.Width + Gap > width)
            {
                x = Gap;
                y = y + rowHeight + Gap;
                rowHeight = 0;
            }
            places[index] = new SKPointI(x, y);
            x += size.Width + Gap;
            rowHeight = Math.Max(rowHeight, size.Height);
        }
        sheet = new SKSizeI(width, y + rowHeight + Gap);
        return places;
    }

    private static Texture Draw(IReadOnlyList<Sprite> sprites, SKPointI[] places, int width, int height, string name)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        for (var i = 0; i < places.Length; i++)
        {
            var size = SizeOf(sprites[i]);
            using var picture = sprites[i].Texture.Image.Subset(SKRectI.Create((int)sprites[i].Area.Left, (int)sprites[i].Area.Top, size.Width, size.Height));
            using var drawnOut = picture.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, SKMatrix.CreateTranslation(places[i].X, places[i].Y));
            using var paint = new SKPaint { Shader = drawnOut };
            surface.Canvas.DrawRect(places[i].X - Margin, places[i].Y - Margin, size.Width + Gap, size.Height + Gap, paint);
        }
        return new Texture(surface.Snapshot(), name);
    }

    private static Sprite[] Cut(IReadOnlyList<Sprite> sprites, SKPointI[] places, Texture sheet)
    {
        var cut = new Sprite[places.Length];
        for (var i = 0; i < cut.Length; i++)
        {
            var (sprite, size) = (sprites[i], SizeOf(sprites[i]));
            cut[i] = new Sprite(sheet, SKRect.Create(places[i].X, places[i].Y, size.Width, size.Height), sprite.Name)
            {
                Border = sprite.Border,
                Pivot = sprite.Pivot,
                PixelsPerUnit = sprite.PixelsPerUnit,
            };
        }
        return cut;
    }

    /// <summary>About square, and never narrower than the widest.</summary>
    private static int ChooseWidth(IReadOnlyList<SKSizeI> sizes)
    {
        var (area, widest) = (0f, 0);
        foreach (var size in sizes)
        {
            area += (size.Width + Gap) * (size.Height + Gap);
            widest = Math.Max(widest, size.Width);
        }
        return Math.Max((int)MathF.Ceiling(MathF.Sqrt(area * 1.1f)), widest + (2 * Gap));
    }

    private static SKSizeI SizeOf(Sprite sprite) => new((int)MathF.Ceiling(sprite.Area.Width), (int)MathF.Ceiling(sprite.Area.Height));
}
