/*
 * Answers a dice skin change with the result and a skin kind, which is Dice unless the caller
 * passes another; request and answer share one operation code.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ChangePlayerDiceSkinResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public ChangeDiceSkinRequestType requestType;

    public ChangePlayerDiceSkinResponse() { }

    public ChangePlayerDiceSkinResponse(GameOPResultCode result, ChangeDiceSkinRequestType requestType = default)
    {
        Result = result;
        this.requestType = requestType;
    }

    public override int Code => (int)RelayOperationCode.ChangePlayerDiceSkinOperation;
}
