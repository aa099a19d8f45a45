/*
 * Runs the reset operation in the union, then settles price and gathered cards in a single bill,
 * so that one Grant call applies both.
 */
namespace ZarnGame.Server;

/// <summary>Ends the sender's request early. They pay, and get the copies that it has gathered so far.</summary>
public sealed class UnionCard_ResetCooldownHandler : RequestHandler<UnionCard_ResetCooldownRequest, UnionCard_ResetCooldownResponse>
{
    protected override GameOPResultCode Handle(UnionCard_ResetCooldownRequest request, UnionCard_ResetCooldownResponse response, Account sender)
    {
        var reset = new UnionCard_ResetCooldownGOP();
        if (Get<Unions>().Execute(sender, reset) is var allowed and not GameOPResultCode.Success) return allowed;

        // The price is entered as a negative reward: 30 diamonds become a quantity of -30.
        var bill = new FinalRewardData { rewards = [new() { rewardType = FinalRewardType.Diamond, quantity = -reset.requireDiamond }] };
        if (sender.Data.unionAskingCard is { } own)
        {
            // Copies already received are not collected twice, and an empty collection adds
            // nothing to the bill.
            if (!own.isAlreadyRecieve && own.Collect() is { quantity: > 0 } gathered) bill.rewards.Add(gathered);
            own.HasSpeedUp = true;
            Get<CardRequests>().CloseOwn(sender);
        }
        response.record = sender.Data.unionAskingCard;
        response.rewardDataToApply = Get<Rewards>().Grant(sender, bill).Rewards;
        return GameOPResultCode.Success;
    }
}
