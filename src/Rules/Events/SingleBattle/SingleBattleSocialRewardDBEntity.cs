/*
 * Records that a player received a sharing reward, with the event key, social type and reward type
 * that GetLeaderBoardSocialRewardRequest also carries.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A reward for sharing an event.</summary>
[ProtoContract]
public class SingleBattleSocialRewardDBEntity
{
    [ProtoMember(10)] public int mainKey { get; set; }
    [ProtoMember(20)] public DateTime getTime { get; set; }
    [ProtoMember(30)] public string playerKey { get; set; } = "";
    [ProtoMember(50)] public ESocialType socialType { get; set; }
    [ProtoMember(60)] public ESocialRewardType rewardType { get; set; }
    /// <summary>
    /// Not nullable here, unlike strParam in the request.
    /// </summary>
    [ProtoMember(70)] public string strParam { get; set; } = "";
}
