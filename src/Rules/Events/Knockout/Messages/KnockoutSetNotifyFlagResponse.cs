/*
 * Answers a change of a notification flag with a result code, the season and the kind of
 * notification, using the request's own enum; the reminder itself is not sent back.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class KnockoutSetNotifyFlagResponse : ResponseBase
{
    [ProtoMember(5)] public GameOPResultCode resultCode;
    [ProtoMember(10)] public int seasonKey;
    [ProtoMember(40)] public KnockoutSetNotifyFlagRequest.EKONotifyFlagType notifyType;

    public KnockoutSetNotifyFlagResponse() { }

    public KnockoutSetNotifyFlagResponse(GameOPResultCode resultCode, int seasonKey = 0, KnockoutSetNotifyFlagRequest.EKONotifyFlagType notifyType = default)
    {
        this.resultCode = resultCode;
        this.seasonKey = seasonKey;
        // Defaults to Sign, so a reply built from the code alone does not tell which kind was
        // asked for.
        this.notifyType = notifyType;
    }

    public override int Code => (int)RelayOperationCode.KnockoutSetNotifyFlagOperation;
}
