/*
 * Holds one player's membership as ProtoBuf data; UnionData sums its TotalDonatePoint over the
 * members into the union's DonationPoint.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A player's membership in a union.</summary>
[ProtoContract]
public class UnionMemberDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public int UnionKey { get; set; }
    [ProtoMember(30)] public string MemberKey { get; set; } = "";
    /// <summary>
    /// Starts as 0, which is no rank, so the permission checks of UnionTitleExtensions refuse until
    /// it is set.
    /// </summary>
    [ProtoMember(40)] public UnionTitle Title { get; set; }
    [ProtoMember(50)] public string MemberName { get; set; } = "";
    [ProtoMember(60)] public int DonationPointAcquiredDaily { get; set; }
    [ProtoMember(80)] public int TotalDonatePoint { get; set; }
    [ProtoMember(90)] public DateTime JoinUnionTime { get; set; }
}
