/*
 * Asks for the reward for sharing an event, given the event's key, the social type and the reward
 * type. Its Code is the same as that of GetLeaderBoardSocialRewardResponse, which ties the two
 * together.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetLeaderBoardSocialRewardRequest : RequestBase
{
    [ProtoMember(1)] public int mainKey;
    [ProtoMember(20)] public ESocialType socialType;
    [ProtoMember(30)] public ESocialRewardType rewardType;
    [ProtoMember(40)] public string? strParam;

    /// <summary>
    /// Protobuf creates the object through this constructor and then fills the fields.
    /// </summary>
    public GetLeaderBoardSocialRewardRequest() { }

    public GetLeaderBoardSocialRewardRequest(int mainKey, ESocialType socialType = default, ESocialRewardType rewardType = default, string? strParam = null)
    {
        this.mainKey = mainKey;
        this.socialType = socialType;
        this.rewardType = rewardType;
        this.strParam = strParam;
    }

    public override int Code => (int)RelayOperationCode.GetSingleBattleSocialRewardOperation;
}
