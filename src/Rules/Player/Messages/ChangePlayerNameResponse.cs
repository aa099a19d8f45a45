/*
 * Answers a name change with a result code, under the same operation code as
 * ChangePlayerNameRequest.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ChangePlayerNameResponse : ResponseBase
{
    /// <summary>
    /// Zero when unset, which IsGeneralSuccsess doesn't count as success.
    /// </summary>
    [ProtoMember(10)] public GameOPResultCode Result;

    public ChangePlayerNameResponse() { }

    public ChangePlayerNameResponse(GameOPResultCode result) => Result = result;

    public override int Code => (int)RelayOperationCode.ChangePlayerNameOperation;
}
