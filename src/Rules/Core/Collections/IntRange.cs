using ProtoBuf;

namespace ZarnGame;

/// <summary>A range of whole numbers, stored as start and length.</summary>
[ProtoContract]
public sealed class IntRange
{
    [ProtoMember(10)]
    public int m_start;

    [ProtoMember(20)]
    public int m_length;

    public IntRange() { }

    /// <summary>The two ends may be given in either order.</summary>
    public IntRange(int start, int exclusiveEnd)
    {
        m_start = Math.Min(start, exclusiveEnd);
        m_length = Math.Max(start, exclusiveEnd) - m_start;
    }

    public int Start => m_start;

    public int End => m_start + m_length;

    public bool IsInRange(int value, bool containsStart, bool containsEnd) =>
        (value > Start && value < End) || (containsStart && value == Start) || (containsEnd && value == End);
}
