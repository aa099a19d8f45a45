/*
 * Sends the name of a reward item, which may be null, under an operation code that the response
 * shares.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class PrivilegePlayerSendFakeFinishAdRequest : RequestBase
{
    [ProtoMember(10)] public string? rewardItem;

    public PrivilegePlayerSendFakeFinishAdRequest() { }

    public PrivilegePlayerSendFakeFinishAdRequest(string? rewardItem) => this.rewardItem = rewardItem;

    public override int Code => (int)RelayOperationCode.PrivilegePlayerSendFakeFinishAdOperation;
}
