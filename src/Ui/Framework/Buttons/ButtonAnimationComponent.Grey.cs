using Engine;
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>The grey look: pictures take a grey material, texts grey colours.</summary>
public partial class ButtonAnimationComponent
{
    /// <summary>Whether it turns grey when disabled.</summary>
    public bool useGray = true;

    /// <summary>Pictures that keep their colours.</summary>
    public List<Graphic> notChangeMatImageList = [];

    /// <summary>The texts that turn grey; all of the button's when none is named.</summary>
    public List<Text> AffectText = [];

    [NotCopied] private List<Graphic>? allImages;
    [NotCopied] private readonly List<ColorOfText> originColor = [];
    [NotCopied] private bool isColorInit;
    [NotCopied] private bool isGrey;

    /// <summary>Pictures and colours are looked up at the first call and kept.</summary>
    public virtual void SetGrey(bool isGrey)
    {
        if (!useGray) return;
        this.isGrey = isGrey;
        allImages ??= [.. Object.GetComponentsInChildren<Graphic>(includeInactive: true).Where(graphic =>
            graphic is not Text && !notChangeMatImageList.Contains(graphic))];
        var material = SharedMaterial(isGrey);
        foreach (var graphic in allImages)
        {
            if (graphic == null) continue;
            if (graphic is PieceImage { HasOffLook: true } piece) piece.State = isGrey ? PressState.Off : PressState.Idle;
            else graphic.Material = material;
        }

        InitColors();
        for (var i = 0; i < AffectText.Count; i++)
        {
            if (AffectText[i] != null) originColor[i].ShowOn(AffectText[i], isGrey);
        }
    }

    private static Material? SharedMaterial(bool isGrey)
    {
        var materials = MaterialLibrary.Current;
        if (!OverlapUIManager.HasInstance) return materials.Find(isGrey ? ShaderUtility._gray : ShaderUtility._colorful);
        return isGrey ? OverlapUIManager.Instance.GrayMat : OverlapUIManager.Instance.ColorfulMat;
    }

    private void InitColors()
    {
        if (isColorInit) return;
        isColorInit = true;
        if (AffectText.Count == 0) AffectText = Object.GetComponentsInChildren<Text>(includeInactive: true);
        foreach (var text in AffectText) originColor.Add(text == null ? default : ColorOfText.Of(text));
    }

    /// <summary>A text's own colours, by which it finds back from grey.</summary>
    public readonly record struct ColorOfText(SKColor colorText, SKColor colorOutline, SKColor colorShadow)
    {
        /// <summary>The lower end of the letters, where they run from one colour to another.</summary>
        private SKColor? LowerEnd { get; init; }

        public static ColorOfText Of(Text text) => text.GetComponent<TestUIOutline>() is { } outline
            ? new ColorOfText(text.Color, outline.OutlineColor, outline.ShadowColor) { LowerEnd = text.Style.BottomColor }
            : new ColorOfText(text.Color, text.Style.OutlineColor, text.Style.ShadowColor) { LowerEnd = text.Style.BottomColor };

        public void ShowOn(Text text, bool isGrey)
        {
            var (letters, lines, shadow) = isGrey ? (Grey(colorText), Grey(colorOutline), Grey(colorShadow)) : (colorText, colorOutline, colorShadow);
            text.Style = text.Style with { Color = letters, BottomColor = isGrey && LowerEnd is { } end ? Grey(end) : LowerEnd };
            // A colour of its own goes before the style's.
            if (text.Color != letters) text.Color = letters;
            if (text.GetComponent<TestUIOutline>() is { } outline)
            {
                outline.OutlineColor = lines;
                outline.ShadowColor = shadow;
                outline._Refresh();
            }
            else text.Style = text.Style with { OutlineColor = lines, ShadowColor = shadow };
        }

        private static SKColor Grey(SKColor color)
        {
            var light = (byte)((color.Red + color.Green + color.Blue) / 3);
            return new SKColor(light, light, light, color.Alpha);
        }
    }
}
