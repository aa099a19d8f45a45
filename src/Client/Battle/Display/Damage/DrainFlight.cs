using System.Collections;
using System.Numerics;
using Engine;

namespace ZarnGame;

/// <summary>Drops of life that fly from the slots of players to whoever drains them.</summary>
public sealed class DrainFlight
{
    private const float MOVE_TIME = 0.3f;

    /// <summary>Two slots above the straight way.</summary>
    private const float Height = 20;

    private readonly List<(SceneObject Drop, Vector3 Start)> drops = [];
    private readonly Vector3 target;
    private readonly int count;

    /// <summary>Who isn't on the board gives nothing.</summary>
    public DrainFlight(ClientBattleControllerBase controller, IReadOnlyList<int> sources, Vector3 target)
    {
        (this.target, count) = (target, sources.Count);
        foreach (var (i, source) in sources.Index())
        {
            if (controller.runtimeModel.getPlayer(source)?.currentSlot is not { } slot) continue;
            if (DisplayerHandler.Instance.CreateWalkingAnimationByNameAndIndex(DropName, null, null, i) is not { } drop) continue;
            drops.Add((drop, BattleDisplayUtilities.getPositionByGridSlot(slot.x, slot.y)));
        }
        Place(0);
    }

    public IEnumerable<SceneObject> Drops => drops.Select(static drop => drop.Drop);

    private static string DropName => GameDefinitions.Instance.VampBall;

    public IEnumerator Fly()
    {
        yield return SlotStep.Run(MOVE_TIME, Place);
        Remove();
    }

    /// <summary>The same for previews. The flight is short, and ends even when the preview is cancelled.</summary>
    public async Task FlyAsync()
    {
        await SlotStep.RunAsync(MOVE_TIME, Place);
        Remove();
    }

    private void Place(float share)
    {
        foreach (var (drop, start) in drops) drop.Transform.Position = SlotStep.Arc(start, target, Height, share);
    }

    private void Remove()
    {
        for (var i = 0; i < count; i++) DisplayerHandler.Instance.DestroyWalkingAnimationByNameAndIndex(DropName, i);
    }
}
