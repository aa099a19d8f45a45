/*
 * Asks to update the notification flag of either the sign-up or a near match, chosen by
 * notifyType, with the reminder concerned as optional data.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class KnockoutSetNotifyFlagRequest : RequestBase
{
    [ProtoMember(10)] public int seasonKey;
    [ProtoMember(40)] public EKONotifyFlagType notifyType;
    [ProtoMember(50)] public KnockoutFightNotifyDBEntity? fightNotify;

    public KnockoutSetNotifyFlagRequest() { }

    /// <summary>
    /// Given just a season, the request means Sign, the zero value, and carries no reminder.
    /// </summary>
    public KnockoutSetNotifyFlagRequest(int seasonKey, EKONotifyFlagType notifyType = default, KnockoutFightNotifyDBEntity? fightNotify = null)
    {
        this.seasonKey = seasonKey;
        this.notifyType = notifyType;
        this.fightNotify = fightNotify;
    }

    public override int Code => (int)RelayOperationCode.KnockoutSetNotifyFlagOperation;

    public override string ToString() => $"seasonKey={seasonKey} notifyType={notifyType}";

    public enum EKONotifyFlagType
    {
        Sign = 0,
        NearFight = 1,
    }
}
