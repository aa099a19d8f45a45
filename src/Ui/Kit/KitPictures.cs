using System.Collections.Concurrent;
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>
/// Pictures of kit pieces, each drawn once. Wide pieces are drawn narrow and stretched at their seam, so that all
/// buttons of one height and colour share a picture; paper is drawn low, too, so that all popups share one.
/// </summary>
public static class KitPictures
{
    private const int MostKept = 500;

    /// <summary>Enough for every step from one colour to the other.</summary>
    private const float HeightBetweenRims = 100;

    /// <summary>An opening popup overshoots its size a little, which isn't worth another picture.</summary>
    private const float MostEnlarged = 1.06f;

    private static readonly ConcurrentDictionary<(KitPiece, float Detail), KitPicture> Made = new();
    private static readonly Lazy<KitPictureCache> OnDisk = new();

    /// <summary>How many pixels the picture needs for each unit of the interface.</summary>
    /// <param name="scale">Pixels on the screen for one unit.</param>
    public static float DetailFor(KitPiece piece, float scale) => scale > MostEnlarged ? piece.Detail : Math.Min(1, piece.Detail);

    /// <summary>The picture of a piece, for the main thread.</summary>
    /// <param name="description">The text that the piece was made from; with one, the picture may be kept on disk.</param>
    public static KitPicture Get(KitPiece piece, float detail, string? description = null)
    {
        var narrow = piece.Seam is { } seam && piece.Width > 2 * seam + 1 ? piece with { Width = MathF.Ceiling(2 * seam) + 1 } : piece;
        if (narrow is { Seam: not null, Rim: { } rim } && narrow.Height > LowHeight(rim)) narrow = narrow with { Height = LowHeight(rim) };
        if (Made.TryGetValue((narrow, detail), out var known)) return known;
        if (Made.Count >= MostKept) Made.Clear();
        return Made[(narrow, detail)] = Make(narrow, detail, description);
    }

    private static float LowHeight(float rim) => MathF.Ceiling(2 * rim) + HeightBetweenRims;

    private static KitPicture Make(KitPiece piece, float detail, string? description)
    {
        GameFonts.Use();
        var reach = piece.Reach;
        var image = description is null ? Draw() : OnDisk.Value.ReadOrDraw(piece, $"{description} {detail}", Draw);
        return new(image, reach, detail, piece.Seam is null ? null : (int)((piece.Width / 2 + reach) * detail), Rows());

        SKImage Draw() => PictureFile.Draw(Pixels(piece.Width), Pixels(piece.Height), canvas =>
        {
            canvas.Scale(detail);
            canvas.DrawPiece(piece, reach, reach);
        });

        int[] Rows() => piece.Rim is { } rim && piece.Height == LowHeight(rim)
            ? [(int)((rim + reach) * detail), (int)((piece.Height - rim + reach) * detail)]
            : [];

        int Pixels(float length) => (int)MathF.Ceiling((length + 2 * reach) * detail);
    }
}
