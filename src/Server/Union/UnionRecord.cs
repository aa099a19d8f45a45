using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>A stored union.</summary>
[ProtoContract]
public sealed class UnionRecord
{
    /// <summary>Without the members' names and ratings and the sums that follow from them; <see cref="Unions.ViewOf"/> adds those.</summary>
    [ProtoMember(1, IsRequired = true)] public UnionData Data { get; set; } = new();

    /// <summary>When its computer members next chat, ask for a card and give a gift.</summary>
    [ProtoMember(3)] public DateTime NextChatTime { get; set; }
    [ProtoMember(4)] public DateTime NextRequestTime { get; set; }
    [ProtoMember(5)] public DateTime NextGiftTime { get; set; }

    /// <summary>When the next computer account wants to join; <c>null</c> if none does.</summary>
    [ProtoMember(6)] public DateTime? NextRecruitTime { get; set; }

    /// <summary>The computer accounts that have joined or applied.</summary>
    [ProtoMember(7)] public HashSet<string> FormerRecruits { get; set; } = [];

    /// <summary>When an officer last removed each player.</summary>
    [ProtoMember(8)] public Dictionary<string, DateTime> RemovalTimes { get; set; } = [];

    public UnionDBEntity Settings => Data.unionDB!;

    public int Key => Settings.UnionKey;

    public IReadOnlyCollection<string> MemberKeys => Data.unionMembers.Keys;

    public IEnumerable<UnionMemberDBEntity> Members => Data.unionMembers.Values.Select(static member => member.memberDBEntity!);

    /// <summary><c>null</c> if the player is no member.</summary>
    public UnionMemberDBEntity? Member(string playerKey) => Data.unionMembers.GetValueOrDefault(playerKey)?.memberDBEntity;
}
