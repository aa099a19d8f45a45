/*
 * Asks to set a player's flag to a text value, or to clear it.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class SetPlayerFlagRequest : RequestBase
{
    [ProtoMember(10)] public string? flagKeyName;
    [ProtoMember(20)] public string? flagValue;
    [ProtoMember(30)] public bool isClearFlag;

    public SetPlayerFlagRequest() { }

    /// <summary>
    /// The flag's name alone gives a null value and isClearFlag false; clearing must be asked for
    /// explicitly.
    /// </summary>
    public SetPlayerFlagRequest(string? flagKeyName, string? flagValue = null, bool isClearFlag = false)
    {
        this.flagKeyName = flagKeyName;
        this.flagValue = flagValue;
        this.isClearFlag = isClearFlag;
    }

    public override int Code => (int)RelayOperationCode.SetPlayerFlagOperation;
}
