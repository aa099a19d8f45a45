/*
 * Keeps a player's rating, wins and losses for one round, with IsActiveRound marking the round as
 * open. InitNewData opens it, and ResetPvPFairDataThisRoundGOP closes it by clearing the flag,
 * which leaves the figures in place.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>One round of a player in the fair-fight event.</summary>
[ProtoContract]
public class PvPFairFightPlayerMainDBEntity
{
    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(20)] public int eventkey { get; set; }
    [ProtoMember(30)] public string playerId { get; set; } = "";
    [ProtoMember(40)] public bool IsActiveRound { get; set; }
    [ProtoMember(50)] public int nowElo { get; set; }
    [ProtoMember(60)] public int thisRoundWinTime { get; set; }
    [ProtoMember(70)] public int thisRoundLoseTime { get; set; }
    [ProtoMember(75)] public int thisRoundSpecificCharWinTime { get; set; }
    [ProtoMember(80)] public DateTime createTimeRoundTime { get; set; }

    /// <summary>
    /// Turns the object into an open round that starts now with its figures at zero. It does not
    /// touch key, so an object that is used again keeps its old one.
    /// </summary>
    public void InitNewData(int eventKey, string playerKey)
    {
        eventkey = eventKey;
        playerId = playerKey;
        IsActiveRound = true;
        createTimeRoundTime = TimeControl.GetNowTime();
        nowElo = thisRoundWinTime = thisRoundLoseTime = thisRoundSpecificCharWinTime = 0;
    }

    public override string ToString() =>
        $"EventKey:{eventkey},PlayerID:{playerId},IsActiveRound:{IsActiveRound},nowElo:{nowElo},thisRoundWinTime:{thisRoundWinTime},"
        + $"thisRoundLoseTime:{thisRoundLoseTime},thisRoundSpecificCharWinTime:{thisRoundSpecificCharWinTime},createTimeRoundTime:{createTimeRoundTime}\n";
}
