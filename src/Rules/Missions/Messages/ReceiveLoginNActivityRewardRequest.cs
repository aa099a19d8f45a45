/*
 * Asks for the next reward of the login event named by activitySubName; a null name is left out
 * when written and arrives as null.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ReceiveLoginNActivityRewardRequest : RequestBase
{
    [ProtoMember(10)] public string? activitySubName;

    public ReceiveLoginNActivityRewardRequest() { }

    public ReceiveLoginNActivityRewardRequest(string? activitySubName) => this.activitySubName = activitySubName;

    public override int Code => (int)RelayOperationCode.ReceiveLoginNActivityRewardOperation;
}
