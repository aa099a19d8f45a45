/*
 * Announces new missions, one or several; the constructor for a single mission wraps it in a list
 * and passes it on.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class UpdateNewMissionEvent : EventBase
{
    /// <summary>
    /// Starts as an empty list because protobuf sends nothing for one; without this, a receiver
    /// would find null.
    /// </summary>
    [ProtoMember(10)] public List<PlayerMissionDBEntity> missions = [];
    [ProtoMember(20)] public bool shouldRefrenRemainMissionTime;

    public UpdateNewMissionEvent() { }

    public UpdateNewMissionEvent(List<PlayerMissionDBEntity>? missions, bool shouldRefrenRemainMissionTime = false)
    {
        this.missions = missions ?? [];
        this.shouldRefrenRemainMissionTime = shouldRefrenRemainMissionTime;
    }

    public UpdateNewMissionEvent(PlayerMissionDBEntity mission, bool shouldRefrenRemainMissionTime = false)
        : this([mission], shouldRefrenRemainMissionTime) { }

    public override int Code => (int)RelayEventCode.UpdateNewMissionEvent;
}
