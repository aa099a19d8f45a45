/*
 * Asks for the small data of friends, under the operation code its response shares.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetFriendsSmallDataRequest : RequestBase
{
    // Not sent.
    public string? playerKey;

    public override int Code => (int)RelayOperationCode.GetFriendsSmallDataOperation;
}
