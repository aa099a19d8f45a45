/*
 * Pushes a change around a match room to clients, with the matches to update on their side.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class KnockoutNotifyChangeEvent : EventBase
{
    [ProtoMember(10)] public EKnockoutNotifyType eKnockoutNotifyType;
    [ProtoMember(20)] public int seasonKey;
    [ProtoMember(30)] public List<KnockoutFightDBEntity> updateFightList = [];

    public KnockoutNotifyChangeEvent() { }

    public KnockoutNotifyChangeEvent(EKnockoutNotifyType eKnockoutNotifyType, int seasonKey = 0, List<KnockoutFightDBEntity>? updateFightList = null)
    {
        this.eKnockoutNotifyType = eKnockoutNotifyType;
        this.seasonKey = seasonKey;
        // Null becomes an empty list, so receivers can loop over it unchecked.
        this.updateFightList = updateFightList ?? [];
    }

    public override int Code => (int)RelayEventCode.KnockoutNotifyChangeEvent;

    /// <summary>
    /// The numbers are what is sent, so they must stay the same on both sides.
    /// </summary>
    public enum EKnockoutNotifyType
    {
        RoomCreate = 0,
        RoomNormalClose = 1,
        RoomJudgeClose = 2,
    }
}
