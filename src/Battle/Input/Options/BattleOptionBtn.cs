using Engine;

namespace ZarnGame.Battle;

/// <summary>Opens the battle's options. It can point at something new in them, or at the way out.</summary>
[NeedsRect]
public class BattleOptionBtn : Component
{
    public SceneObject? professionalModeHint;
    public SceneObject? leaveGameHint;

    public void Init(bool showProfessionalHint)
    {
        if (professionalModeHint != null) professionalModeHint.Active = showProfessionalHint;
        if (leaveGameHint != null) leaveGameHint.Active = false;
    }

    /// <summary>Hints that a dead player may leave.</summary>
    public void ShowLeaveGameHint()
    {
        if (professionalModeHint != null) professionalModeHint.Active = false;
        if (leaveGameHint != null) leaveGameHint.Active = true;
    }
}
