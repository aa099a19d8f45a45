/*
 * Asks for a reward of the chain of the given type. It names no step, since
 * ReceiveMissionChainRewardGOP takes that from the player's own chain record.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ReceiveMissionChainRewardRequest : RequestBase
{
    [ProtoMember(10)] public EMissionChainType missionChainType;

    public ReceiveMissionChainRewardRequest() { }

    public ReceiveMissionChainRewardRequest(EMissionChainType missionChainType) => this.missionChainType = missionChainType;

    public override int Code => (int)RelayOperationCode.ReceiveMissionChainRewardOperation;
}
