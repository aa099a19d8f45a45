namespace Morvia.Game.Entity;

/// <summary>
/// Names the sheet column and the converter of a row's member. Without it the column has the member's name,
/// and the member's type says how to read it.
/// </summary>
[AttributeUsage(AttributeTargets.Property | AttributeTargets.Field)]
public sealed class CSVDataAttribute : Attribute
{
    public string? Column { get; init; }

    /// <summary>A converter of <see cref="CellConverter"/>.</summary>
    public string? Translator { get; init; }

    public Type? EnumType { get; init; }
}
