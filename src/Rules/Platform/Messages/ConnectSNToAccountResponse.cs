/*
 * Answers ConnectSNToAccountRequest under the same code, with a result and optionally an id, a
 * token and an expiry time.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ConnectSNToAccountResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public string? ConnectedSNID_OnlyForSNFriend;
    [ProtoMember(30)] public string? LongToken;
    [ProtoMember(40)] public DateTime expireTime;

    /// <summary>
    /// Must stay: OperationClient creates an instance this way to read its Code, and CreateResponse
    /// builds bare results with it.
    /// </summary>
    public ConnectSNToAccountResponse() { }

    public ConnectSNToAccountResponse(
        GameOPResultCode result,
        string? connectedSNIDOnlyForSNFriend = null,
        string? longToken = null,
        DateTime expireTime = default)
    {
        // With only a result given, both strings are null and expireTime is DateTime.MinValue.
        Result = result;
        ConnectedSNID_OnlyForSNFriend = connectedSNIDOnlyForSNFriend;
        LongToken = longToken;
        this.expireTime = expireTime;
    }

    public override int Code => (int)RelayOperationCode.ConnectSNToAccountOperation;
}
