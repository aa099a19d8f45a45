/*
 * Lists rewards for social actions, each tied to one kind of network and one kind of reward, with
 * the reward ids in a pool.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A reward for sharing.</summary>
[ProtoContract]
public class LeaderboardSocialExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string id { get; init; } = "";
    [ProtoMember(20)] public ESocialType socialType { get; init; }
    [ProtoMember(30)] public ESocialRewardType rewardType { get; init; }
    [ProtoMember(60)] public List<string> rewardPool { get; init; } = [];

    public override string ID => id;
}

public sealed class LeaderboardSocialExcelManager : ExcelManager<LeaderboardSocialExcelManager, LeaderboardSocialExcelEntity, string>
{
    /// <summary>
    /// Both values must match exactly. None is no wildcard: it finds only rows that hold None
    /// themselves. Without a match the list is empty.
    /// </summary>
    public List<LeaderboardSocialExcelEntity> GetAllLegalData(ESocialType socialType, ESocialRewardType rewardType) =>
        GetList().FindAll(row => row.socialType == socialType && row.rewardType == rewardType);
}

public enum ESocialType
{
    None,
    SocialNet,
    ChatNet,
}

public enum ESocialRewardType
{
    None,
    DailyShare,
    PeriodicParticipate,
}
