/*
 * Asks to set a value under a flag name with an operation code of its own; unlike
 * SetPlayerFlagRequest, it has no field for clearing.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class SetPlayerMultiFlagRequest : RequestBase
{
    [ProtoMember(10)] public string? flagKeyName;
    [ProtoMember(20)] public string? flagValue;

    public SetPlayerMultiFlagRequest() { }

    public SetPlayerMultiFlagRequest(string? flagKeyName, string? flagValue = null)
    {
        this.flagKeyName = flagKeyName;
        this.flagValue = flagValue;
    }

    public override int Code => (int)RelayOperationCode.SetPlayerMultiFlagOperation;
}
