/*
 * Tracks which stage rewards a player may receive and which they have already taken.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A player's reward state on one stage of a territory war.</summary>
[ProtoContract]
public class TerritoryStageLeaderboardRewardDBEntity
{
    [ProtoMember(1)] public int Key { get; set; }
    [ProtoMember(3)] public int stageKey { get; set; }
    [ProtoMember(4)] public string playerKey { get; set; } = "";
    [ProtoMember(5)] public int unionKey { get; set; }
    [ProtoMember(6)] public DateTime refreshTime { get; set; }
    /// <summary>
    /// The four flags are independent: nothing here clears a "can" flag when its "has" flag is set,
    /// so code that grants a reward must look after both.
    /// </summary>
    [ProtoMember(7)] public bool hasGotBasicReward { get; set; }
    [ProtoMember(8)] public bool hasGotRankReward { get; set; }
    [ProtoMember(9)] public bool canReceiveBasicReward { get; set; }
    [ProtoMember(10)] public bool canReceiveRankReward { get; set; }

    public TerritoryStageLeaderboardRewardDBEntity() { }

    /// <summary>
    /// A new state starts with all four flags false and is stamped with the game's own clock,
    /// TimeControl.
    /// </summary>
    public TerritoryStageLeaderboardRewardDBEntity(int stageKey, string playerKey, int unionKey) =>
        (this.stageKey, this.playerKey, this.unionKey, refreshTime) = (stageKey, playerKey, unionKey, TimeControl.GetNowTime());
}
