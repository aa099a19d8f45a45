/*
 * Returns the outcome of claiming a tournament reward: the updated place, the reward itself and
 * the chests that came with it.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class KnockoutGainRewardResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode resultCode;
    [ProtoMember(20)] public int seasonKey;
    [ProtoMember(30)] public KnockoutParticipateDBEntity? participate;
    [ProtoMember(110, IsRequired = true)] public FinalRewardData finalReward = new();
    [ProtoMember(120)] public List<ChestDBEntity> chests = [];

    public KnockoutGainRewardResponse() { }

    public KnockoutGainRewardResponse(
        GameOPResultCode resultCode,
        int seasonKey = 0,
        KnockoutParticipateDBEntity? participate = null,
        FinalRewardData? finalReward = null,
        List<ChestDBEntity>? chests = null)
    {
        this.resultCode = resultCode;
        this.seasonKey = seasonKey;
        this.participate = participate;
        // A missing reward or chest list becomes an empty one, so a refusal built from the code
        // alone can be read without null checks on them; participate does stay null.
        this.finalReward = finalReward ?? new();
        this.chests = chests ?? [];
    }

    public override int Code => (int)RelayOperationCode.KnockoutGainRewardOperation;
}
