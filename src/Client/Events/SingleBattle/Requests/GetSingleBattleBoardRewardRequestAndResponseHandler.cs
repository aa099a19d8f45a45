/*
 * Asks for the reward of a single-battle board, named by the event's main ID and a sequence
 * number, and on success passes the final reward and the chests to BoardRewards.
 */
namespace ZarnGame.Client;

public sealed class GetSingleBattleBoardRewardRequestAndResponseHandler(
    string mainId, int sequence, Action<GetSingleBattleBoardRewardResponse>? callback = null)
    : TemplateRequestAndResponseHandler<GetSingleBattleBoardRewardResponse>(callback)
{
    public override void Send() => Send(new GetSingleBattleBoardRewardRequest(mainId, sequence));

    protected override void OnSuccess(GetSingleBattleBoardRewardResponse response) => BoardRewards.Apply(response.finalReward, response.chests);
}
