using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Shows a text, in the interface or on the stage. It is laid out again only after a change, and can be measured
/// before it is drawn.
/// </summary>
public class Text : Graphic, ISorted
{
    private static readonly TextStyle DefaultStyle = new();

    private string content = "";
    private TextStyle style = DefaultStyle;
    private SKColor? ownColor;
    private Alignment alignment = Alignment.UpperLeft;
    private bool wraps = true;
    private bool cuts;
    private bool obeysTags = true;
    private float smallestSize;
    private float narrowest = 1;
    private LetterPlacer? letters;
    private string sortingLayer = "";
    [NotCopied] private TextLayout? layout;
    [NotCopied] private TextStyle? outlined;
    [NotCopied] private long outlinedFor;

    /// <summary>Raised when content, style or layout options have changed.</summary>
    public event Action? Outdated;

    /// <summary>The text, with tags for colour, size, weight and links.</summary>
    public string Content
    {
        get => content;
        set => Change(ref content, value ?? "");
    }

    public TextStyle Style
    {
        get => style;
        set => Change(ref style, value);
    }

    /// <summary>The colour of the letters in place of the style's. Tagged parts keep theirs.</summary>
    public override SKColor Color
    {
        get => ownColor ?? style.Color;
        set => Set(ref ownColor, value);
    }

    public string Font
    {
        get => style.Font;
        set => Style = style with { Font = value };
    }

    public float FontSize
    {
        get => style.Size;
        set => Style = style with { Size = value };
    }

    public Alignment Alignment
    {
        get => alignment;
        set => Change(ref alignment, value);
    }

    /// <summary>Breaks lines at the rectangle's width.</summary>
    public bool Wraps
    {
        get => wraps;
        set => Change(ref wraps, value);
    }

    /// <summary>Leaves out lines for which the rectangle is too low.</summary>
    public bool Cuts
    {
        get => cuts;
        set => Change(ref cuts, value);
    }

    public bool ObeysTags
    {
        get => obeysTags;
        set => Change(ref obeysTags, value);
    }

    /// <summary>When set, a text that does not fit its rectangle shrinks, from the style's size down to this.</summary>
    public float SmallestSize
    {
        get => smallestSize;
        set => Change(ref smallestSize, value);
    }

    /// <summary>A single line that is too wide first narrows its letters, down to this share of their width, and only then shrinks.</summary>
    public float Narrowest
    {
        get => narrowest;
        set => Change(ref narrowest, value);
    }

    /// <summary>Transforms each letter separately; call <see cref="Visual.Redraw"/> when its results change.</summary>
    public LetterPlacer? Letters
    {
        get => letters;
        set
        {
            letters = value;
            Redraw();
        }
    }

    /// <summary>For a text on the stage, outside of any canvas.</summary>
    public string SortingLayer
    {
        get => sortingLayer;
        set
        {
            sortingLayer = value;
            LayerNumber = LayerNames.Sorting.NumberOf(value);
        }
    }

    public int LayerNumber { get; private set; } = int.MinValue;

    public int Order { get; set; }

    /// <summary>The text as it stands in its rectangle now.</summary>
    public TextLayout Layout
    {
        get
        {
            var box = BoxFor(Transform is RectTransform rect ? rect.Size : new Vector2(float.PositiveInfinity));
            var full = FullStyle;
            if (layout is null || layout.Box != box || !ReferenceEquals(layout.Style, full) || !ReferenceEquals(layout.Source, content))
            {
                layout = TextLayout.Get(content, full, box);
            }
            return layout;
        }
    }

    /// <summary>On as many lines as the text itself has, blanks at both ends counted.</summary>
    public float PreferredWidth => TextLayout.Get(content, FullStyle, new TextBox { Tags = obeysTags }).PreferredWidth;

    /// <summary>At the present width.</summary>
    public float PreferredHeight => TextLayout.Get(content, FullStyle, BoxFor(
        new Vector2(Transform is RectTransform rect ? rect.Width : float.PositiveInfinity, float.PositiveInfinity)) with { SmallestSize = 0 }).PreferredHeight;

    public override Vector2 PreferredSize => new(PreferredWidth, PreferredHeight);

    public override SizeWish Wish(Axis axis) => new(0, axis == Axis.Horizontal ? PreferredWidth : PreferredHeight);

    protected internal override BrushUse BrushUse => BrushUse.Alpha;

    private protected override SKColor BrushTint => SKColors.White;

    protected internal override SKRect DrawnArea
    {
        get
        {
            var drawn = Layout.DrawnArea;
            if (letters is not null) drawn.Inflate(drawn.Width, drawn.Width);
            drawn.Offset(Offset);
            return drawn;
        }
    }

    /// <summary>The lines' box in the text's own plane.</summary>
    internal SKRect LineArea
    {
        get
        {
            var lines = Layout.LineArea;
            lines.Offset(Offset);
            return lines;
        }
    }

    /// <summary>A text without a rectangle stands about its object's place, as its alignment says.</summary>
    private SKPoint Offset => Transform is RectTransform
        ? default
        : new SKPoint(-Layout.PreferredWidth * ((int)alignment % 3) / 2, -Layout.PreferredHeight * ((int)alignment / 3) / 2);

    /// <summary>The style, with the outline and shadow of a material that has the look "UI/UIOutline".</summary>
    private TextStyle FullStyle
    {
        get
        {
            if (Material == null || !ReferenceEquals(Look, CommonLooks.TextOutline)) return style;
            var stamp = Stamp;
            if (outlined is not null && outlinedFor == stamp) return outlined;
            var values = Values;
            var hasShadow = values.Float("_EnableShadow") > 0.5f;
            outlined = style with
            {
                Outline = values.Float("_OutlineWidth") / style.Size,
                OutlineColor = values.Color("_OutlineColor", SKColors.White),
                Shadow = hasShadow ? -values.Float("_ShadowOffsetY") / style.Size : 0,
                ShadowRight = hasShadow ? values.Float("_ShadowOffsetX") / style.Size : 0,
                ShadowColor = values.Color("_ShadowColor", SKColors.Black),
            };
            outlinedFor = stamp;
            return outlined;
        }
    }

    /// <summary>Makes a text that shows exactly these characters, whatever tags they look like.</summary>
    public static string Escape(string text) => text.Replace("<", "<" + TaggedText.Literal);

    /// <summary>The name of the link at a screen point, or <c>null</c>.</summary>
    /// <param name="stageCamera">Sees a text that stands outside of any canvas.</param>
    public string? LinkAt(Vector2 screenPoint, Camera? stageCamera = null)
    {
        if (!ScreenPoints.ToLocal(Rect, screenPoint, Canvas is { } canvas ? canvas.Camera : stageCamera, out var local)) return null;
        var (min, size) = Rect.LocalRect;
        return Layout.LinkAt(local.X - min.X, min.Y + size.Y - local.Y);
    }

    protected internal override void Draw(Brush brush)
    {
        var at = Offset;
        Layout.Draw(brush.Canvas, at.X, at.Y, brush.Alpha, ownColor, letters);
    }

    /// <summary>Called before <see cref="Outdated"/>, for classes that prepare the content.</summary>
    protected virtual void OnOutdated() { }

    private TextBox BoxFor(Vector2 size) => new()
    {
        Width = size.X,
        Height = size.Y,
        Alignment = alignment,
        Wrap = wraps,
        Cut = cuts,
        SmallestSize = smallestSize,
        Narrowest = narrowest,
        Tags = obeysTags,
    };

    private void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Redraw();
        WishChanged();
        OnOutdated();
        Outdated?.Invoke();
    }
}
