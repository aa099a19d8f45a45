/*
 * Pairs a distance rule with a range, and lets callers ask whether a rule looks only ahead or only
 * behind, with or without the own slot.
 */
namespace ZarnGame;

/// <summary>How far a card reaches, or which area it hits.</summary>
public record struct DistanceStruct(EDistanceRule rule, int range)
{
    /// <summary>
    /// Declared by hand so that the record has mutable fields here instead of generated properties.
    /// </summary>
    public EDistanceRule rule = rule;
    public int range = range;
}

public enum EDistanceRule
{
    RectangleDistance = 0,
    FrontAndRear = 1,
    Front = 2,
    Rear = 3,
    NoDistance = 4,
    FullMap = 5,
    Cross = 6,
    Wonders = 7,
    Diamond = 8,
    NearestWonder = 21,
    FarestWonder = 22,
    FarestSelfOfNeturalWonder = 23,
    FrontAndRear_NoSelf = 30,
    Front_NoSelf = 31,
    Rear_NoSelf = 32,
}

public static class EDistanceRuleExtension
{
    /// <summary>
    /// FrontAndRear counts as neither front nor rear in these two tests.
    /// </summary>
    public static bool IsFront(this EDistanceRule rule) => rule is EDistanceRule.Front or EDistanceRule.Front_NoSelf;

    public static bool IsRear(this EDistanceRule rule) => rule is EDistanceRule.Rear or EDistanceRule.Rear_NoSelf;
}
