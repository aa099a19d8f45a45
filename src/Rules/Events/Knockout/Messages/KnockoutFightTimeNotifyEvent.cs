/*
 * Pushes match reminders of one season to a client, without a request before it.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class KnockoutFightTimeNotifyEvent : EventBase
{
    [ProtoMember(20)] public int seasonKey;
    /// <summary>
    /// May be null: the constructor allows it, and an empty list also arrives as null.
    /// </summary>
    [ProtoMember(30)] public List<KnockoutFightNotifyDBEntity>? listNotify;

    public KnockoutFightTimeNotifyEvent() { }

    public KnockoutFightTimeNotifyEvent(int seasonKey, List<KnockoutFightNotifyDBEntity>? listNotify = null)
    {
        this.seasonKey = seasonKey;
        this.listNotify = listNotify;
    }

    public override int Code => (int)RelayEventCode.KnockoutFightTimeNotifyEvent;
}
