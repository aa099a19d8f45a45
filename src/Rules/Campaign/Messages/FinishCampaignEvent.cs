/*
 * Reports the end of a campaign battle with a result code and, where there are any, the campaign
 * record, the reward and an ordinary finish event. Code identifies the event to the relay.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class FinishCampaignEvent : EventBase
{
    [ProtoMember(10)] public GameOPResultCode resultCode;
    [ProtoMember(20)] public PlayerCampaignDBEntity? campaignDBEntity;
    [ProtoMember(30)] public FinalRewardData? finalReward;
    [ProtoMember(40)] public FinishBattleEvent? fakeNormalFinishBattleEventData;

    /// <summary>
    /// protobuf-net creates the object through this constructor and then fills the members, so it
    /// must stay beside the one with parameters.
    /// </summary>
    public FinishCampaignEvent() { }

    public FinishCampaignEvent(
        GameOPResultCode resultCode,
        PlayerCampaignDBEntity? campaignDBEntity = null,
        FinalRewardData? finalReward = null,
        FinishBattleEvent? fakeNormalFinishBattleEventData = null)
    {
        this.resultCode = resultCode;
        this.campaignDBEntity = campaignDBEntity;
        this.finalReward = finalReward;
        this.fakeNormalFinishBattleEventData = fakeNormalFinishBattleEventData;
    }

    public override int Code => (int)RelayEventCode.FinishCampaignEvent;
}
