using ProtoBuf;

namespace ZarnGame;

/// <summary>A row of a general leaderboard: a player or a union, with the score as display text.</summary>
[ProtoContract]
public class GeneralLeaderboardItem
{
    [ProtoMember(1)] public int rank { get; set; }
    [ProtoMember(2)] public SmallPlayerData? playerData { get; set; }
    [ProtoMember(3)] public TinyUnionData? unionData { get; set; }
    [ProtoMember(4)] public string score { get; set; } = "";

    public override string ToString() => $"rank:{rank}, score:{score}, playerData:{playerData != null}, unionData:{unionData != null}";
}
