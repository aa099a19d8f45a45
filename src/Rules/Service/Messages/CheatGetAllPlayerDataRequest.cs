/*
 * Asks for a player's whole data, identified by login data.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class CheatGetAllPlayerDataRequest : RequestBase
{
    [ProtoMember(10)] public LoginData? loginData;

    public CheatGetAllPlayerDataRequest() { }

    /// <summary>
    /// Null is replaced by an empty LoginData, so the field is set either way.
    /// </summary>
    public CheatGetAllPlayerDataRequest(LoginData? loginData) => this.loginData = loginData ?? new LoginData();

    public override int Code => (int)RelayOperationCode.CheatGetAllDataOperation;
}
