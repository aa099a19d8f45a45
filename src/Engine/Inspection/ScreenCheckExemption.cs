namespace Engine;

/// <summary>Tells the <see cref="ScreenInspector"/> that some kinds of fault are deliberate on this object and below it.</summary>
public sealed class ScreenCheckExemption : Component
{
    public ScreenFaultKind Exempt { get; set; }

    internal bool Covers(ScreenFault fault) => Exempt.HasFlag(fault.Kind) && $"{fault.Path}/".StartsWith($"{Object.Path}/", StringComparison.Ordinal);
}
