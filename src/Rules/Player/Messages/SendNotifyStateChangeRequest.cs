using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

/// <summary>Asks the server to tell friends and union members the player's current status.</summary>
[ProtoContract]
public sealed class SendNotifyStateChangeRequest : RequestBase
{
    [ProtoMember(10)] public int dumb;

    public SendNotifyStateChangeRequest() { }

    public SendNotifyStateChangeRequest(int dumb) => this.dumb = dumb;

    public override int Code => (int)RelayOperationCode.SendNotifyStateChangeOperation;
}
