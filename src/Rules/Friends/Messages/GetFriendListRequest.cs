/*
 * Asks for the friend list; the operation code says everything needed.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetFriendListRequest : RequestBase
{
    public override int Code => (int)RelayOperationCode.GetFriendListOperation;
}
