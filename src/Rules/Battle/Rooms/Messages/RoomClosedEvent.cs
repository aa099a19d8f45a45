using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

/// <summary>A battle room has been closed without a result, and the player gets back what the battle has cost.</summary>
[ProtoContract]
public sealed class RoomClosedEvent : EventBase
{
    [ProtoMember(10)] public int roomId;
    [ProtoMember(20)] public int returnedDiamonds;

    /// <summary>The count with the returned permission; -1 if the battle has cost none.</summary>
    [ProtoMember(30, IsRequired = true)] public int storyPermissionCount = -1;

    public override int Code => (int)RelayEventCode.RoomClosedEvent;
}
