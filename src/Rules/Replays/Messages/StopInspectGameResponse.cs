/*
 * Reply to StopInspectGameRequest under the same operation code; the result is the only member it
 * adds.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class StopInspectGameResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;

    public StopInspectGameResponse() { }

    public StopInspectGameResponse(GameOPResultCode result) => Result = result;

    public override int Code => (int)RelayOperationCode.StopInspectGameOperation;
}
