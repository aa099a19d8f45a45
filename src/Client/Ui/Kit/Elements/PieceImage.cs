using Engine;
using SkiaSharp;

namespace ZarnGame;

/// <summary>Shows a piece of the kit in its rectangle. The piece's outline and shadow lie outside of it.</summary>
public class PieceImage : Graphic
{
    private string _piece = "";
    private PressState _state;
    [NotCopied] private KitPicture? _picture;
    [NotCopied] private SKSize _drawnFor;

    /// <summary>The piece and its values, such as <c>button color=gold</c>; see <see cref="PieceMakers"/>.</summary>
    public string Piece
    {
        get => _piece;
        set
        {
            PieceMakers.Parse(value);
            Change(ref _piece, value);
        }
    }

    public PressState State
    {
        get => _state;
        set => Change(ref _state, value);
    }

    protected override SKRect DrawnArea => Picture is { } picture ? Area.Grow(picture.Reach) : Area;

    protected override void Draw(Brush brush) => Picture?.Draw(brush.Canvas, Area, brush.Paint);

    private KitPicture? Picture
    {
        get
        {
            var size = Area.Size;
            if (_piece == "" || size.Width < 1 || size.Height < 1) return null;
            if (_picture != null && size == _drawnFor) return _picture;
            _drawnFor = size;
            return _picture = KitPictures.Get(PieceMakers.Parse(_piece)(size.Width, size.Height, _state));
        }
    }

    private void Change<T>(ref T field, T value)
    {
        _picture = null;
        Set(ref field, value);
    }
}
