/*
 * Answers a GetLeaderBoardSocialRewardRequest with a result code, the social reward record and
 * what was gained.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetLeaderBoardSocialRewardResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode resultCode;
    [ProtoMember(20)] public SingleBattleSocialRewardDBEntity? socialDB;
    [ProtoMember(110, IsRequired = true)] public FinalRewardData finalReward = new();
    [ProtoMember(120)] public List<ChestDBEntity> chests = [];

    public GetLeaderBoardSocialRewardResponse() { }

    public GetLeaderBoardSocialRewardResponse(
        GameOPResultCode resultCode,
        SingleBattleSocialRewardDBEntity? socialDB = null,
        FinalRewardData? finalReward = null,
        List<ChestDBEntity>? chests = null)
    {
        // With a result code alone, socialDB stays null but finalReward and chests become empty
        // objects, so a reader of a refusal needs a null check only for the record.
        this.resultCode = resultCode;
        this.socialDB = socialDB;
        this.finalReward = finalReward ?? new();
        this.chests = chests ?? [];
    }

    public override int Code => (int)RelayOperationCode.GetSingleBattleSocialRewardOperation;
}
