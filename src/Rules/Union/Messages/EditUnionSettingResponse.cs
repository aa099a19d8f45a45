/*
 * Answers EditUnionSettingRequest with a result code; the union's settings as they now stand are
 * not included.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class EditUnionSettingResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;

    public EditUnionSettingResponse() { }

    public EditUnionSettingResponse(GameOPResultCode result) => Result = result;

    public override int Code => (int)RelayOperationCode.EditUnionSettingOperation;
}
