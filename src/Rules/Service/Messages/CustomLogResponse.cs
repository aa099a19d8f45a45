/*
 * Acknowledges a custom log request.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class CustomLogResponse : ResponseBase
{
    /// <summary>
    /// Starts as Success, so a response made without arguments reports success.
    /// </summary>
    [ProtoMember(10)] public GameOPResultCode result = GameOPResultCode.Success;

    public CustomLogResponse() { }

    public CustomLogResponse(GameOPResultCode result) => this.result = result;

    public override int Code => (int)RelayOperationCode.CustomLogOperation;
}
