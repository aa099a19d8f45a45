/*
 * Answers a reward map move with the result code, the steps thrown and any direct reward.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class PlayerRewardMapMoveResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public int thisTimeStep;
    [ProtoMember(30)] public FinalRewardData? directRewards;

    public PlayerRewardMapMoveResponse() { }

    /// <summary>
    /// A refusal needs only its code: the steps then stay 0 and the reward null.
    /// </summary>
    public PlayerRewardMapMoveResponse(GameOPResultCode result, int thisTimeStep = 0, FinalRewardData? directRewards = null)
    {
        Result = result;
        this.thisTimeStep = thisTimeStep;
        this.directRewards = directRewards;
    }

    public override int Code => (int)RelayOperationCode.PlayerRewardMapMoveOperation;
}
