using Engine;

namespace ZarnGame.Ui;

/// <summary>What every figure can do, from the animator template "Figure".</summary>
public static class FigureClips
{
    private static readonly Lazy<IReadOnlyList<AnimationClip>> Read = new(() =>
    {
        // The clips serve all worlds, and opening the templates would replace the materials of the one that asks first.
        using var outside = World.Leave();
        return (GameTemplates.Open().GetAnimator("Figure") ?? throw new InvalidDataException("The template of the animator Figure is missing.")).Clips;
    });

    public static IReadOnlyList<AnimationClip> All => Read.Value;

    public static AnimationClip Find(string name) =>
        All.FirstOrDefault(clip => clip.Name == name) ?? throw new ArgumentException($"Figures have no movement \"{name}\".");
}
