using Engine;
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>
/// A text's outline and shadow, for screens that change them. New values show after <see cref="_Refresh"/>; a text
/// that keeps its lines has them in its style.
/// </summary>
[NeedsRect]
public class TestUIOutline : Component
{
    private const float UsualAspect = 16 / 9f;

    public SKColor OutlineColor = SKColors.White;

    /// <summary>In units of the text.</summary>
    public float OutlineWidth;
    public bool EnableShadow;
    public SKColor ShadowColor = SKColors.Black;
    public float ShadowOffsetX;
    public float ShadowOffsetY;
    [NotCopied] private bool isInitShader;
    private bool m_UseGraphicAlpha = true;

    /// <summary>Off: the letters are solid, whatever the text's colour says.</summary>
    public bool useGraphicAlpha
    {
        get => m_UseGraphicAlpha;
        set
        {
            m_UseGraphicAlpha = value;
            if (isInitShader) _Refresh();
        }
    }

    public bool IsDefault =>
        OutlineColor == SKColors.Black && OutlineWidth == 0 && ShadowColor == SKColors.Black && ShadowOffsetX == 0 && ShadowOffsetY == 0;

    public void Init(SKColor OutlineColor, float OutlineWidth, bool EnableShadow, SKColor ShadowColor, float ShadowOffsetX, float ShadowOffsetY)
    {
        this.OutlineColor = OutlineColor;
        this.OutlineWidth = OutlineWidth;
        this.EnableShadow = EnableShadow;
        this.ShadowColor = ShadowColor;
        this.ShadowOffsetX = ShadowOffsetX;
        this.ShadowOffsetY = ShadowOffsetY;
    }

    public void _Refresh()
    {
        if (GetComponent<Text>() is not { } text) return;
        if (text.Material == null) text.Material = new Material("UI/UIOutline");
        // Each text has its own values, also when a template gave several the same material.
        var material = text.OwnMaterial;
        material.SetColor("_OutlineColor", OutlineColor);
        material.SetFloat("_OutlineWidth", OutlineWidth * ScaleFor(Object.World.Screen.Aspect));
        material.SetFloat("_ShadowOffsetX", ShadowOffsetX);
        material.SetFloat("_ShadowOffsetY", ShadowOffsetY);
        material.SetColor("_ShadowColor", ShadowColor);
        material.SetFloat("_EnableShadow", EnableShadow ? 1 : 0);
        if (!m_UseGraphicAlpha && text.Color.Alpha != 255) text.Color = text.Color.WithAlpha(255);
        text.Redraw();
        Layout.Changed(text);
    }

    /// <summary>Lines are thinner on screens of another shape than the usual one.</summary>
    public static float ScaleFor(float aspect) => aspect <= UsualAspect ? aspect / UsualAspect : UsualAspect / aspect;

    protected override void OnStarted() => CheckShader();

    protected override void OnFrame()
    {
        if (!isInitShader) CheckShader();
    }

    /// <summary>A text that is on no canvas yet waits for one.</summary>
    private void CheckShader()
    {
        if (isInitShader || GetComponentInParent<Canvas>(includeInactive: true) == null) return;
        _Refresh();
        isInitShader = true;
    }
}
