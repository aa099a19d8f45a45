/*
 * Recolours a renderer in two ways: it may change the Look of the renderer's own material, and it
 * passes grey scale and colour as overrides in the given block.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame.Battle;

/// <summary>Recolours particles.</summary>
[TemplateRecord]
public class ParticleSettingObject : RigTintColorSettingBase
{
    public string _graScaleName = "_GrayScale";
    public float _grayScale;
    public string _grayColorName = "_GrayColor";
    public SKColor _color = SKColors.White;

    /// <summary>The look in place of the renderer's own, unless <see cref="_replaceDict"/> knows a better one.</summary>
    public Look? _shader;

    public ShaderReplaceDictionaryObject? _replaceDict;

    public override void Apply(Renderer renderer, MaterialProperties block)
    {
        var present = renderer.Material is { } material ? material.Look : Look.Plain;
        // The dictionary is asked for the present look, or for Look.Plain without a material. If
        // it has no entry, _shader is used, and without that the look stays.
        if (_replaceDict != null && _replaceDict.ReplaceDict.TryGetValue(present, out var other)) renderer.OwnMaterial.Look = other;
        else if (_shader is not null) renderer.OwnMaterial.Look = _shader;
        block.SetFloat(_graScaleName, _grayScale);
        block.SetColor(_grayColorName, _color);
        renderer.Overrides = block;
    }
}
