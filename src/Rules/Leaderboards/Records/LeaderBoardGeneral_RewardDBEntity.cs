using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>One player's final rank in one period of a general leaderboard, and whether they have its reward.</summary>
[ProtoContract]
public class LeaderBoardGeneral_RewardDBEntity
{
    [ProtoMember(10)] public int key { get; set; }
    public LeaderBoardGeneral_MainDBEntity? main { get; set; }
    [ProtoMember(20)] public int mainKey { get; set; }
    [ProtoMember(30)] public string receiverKey { get; set; } = "";
    [ProtoMember(40)] public bool hasReceivedReward { get; set; }
    [ProtoMember(50)] public DateTime receiveRewardTime { get; set; }
    [ProtoMember(60)] public int rank { get; set; }

    public LeaderBoardGeneral_RewardDBEntity() { }

    public LeaderBoardGeneral_RewardDBEntity(LeaderBoardGeneral_MainDBEntity main, string receiverKey, int rank) =>
        (this.main, mainKey, this.receiverKey, this.rank) = (main, main.key, receiverKey, rank);
}
