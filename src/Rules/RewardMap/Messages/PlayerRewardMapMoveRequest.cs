/*
 * Asks to play the reward map for one chest, and reports how the ad before it ended.
 * PlayerRewardMapMoveGOP takes a chest key and a rewarded flag like the ones carried here.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class PlayerRewardMapMoveRequest : RequestBase
{
    [ProtoMember(5)] public EAdHandleResultType adHandleType;
    [ProtoMember(10)] public string? adToken;
    [ProtoMember(20)] public int adKey;
    [ProtoMember(30)] public int chestKey;
    [ProtoMember(40)] public bool isRewarded;

    /// <summary>
    /// protobuf-net creates the message through this constructor and then fills the members.
    /// </summary>
    public PlayerRewardMapMoveRequest() { }

    public PlayerRewardMapMoveRequest(EAdHandleResultType adHandleType, string? adToken = null, int adKey = 0, int chestKey = 0, bool isRewarded = false)
    {
        this.adHandleType = adHandleType;
        this.adToken = adToken;
        this.adKey = adKey;
        this.chestKey = chestKey;
        this.isRewarded = isRewarded;
    }

    public override int Code => (int)RelayOperationCode.PlayerRewardMapMoveOperation;
}
