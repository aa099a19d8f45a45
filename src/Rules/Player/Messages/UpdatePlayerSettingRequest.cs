/*
 * Sends the player's settings as one whole record, not as single changes;
 * UpdatePlayerSettingResponse carries the result.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class UpdatePlayerSettingRequest : RequestBase
{
    [ProtoMember(10)] public PlayerSettingDBEntity? playerSetting;

    public UpdatePlayerSettingRequest() { }

    public UpdatePlayerSettingRequest(PlayerSettingDBEntity? playerSetting) => this.playerSetting = playerSetting;

    public override int Code => (int)RelayOperationCode.UpdatePlayerSettingOperation;
}
