/*
 * Holds the reward state of one player for one activity key and union as plain serializable data.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A player's reward for their place in a union activity.</summary>
[ProtoContract]
public class UnionActivityLeaderboardRewardDBEntity
{
    [ProtoMember(1)] public int key { get; set; }
    [ProtoMember(10)] public int activtiyKey { get; set; }
    [ProtoMember(20)] public DateTime refreshTime { get; set; }
    [ProtoMember(30)] public string playerKey { get; set; } = "";
    [ProtoMember(35)] public int unionKey { get; set; }
    [ProtoMember(40)] public bool hasGotReward { get; set; }
    [ProtoMember(50)] public bool hasCheckedToGetReward { get; set; }
    [ProtoMember(60)] public bool isActivityAbleToGetReward { get; set; }

    /// <summary>
    /// Lets protobuf-net create the object before it fills the members; declaring the other
    /// constructor removes the implicit one.
    /// </summary>
    public UnionActivityLeaderboardRewardDBEntity() { }

    /// <summary>
    /// The three flags start out false and key stays 0, while refreshTime takes the game clock's
    /// time at creation.
    /// </summary>
    public UnionActivityLeaderboardRewardDBEntity(int activityKey, string playerKey, int unionKey) =>
        (activtiyKey, this.playerKey, this.unionKey, refreshTime) = (activityKey, playerKey, unionKey, TimeControl.GetNowTime());
}
