/*
 * Ends a chest's opening: it reads the stored content, settles the player's choices and applies
 * the resulting reward.
 */
namespace ZarnGame.Server;

public sealed class FinishOpenChestHandler : RequestHandler<FinishOpenChestRequest, FinishOpenChestResponse>
{
    protected override GameOPResultCode Handle(FinishOpenChestRequest request, FinishOpenChestResponse response, Account sender)
    {
        var choices = request.selectionForChest ?? new();
        var result = Get<ChestTable>().Open(sender, new FinishOpenChestGOP(request.chestKey), out var content);
        // Without content, the result keeps the refusal from Open.
        if (content != null) result = FinalRewardFunction.CompleteChoices(content, choices);
        if (!result.IsGeneralSuccsess()) return result;

        // Removed only once the choices are accepted, so refused ones leave the stored roll in
        // place.
        Get<ChestTable>().Remove(request.chestKey);
        response.rewardData = FinalRewardFunction.GetFromChest(content, choices);
        Get<MissionProgress>().CountOpenedChest(sender, response.rewardData!);
        return new ApplyFinalRewardGOP(response.rewardData).execute(sender.Data);
    }
}
