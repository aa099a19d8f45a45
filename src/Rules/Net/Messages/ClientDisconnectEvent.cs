using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

/// <summary>Raised by the client itself when its connection drops.</summary>
[ProtoContract]
public sealed class ClientDisconnectEvent : EventBase
{
    [ProtoMember(10)] public GameOPResultCode Result;

    public ClientDisconnectEvent() { }

    public ClientDisconnectEvent(GameOPResultCode result) => Result = result;

    public override int Code => (int)RelayEventCode.ClientDisconnectEvent;
}
