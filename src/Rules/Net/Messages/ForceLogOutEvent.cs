using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

/// <summary>The server ends this login, for example because the account logged in elsewhere.</summary>
[ProtoContract]
public sealed class ForceLogOutEvent : EventBase
{
    [ProtoMember(10)] public GameOPResultCode Result;

    public ForceLogOutEvent() { }

    public ForceLogOutEvent(GameOPResultCode result) => Result = result;

    public override int Code => (int)RelayEventCode.DuplicatePlayerEvent;
}
