/*
 * Asks for server-recommended friends and adds only an operation code to its base.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetServerRecommendFriendDataRequest : RequestBase
{
    public override int Code => (int)RelayOperationCode.GetServerRecommendFriendData;
}
