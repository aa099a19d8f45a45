/*
 * Answers a CancelNewMessageRedHintRequest with a result and, optionally, the friend's id. Both
 * messages share one operation code, and friendID is null when only a result is given.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class CancelNewMessageRedHintResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public string? friendID;

    public CancelNewMessageRedHintResponse() { }

    public CancelNewMessageRedHintResponse(GameOPResultCode result, string? friendID = null)
    {
        Result = result;
        this.friendID = friendID;
    }

    public override int Code => (int)RelayOperationCode.CancelNewMessageRedHintOperation;
}
