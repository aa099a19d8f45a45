/*
 * Returns the number of logged-in players with a result code.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetLoginPlayersResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode result;
    [ProtoMember(20)] public int loginPlayerCount;

    public GetLoginPlayersResponse() { }

    /// <summary>
    /// The count defaults to 0, so read the code first to tell a failure from an empty server.
    /// </summary>
    public GetLoginPlayersResponse(GameOPResultCode result, int loginPlayerCount = 0)
    {
        this.result = result;
        this.loginPlayerCount = loginPlayerCount;
    }

    public override int Code => (int)RelayOperationCode.GetLoginPlayersOperation;
}
