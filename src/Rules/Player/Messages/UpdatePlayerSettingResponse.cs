/*
 * Answers UpdatePlayerSettingRequest with a result code alone; the settings themselves are not
 * returned.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class UpdatePlayerSettingResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode resultCode;

    public UpdatePlayerSettingResponse() { }

    public UpdatePlayerSettingResponse(GameOPResultCode resultCode) => this.resultCode = resultCode;

    public override int Code => (int)RelayOperationCode.UpdatePlayerSettingOperation;
}
