/*
 * Asks to release the stored players with the given keys, optionally disconnecting them by force.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ReleaseStoragePlayerRequest : RequestBase
{
    [ProtoMember(10)] public List<string>? playerKeys;
    [ProtoMember(20)] public bool shouldForceDisconnect;

    public ReleaseStoragePlayerRequest() { }

    /// <summary>
    /// Forced disconnection is off unless the caller asks for it.
    /// </summary>
    public ReleaseStoragePlayerRequest(List<string>? playerKeys, bool shouldForceDisconnect = false)
    {
        this.playerKeys = playerKeys;
        this.shouldForceDisconnect = shouldForceDisconnect;
    }

    public override int Code => (int)RelayOperationCode.ReleaseStoragePlayerOperation;
}
