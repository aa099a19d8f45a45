/*
 * Moves a dummy from one slot to the next for the plain and the jumping preview step, which differ
 * only in the height they pass.
 */
namespace ZarnGame.Battle;

/// <summary>A dummy goes on by a slot.</summary>
public static class DummyStep
{
    private const float MOVE_TIME_FOR_ONE_SLOT = 0.2f;

    /// <param name="height">Of its jump.</param>
    public static async Task<Task> Show(MovePlayerCharacterDummyDA step, float height, CancellationToken ct)
    {
        // A step for a dummy that was never made or is already gone ends at once.
        if (ct.IsCancellationRequested || !PlayerCharDummyManager.Instance.TryGetPlayerChar(step.PlayerDummyGuid, out var dummy)) return Task.CompletedTask;
        var way = new SlotStep(step.StartX, step.StartY, step.EndX, step.EndY);
        dummy.SetToZarnGamePosition(step.StartX, step.StartY);
        dummy.SetRotation(step.Direction);
        await SlotStep.RunAsync(MOVE_TIME_FOR_ONE_SLOT, share => dummy.Transform.Position = way.At(share, height), ct);
        // Ends on the slot's own placement, not just on the last point of the way.
        dummy.SetToZarnGamePosition(step.EndX, step.EndY);
        return Task.CompletedTask;
    }
}
