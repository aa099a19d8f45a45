using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

/// <summary>Raised by the client itself when it cannot connect.</summary>
[ProtoContract]
public sealed class ClientFailToConnectEvent : EventBase
{
    [ProtoMember(10)] public GameOPResultCode Result;

    public ClientFailToConnectEvent() { }

    public ClientFailToConnectEvent(GameOPResultCode result) => Result = result;

    public override int Code => (int)RelayEventCode.ClientFailToConnectEvent;
}
