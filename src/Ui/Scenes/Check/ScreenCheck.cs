using Engine;

namespace ZarnGame.Ui;

/// <summary>The screen check of one moment: what is wrong on the screen of a live world, in its language and at its size.</summary>
public sealed record ScreenCheck
{
    /// <summary>How long a fault must last to count.</summary>
    private const int PatienceFrames = 40;

    public ScreenFaultKind Kinds { get; init; } = ScreenFaultKind.All;

    /// <summary>Made-up texts, which need no translation.</summary>
    public IReadOnlyList<string> MadeUp { get; init; } = [];

    public Predicate<ScreenFault> IsTolerated { get; init; } = _ => false;

    /// <summary>Doesn't step the world, so it also reports what an animation shows only in passing.</summary>
    public List<ScreenFault> Run(World world)
    {
        using var scope = world.Enter();
        var foreign = ForeignWords.In(Localizer.LanguageName);
        var faults = new ScreenInspector
        {
            ScreenOf = thing => thing.GetComponentInParent<UIBase>(),
            FindForeignWord = shown => foreign.FindIn(shown).FirstOrDefault(word => !IsMadeUp(word, shown)),
            IsStandIn = texture => texture.Name.StartsWith("Sprite/", StringComparison.Ordinal) && !GameSprites.Store.Has(texture.Name),
        }.Inspect(world, Kinds);
        faults.RemoveAll(IsTolerated);
        return faults;
    }

    /// <summary>Only the faults that last: if there are any, the host is stepped on for a moment and checked again.</summary>
    public List<ScreenFault> RunPatiently(HeadlessHost host)
    {
        var faults = Run(host.World);
        if (faults.Count == 0) return faults;
        host.Step(PatienceFrames);
        return [.. Run(host.World).IntersectBy(faults.Select(fault => (fault.Kind, fault.Path)), fault => (fault.Kind, fault.Path))];
    }

    /// <summary>The shown text may hold a made-up one, or be the start of one that was shortened.</summary>
    private bool IsMadeUp(string word, string shown) =>
        MadeUp.Any(text => text.Contains(word) && (shown.Contains(text) || text.StartsWith(shown.TrimEnd('.', '…'), StringComparison.Ordinal)));
}
