using Engine;

namespace ZarnGame.Battle;

/// <summary>One side's tint.</summary>
[TemplateRecord]
public abstract class RigTintColorSettingBase
{
    /// <param name="block">Changes for this renderer alone.</param>
    public abstract void Apply(Renderer renderer, MaterialProperties block);
}
