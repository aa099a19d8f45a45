/*
 * Asks for one player's details by ID, optionally with a flag and a name for overriding the
 * player's name.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetOtherPlayerInfoRequest : RequestBase
{
    [ProtoMember(10)] public string? playerID;
    [ProtoMember(20)] public bool shouldOverridePlayerName;
    [ProtoMember(30)] public string? aiPlayerName;

    public GetOtherPlayerInfoRequest() { }

    /// <summary>
    /// With the ID alone, the override flag is false and the name null, so the request asks for no
    /// override.
    /// </summary>
    public GetOtherPlayerInfoRequest(string? playerID, bool shouldOverridePlayerName = false, string? aiPlayerName = null)
    {
        this.playerID = playerID;
        this.shouldOverridePlayerName = shouldOverridePlayerName;
        this.aiPlayerName = aiPlayerName;
    }

    public override int Code => (int)RelayOperationCode.GetOtherPlayerInfoOperation;
}
