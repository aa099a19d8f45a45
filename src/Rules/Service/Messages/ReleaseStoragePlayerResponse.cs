/*
 * Returns a result code and a count for a request to release stored players.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ReleaseStoragePlayerResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode result;
    [ProtoMember(20)] public int count;

    public ReleaseStoragePlayerResponse() { }

    /// <summary>
    /// The count stays 0 if only a code is given.
    /// </summary>
    public ReleaseStoragePlayerResponse(GameOPResultCode result, int count = 0)
    {
        this.result = result;
        this.count = count;
    }

    public override int Code => (int)RelayOperationCode.ReleaseStoragePlayerOperation;
}
