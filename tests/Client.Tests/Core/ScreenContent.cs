using Engine;

namespace ZarnGame;

/// <summary>The texts and pictures that a player sees, to compare two ways to the same screen.</summary>
public static class ScreenContent
{
    /// <summary>Long enough for all that moves only once, and for hints that come after a while.</summary>
    private const double Rest = 6;
    private const double Watched = 3;

    /// <summary>Counts each text and picture with its colours and the state of its animation. Clocks and passing sparks are left out.</summary>
    public static IReadOnlyDictionary<string, int> Watch(HeadlessHost host)
    {
        host.Settle();
        host.Wait(Rest);
        // Some things take turns in being shown.
        HashSet<(Visual, string)> seen = [];
        for (var time = 0.0; time < Watched; time += host.FrameLength)
        {
            host.Step();
            foreach (var (visual, _) in host.World.System<DrawingSystem>().ListSeen())
                if (Describe(visual) is { } thing) seen.Add((visual, thing));
        }
        return seen.CountBy(static thing => thing.Item2).ToDictionary();
    }

    /// <summary>What only one of them shows, or more often than the other.</summary>
    public static IEnumerable<string> Differences(IReadOnlyDictionary<string, int> before, IReadOnlyDictionary<string, int> after) =>
        from thing in before.Keys.Union(after.Keys).Order()
        let change = after.GetValueOrDefault(thing) - before.GetValueOrDefault(thing)
        where change != 0
        select $"{(change < 0 ? "lost" : "new")} {thing}";

    private static string? Describe(Visual visual)
    {
        if (visual is ParticleSystem || visual.Object.GetComponentInParent<TurnTimerObject>() is not null) return null;
        var content = visual switch
        {
            Text text => $"\"{text.Layout.Text}\"",
            Image { Sprite: { } sprite } => sprite.Name,
            SpriteRenderer { Sprite: { } sprite } => sprite.Name,
            RawImage { Texture: { } texture } => texture.Name,
            _ => visual.GetType().Name,
        };
        var look = visual.Material != null ? $" {visual.Material.Look.Name}" : "";
        if (visual.Material is { MainTexture: { } tiled }) look += $" {tiled.Name}";
        var state = visual.Object.GetComponentInParent<Animator>() is { } animator ? $" {animator.State().Name}" : "";
        return $"{visual.Object.Path}: {content} {visual.Color}{look}{state}";
    }
}
