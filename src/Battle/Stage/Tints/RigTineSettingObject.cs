using Engine;

namespace ZarnGame.Battle;

/// <summary>How each side is tinted, written down in a template.</summary>
public class RigTineSettingObject : Component
{
    public Dictionary<TeamType, RigTintColorSettingBase> Settings = [];
}
