/*
 * Carries a rewarded ad's record, which may be null, under its event code; the empty constructor
 * serves protobuf deserialisation.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class FinishRewardedAdEvent : EventBase
{
    [ProtoMember(10)] public RewardedAdRecordDBEntity? adRecord;

    public FinishRewardedAdEvent() { }

    public FinishRewardedAdEvent(RewardedAdRecordDBEntity? adRecord) => this.adRecord = adRecord;

    public override int Code => (int)RelayEventCode.FinishRewardedAdEvent;
}
