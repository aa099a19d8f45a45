/*
 * Answers a ChatInLotteryRequest under the same operation code, with a result and the chat action.
 * If opMode is left out, it is Join, the enum's 0.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ChatInLotteryResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public ELotteryChatOpMode opMode;

    public ChatInLotteryResponse() { }

    public ChatInLotteryResponse(GameOPResultCode result, ELotteryChatOpMode opMode = default)
    {
        Result = result;
        this.opMode = opMode;
    }

    public override int Code => (int)RelayOperationCode.ChatInLotteryOperation;
}
