using Engine;

namespace ZarnGame.Game;

/// <summary>How large a game is at a moment.</summary>
/// <param name="Hours">Since the game was started.</param>
/// <param name="Screens">Tells which classes of screens are loaded.</param>
public readonly record struct GameSize(double Hours, int Objects, double Megabytes, int Screens)
{
    public static GameSize Measure(World world)
    {
        List<SceneObject> objects = [.. world.AllObjects(includeInactive: true)];
        var screens = new HashCode();
        foreach (var name in objects.Select(static thing => thing.GetComponent<UIBase>()).OfType<UIBase>()
            .Select(static screen => screen.GetType().Name).Distinct().Order()) screens.Add(name);
        return new(world.Clock.RealTime / 3600, objects.Count, UsedMemory() / 1e6, screens.ToHashCode());
    }

    /// <summary>Objects with a finalizer are freed by the second collection only. Without it, the figures scatter by several MB.</summary>
    private static long UsedMemory()
    {
        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect();
        return GC.GetTotalMemory(forceFullCollection: false);
    }
}
