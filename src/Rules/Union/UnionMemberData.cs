/*
 * Pairs a member's stored record with brief player data, and combines both with the union's record
 * for lists. Either half may be null.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>A member of a union, as the others see them.</summary>
[ProtoContract]
public class UnionMemberData
{
    [ProtoMember(10)] public UnionMemberDBEntity? memberDBEntity { get; set; }
    [ProtoMember(20)] public TinyPlayerData? memberTinyData { get; set; }

    public SmallPlayerData GetSmallData(UnionDBEntity unionDB) => new()
    {
        playerKey = memberDBEntity?.MemberKey ?? "",
        unionDBEntity = unionDB,
        memberDBEntity = memberDBEntity,
        tinyData = memberTinyData,
    };
}
