using Engine;

namespace ZarnGame.Battle;

/// <summary>Marks what a preview shows as not real: it takes the colours of a side, or else becomes translucent.</summary>
public static class PreviewTint
{
    private const byte GhostAlpha = 130;

    public static async Task Apply(SceneObject? effect, TeamType team = TeamType.Alliance)
    {
        if (effect == null) return;
        if (effect.GetComponentInChildren<TeamRenderHelper>(includeInactive: true) is not { } colors)
        {
            foreach (var part in effect.GetComponentsInChildren<Renderer>(includeInactive: true))
                part.Color = part.Color.WithAlpha(Math.Min(part.Color.Alpha, GhostAlpha));
            return;
        }

        effect.Active = false;
        await colors.SetTeam(team);
        if (effect != null) effect.Active = true;
    }
}
