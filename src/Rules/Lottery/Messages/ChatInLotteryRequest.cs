/*
 * Carries a lottery chat action and an optional text as protobuf data, under the same operation
 * code as ChatInLotteryResponse. The parameterless constructor serves deserialization.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ChatInLotteryRequest : RequestBase
{
    [ProtoMember(10)] public ELotteryChatOpMode opMode;
    [ProtoMember(20)] public string? strParam;

    public ChatInLotteryRequest() { }

    public ChatInLotteryRequest(ELotteryChatOpMode opMode, string? strParam = null)
    {
        this.opMode = opMode;
        this.strParam = strParam;
    }

    public override int Code => (int)RelayOperationCode.ChatInLotteryOperation;
}
