using Engine;

namespace ZarnGame.Battle;

/// <summary>An effect that a preview shows in the colours of this client's side.</summary>
public static class PreviewEffect
{
    /// <param name="start">Makes the effect, if there is one, and lets it call the argument when it is over.</param>
    /// <returns>Ends when the effect is over. When the preview is cancelled before, the effect goes.</returns>
    public static async Task<Task> Show(Func<Action, SceneObject?> start, CancellationToken cancel)
    {
        var isOver = false;
        if (start(() => isOver = true) is not { } effect) return Task.CompletedTask;
        await PreviewTint.Apply(effect);
        return RemoveAtEnd();

        async Task RemoveAtEnd()
        {
            while (!isOver && effect != null && !cancel.IsCancellationRequested) await Delay.NextFrame();
            if (effect != null) EngineObject.Destroy(effect);
        }
    }
}
