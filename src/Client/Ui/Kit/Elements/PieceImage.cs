using Engine;
using SkiaSharp;

namespace ZarnGame;

/// <summary>Shows a piece of the kit in its rectangle. The piece's outline and shadow lie outside of it.</summary>
public class PieceImage : Graphic
{
    private string piece = "";
    private PressState state;
    [NotCopied] private KitPicture? picture;
    [NotCopied] private SKSize drawnFor;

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

    protected override SKRect DrawnArea => Picture is { } picture ? Area.Grow(picture.Reach) : Area;

    protected override void Draw(Brush brush) => Picture?.Draw(brush.Canvas, Area, brush.Paint);

    private KitPicture? Picture
    {
        get
        {
            var size = Area.Size;
            if (piece == "" || size.Width < 1 || size.Height < 1) return null;
            if (picture != null && size == drawnFor) return picture;
            drawnFor = size;
            return picture = KitPictures.Get(PieceMakers.Parse(piece)(size.Width, size.Height, state), $"{piece} {state}");
        }
    }

    private void Change<T>(ref T field, T value)
    {
        picture = null;
        Set(ref field, value);
    }
}
