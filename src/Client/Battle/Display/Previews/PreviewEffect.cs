using Engine;

namespace ZarnGame;

/// <summary>Effects in previews are seen in their side's colours, and no longer than the preview.</summary>
public static class PreviewEffect
{
    /// <summary>Shows an effect in the colours of this client's side.</summary>
    /// <param name="start">Makes the effect, if there is one, and lets it call the argument when it is over.</param>
    /// <returns>Ends when the effect is over. When the preview is cancelled before, the effect goes.</returns>
    public static async Task<Task> Show(Func<Action, SceneObject?> start, CancellationToken cancel)
    {
        var isOver = false;
        if (start(() => isOver = true) is not { } effect) return Task.CompletedTask;
        await Tint(effect, TeamType.Alliance);
        return RemoveAtEnd();

        async Task RemoveAtEnd()
        {
            while (!isOver && effect != null && !cancel.IsCancellationRequested) await Delay.NextFrame();
            if (effect != null) EngineObject.Destroy(effect);
        }
    }

    /// <summary>It isn't seen before it has its colours.</summary>
    public static async Task Tint(SceneObject effect, TeamType side)
    {
        if (effect.GetComponentInChildren<TeamRenderHelper>(includeInactive: true) is not { } colours) return;
        effect.Active = false;
        await colours.SetTeam(side);
        effect.Active = true;
    }
}
