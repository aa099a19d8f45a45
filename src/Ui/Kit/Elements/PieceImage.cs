using Engine;
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>Shows a piece of the kit in its rectangle. The piece's outline and shadow lie outside of it.</summary>
public class PieceImage : Graphic
{
    private string piece = "";
    private PressState state;
    [NotCopied] private KitPicture? picture;
    [NotCopied] private KitPiece? made;
    [NotCopied] private SKSize madeFor;

    /// <summary>The piece and its values, such as <c>button color=gold</c>; see <see cref="PieceMakers"/>.</summary>
    public string Piece
    {
        get => piece;
        set
        {
            PieceMakers.Parse(value);
            Change(ref piece, value);
        }
    }

    public PressState State
    {
        get => state;
        set => Change(ref state, value);
    }

    /// <summary>The piece has a look of its own for what can't be used.</summary>
    public bool HasOffLook => piece != "" && PieceMakers.Parse(piece) is var make && make(100, 100, PressState.Off) != make(100, 100, PressState.Idle);

    protected override SKRect DrawnArea => Made is { } made ? Area.Grow(made.Reach) : Area;

    protected override void Draw(Brush brush)
    {
        if (Made is not { } made) return;
        var detail = KitPictures.DetailFor(made, brush.Canvas.PixelsPerUnit());
        if (picture?.Scale != detail) picture = KitPictures.Get(made, detail, $"{piece} {state}");
        picture.Draw(brush.Canvas, Area, brush.Paint);
    }

    private KitPiece? Made
    {
        get
        {
            var size = Area.Size;
            if (piece == "" || size.Width < 1 || size.Height < 1) return null;
            if (made != null && size == madeFor) return made;
            madeFor = size;
            picture = null;
            return made = PieceMakers.Parse(piece)(size.Width, size.Height, state);
        }
    }

    private void Change<T>(ref T field, T value)
    {
        made = null;
        Set(ref field, value);
    }
}
