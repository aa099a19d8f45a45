/*
 * Reports the outcome of a character skin hint update as a result code, without repeating the
 * character or the skins.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class UpdateNewCharSkinHintResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;

    public UpdateNewCharSkinHintResponse() { }

    public UpdateNewCharSkinHintResponse(GameOPResultCode result) => Result = result;

    public override int Code => (int)RelayOperationCode.UpdateNewCharSkinHintOperation;
}
