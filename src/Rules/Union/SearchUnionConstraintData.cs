/*
 * Holds the limits of a union search, starting at 1 to 50 members with no trophy minimum.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>Which unions a search shall find.</summary>
[ProtoContract]
public class SearchUnionConstraintData
{
    /// <summary>
    /// IsRequired writes the number even when it is 0. Left out of the message, a 0 would be read
    /// back as the initial 50.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int maxMemberCount { get; set; } = 50;
    [ProtoMember(2, IsRequired = true)] public int minMemberCount { get; set; } = 1;
    [ProtoMember(3)] public int minUnionTrophy { get; set; }
    [ProtoMember(4)] public bool canJoinOnly { get; set; }
}
