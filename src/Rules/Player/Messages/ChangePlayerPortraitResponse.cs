/*
 * Reports how a portrait change went, as a single result code.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ChangePlayerPortraitResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;

    public ChangePlayerPortraitResponse() { }

    public ChangePlayerPortraitResponse(GameOPResultCode result) => Result = result;

    /// <summary>
    /// Equal to the code of ChangePlayerPortraitRequest, which ties the answer to its request.
    /// </summary>
    public override int Code => (int)RelayOperationCode.ChangePlayerPortraitOperation;
}
