namespace Engine;

/// <summary>How a value gets from one end to the other: "in" starts gently, "out" ends gently.</summary>
public enum Ease
{
    Linear,

    /// <summary>Stays at the first value and jumps at the end.</summary>
    Hold,

    QuadIn,
    QuadOut,
    QuadInOut,
    CubicIn,
    CubicOut,
    CubicInOut,
    QuartIn,
    QuartOut,
    QuartInOut,
    QuintIn,
    QuintOut,
    QuintInOut,
    SineIn,
    SineOut,
    SineInOut,
    ExpoIn,
    ExpoOut,
    ExpoInOut,
    CircIn,
    CircOut,
    CircInOut,

    /// <summary>Draws back a little first.</summary>
    BackIn,

    /// <summary>Overshoots and comes back.</summary>
    BackOut,
    BackInOut,
    ElasticIn,
    ElasticOut,
    ElasticInOut,
    BounceIn,
    BounceOut,
    BounceInOut,
}
