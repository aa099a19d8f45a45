/*
 * Tints a skeleton figure through a new material named SideTint. That name is also the mark by
 * which a later call knows that the figure has its tint and leaves it alone.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame.Battle;

/// <summary>Tints a figure.</summary>
[TemplateRecord]
public class RigSettingObject : RigTintColorSettingBase
{
    private const string Replacement = "SideTint";

    public SKColor _tintColor = SKColors.White;
    public float _grayScale = 1;
    public Look _shader = CommonLooks.Dimmed;

    public override void Apply(Renderer renderer, MaterialProperties block) => SetOverrideMaterial(renderer);

    /// <summary>The first tint that a figure gets stays, until it is given another material.</summary>
    public void SetOverrideMaterial(Renderer renderer)
    {
        if (renderer.GetComponent<SkeletonRenderer>() is not { } figure || figure.Material is { Name: Replacement }) return;
        // The copy takes over the source material and changes its look, so the source itself isn't
        // tinted. A figure without a material gets one made from the look alone.
        var material = figure.Material is { } source ? new Material(source) { Look = _shader } : new Material(_shader);
        material.Name = Replacement;
        material.Color = _tintColor;
        material.SetFloat("_GrayScale", _grayScale);
        figure.Material = material;
    }
}
