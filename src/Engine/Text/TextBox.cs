namespace Engine;

/// <summary>Where a text stands in its box, row by row from the upper left.</summary>
public enum Alignment
{
    UpperLeft,
    UpperCenter,
    UpperRight,
    MiddleLeft,
    MiddleCenter,
    MiddleRight,
    LowerLeft,
    LowerCenter,
    LowerRight,
}

/// <summary>The room a text has and how it uses it. Without a width or height the text takes what it needs.</summary>
public readonly record struct TextBox()
{
    public float Width { get; init; } = float.PositiveInfinity;

    public float Height { get; init; } = float.PositiveInfinity;

    public Alignment Alignment { get; init; } = Alignment.UpperLeft;

    /// <summary>Breaks lines at the width.</summary>
    public bool Wrap { get; init; } = true;

    /// <summary>Leaves out the lines that the height has no room for.</summary>
    public bool Cut { get; init; }

    /// <summary>When set, a text that does not fit shrinks down to this size.</summary>
    public float SmallestSize { get; init; }

    /// <summary>Before it shrinks, a text that is too wide has its letters narrowed, down to this share of their width.</summary>
    public float Narrowest { get; init; } = 1;

    /// <summary>Obeys tags for colour, size, weight and links.</summary>
    public bool Tags { get; init; } = true;
}
