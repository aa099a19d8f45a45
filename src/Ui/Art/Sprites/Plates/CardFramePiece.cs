using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>A card's frame with an empty window, to be laid over or under a card's art.</summary>
public sealed record CardFramePiece(CardFrame Frame, bool Locked) : KitPiece(CardPiece.CardWidth + 2 * Margin, CardPiece.CardHeight + 2 * Margin)
{
    /// <summary>Room for the card's outline.</summary>
    private const float Margin = 8;

    public override float Reach => 0;

    public override void Draw(SKCanvas canvas)
    {
        using var grey = new SKPaint { ColorFilter = Locked ? ArtFilters.Locked : null };
        canvas.SaveLayer(grey);
        canvas.Translate(Margin, Margin);
        CardPiece.DrawFrame(canvas, Frame);
        canvas.Restore();
    }
}
