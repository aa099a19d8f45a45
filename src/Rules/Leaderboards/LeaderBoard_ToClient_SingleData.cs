/*
 * Carries one ranked row to a client, built from a board's item or copied from another row. The
 * item constructors fill only the global rank, the score and the player;
 * LocalRanks.SortGlobalRankToLocalRank numbers the rows among themselves afterwards.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>A row of a board.</summary>
[ProtoContract]
public class LeaderBoard_ToClient_SingleData
{
    /// <summary>Among friends or within the union.</summary>
    [ProtoMember(1)] public int localRank { get; set; }
    [ProtoMember(2)] public int globalRank { get; set; }
    [ProtoMember(10)] public SmallPlayerData? smallPlayerData { get; set; }
    [ProtoMember(20)] public long score { get; set; }
    /// <summary>The deck of the ranked battle.</summary>
    [ProtoMember(30)] public List<BattleRecordCardDBEntity> cardDatas { get; set; } = [];
    [ProtoMember(40)] public SNUserData? snUserData { get; set; }
    [ProtoMember(50)] public int battleRecordKey { get; set; }
    [ProtoMember(60)] public int recordPlayerKey { get; set; }

    public LeaderBoard_ToClient_SingleData() { }

    /// <summary>Copies all but <see cref="battleRecordKey"/>.</summary>
    public LeaderBoard_ToClient_SingleData(LeaderBoard_ToClient_SingleData other)
    {
        localRank = other.localRank;
        globalRank = other.globalRank;
        smallPlayerData = other.smallPlayerData;
        score = other.score;
        // Both rows now share one list, so a card added through either shows up in both.
        cardDatas = other.cardDatas;
        snUserData = other.snUserData;
        recordPlayerKey = other.recordPlayerKey;
    }

    /// <summary>
    /// Takes the item's rank as it stands. The board must have run FillAllRank before, or the rank
    /// is still 0 or out of date.
    /// </summary>
    public LeaderBoard_ToClient_SingleData(PayRank_LeaderBoardItem item, SmallPlayerData? player) =>
        (globalRank, score, smallPlayerData) = (item.rank, item.score, player);

    public LeaderBoard_ToClient_SingleData(FairFight_LeaderboardItem item, SmallPlayerData? player) =>
        (globalRank, score, smallPlayerData) = (item.rank, item.score, player);

    /// <summary>
    /// For scores in whole units: 1500 gives "$1500", whereas scoreToUSD divides by 100. It has no
    /// member number, so it's worked out from the score on each side.
    /// </summary>
    public string scoreToPayRank => $"${score}";

    /// <summary>For scores in cents.</summary>
    public string scoreToUSD => $"${score * 0.01f:F2}";
}
