/*
 * Stores a player's rank and score on one board of one occurrence, with two flags about the
 * reward. The second constructor makes an unranked entry with score 0 and both flags false,
 * stamped with the current time.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A player's place on a board of the fair-fight event.</summary>
[ProtoContract]
public class PvPFairFightPlayerLeaderboardDBEntity
{
    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(20)] public int eventkey { get; set; }
    [ProtoMember(30)] public string playerKey { get; set; } = "";
    [ProtoMember(35)] public DateTime refreshTime { get; set; }
    /// <summary>-1 when unranked.</summary>
    [ProtoMember(40)] public int rank { get; set; }
    [ProtoMember(41)] public int score { get; set; }
    [ProtoMember(45)] public ELeaderBoardTarget leaderboardTarget { get; set; }
    [ProtoMember(50)] public bool hasCheckedToGetReward { get; set; }
    [ProtoMember(60)] public bool isActivityAbleToGetReward { get; set; }

    public PvPFairFightPlayerLeaderboardDBEntity() { }

    /// <summary>
    /// Sets rank explicitly, because the default 0 of an int would not mean unranked.
    /// </summary>
    public PvPFairFightPlayerLeaderboardDBEntity(int eventKey, string playerKey, ELeaderBoardTarget target) =>
        (eventkey, this.playerKey, leaderboardTarget, refreshTime, rank) = (eventKey, playerKey, target, TimeControl.GetNowTime(), -1);
}
