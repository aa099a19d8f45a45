/*
 * Stores one run of a battle event under its own key, with its start and end, and looks up the
 * event's table row by eventId at each call.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>When a battle event runs.</summary>
[ProtoContract]
public class BattleEventRecordDBEntity
{
    private const int DefaultEvent = 1;

    [ProtoMember(1)] public int eventRecordKey { get; set; }
    [ProtoMember(10)] public int eventId { get; set; }
    [ProtoMember(20)] public DateTime startTime { get; set; }
    [ProtoMember(30)] public DateTime endTime { get; set; }

    public BattleEventExcelEntity? GetBattleEvent() => BattleEventExcelManager.Instance.GetDataByID(eventId);

    /// <summary>
    /// Tests the event, not the run, so several runs can be default.
    /// </summary>
    public bool IsDefaultEvent() => eventId == DefaultEvent;

    public override string ToString() => $"Id={eventId}, Time = {startTime} ~ {endTime}";
}
