/*
 * Answers a LogOutRequest under the same operation code, with nothing but a result added.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class LogOutResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;

    public LogOutResponse() { }

    public LogOutResponse(GameOPResultCode result) => Result = result;

    public override int Code => (int)RelayOperationCode.LogOutOperation;
}
