using Engine;

namespace ZarnGame;

/// <summary>Effects of a preview take the colours of a side. They are hidden until that is done.</summary>
public static class PreviewTint
{
    public static async Task Apply(SceneObject? effect, TeamType team = TeamType.Alliance)
    {
        if (effect == null || effect.GetComponentInChildren<TeamRenderHelper>(includeInactive: true) is not { } colors) return;
        effect.Active = false;
        await colors.SetTeam(team);
        if (effect != null) effect.Active = true;
    }
}
