/*
 * Looks up a ticket quantity by arena and final rank and adds it to the conclusion as a player
 * item.
 */
namespace ZarnGame.Server;

/// <summary>The tickets for a place in a party battle.</summary>
public sealed class PartyTicketStep : ConclusionStep
{
    public override void AddTo(Conclusion conclusion)
    {
        var (mode, rating) = (conclusion.Outcome.Mode, conclusion.Rating);
        if (mode.RatingFlag != EBattleConclusionParam.ELO_Multi_FFA) return;
        // The arena is that of the rating after the battle, unlike in DailyDropStep. A pair
        // without a row pays nothing.
        if (FFAArenaRewardExcelManager.Instance.GetDataByLvRank(mode.ArenaOf(rating.afterElo).arenaLv, rating.rank) is not { } row) return;
        conclusion.AddReward(EBattleConclusionParam.Reward_FFATicket, new SingleFinalRewardData
        {
            rewardType = FinalRewardType.PlayerItem, stringParam = GameDefinitions.Instance.MULTI_PVP_REWARD_ITEM, quantity = row.ticketQuantity,
        });
    }
}
