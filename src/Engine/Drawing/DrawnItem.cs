using SkiaSharp;

namespace Engine;

/// <summary>One visual as one camera sees it now.</summary>
/// <param name="Plane">From the visual's own plane to pixels.</param>
/// <param name="Cover">The pixels it covers at most.</param>
/// <param name="Key">Stands for all that decides how it looks.</param>
/// <param name="IsStill">It has not changed for a while and is likely to stay so.</param>
internal readonly record struct DrawnItem(Visual Visual, SKMatrix Plane, SKRect Cover, float Alpha, Clip? Clip, ulong Key, bool IsStill);
