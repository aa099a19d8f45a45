/*
 * Replaces the renderer's material with _colorMaterial, even when that is null, and leaves the
 * block untouched.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame.Battle;

/// <summary>Gives a sprite another material.</summary>
[TemplateRecord]
public class SpriteSettingObject : RigTintColorSettingBase
{
    public SKColor _color = SKColors.White;
    public Material? _colorMaterial;

    public override void Apply(Renderer renderer, MaterialProperties block) => renderer.Material = _colorMaterial;
}
