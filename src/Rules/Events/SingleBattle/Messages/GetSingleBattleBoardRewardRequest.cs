/*
 * Asks for an event's board reward, picked by mainId and sequence, under the operation code that
 * GetSingleBattleBoardRewardResponse also returns.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetSingleBattleBoardRewardRequest : RequestBase
{
    [ProtoMember(10)] public string? mainId;
    [ProtoMember(20)] public int sequence;

    public GetSingleBattleBoardRewardRequest() { }

    public GetSingleBattleBoardRewardRequest(string? mainId, int sequence = 0)
    {
        this.mainId = mainId;
        this.sequence = sequence;
    }

    public override int Code => (int)RelayOperationCode.GetSingleBattleBoardRewardOperation;
}
