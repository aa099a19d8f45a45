/*
 * Checks that the tables for union donations, shared gifts and locations fit together; the
 * donation events must be read before the arenas, because they gather the rarities that the arena
 * step looks up.
 */
namespace ZarnGame.Content;

internal sealed class UnionReferences : IContentReferences
{
    public void Check(ReferenceChecker check)
    {
        HashSet<string> askable = [];
        check.Each<DonationEventExcelEntity>(row =>
        {
            check.Require(row.rarityAvailable.Count == row.requestTimesPerDay.Count, "each rarity needs its number of requests");
            // An empty list of days passes too.
            check.Require(row.dayOfEvent.TrueForAll(static day => Enum.IsDefined((DayOfWeek)day)), "days are 0 (Sunday) to 6");
            foreach (var rarity in row.rarityAvailable) check.Value<DonationRewardExcelEntity>(static reward => $"{reward.donateCardRarityType}", rarity);
            askable.UnionWith(row.rarityAvailable);
        });
        check.Each<ArenaExcelEntity>(arena =>
        {
            if (arena is not { arenaType: EArenaType.Standard, arenaLv: > 0 }) return;
            check.Value<UnionDonationPointExcelEntity>(static row => $"{row.level}", $"{arena.arenaLv}");
            // Rarities are pooled over the events, so two rarities and three standard arena levels
            // look up six pairs.
            foreach (var rarity in askable)
                check.Value<UnionDonationExcelEntity>(static row => $"{row.rarityType} at level {row.level}", $"{rarity} at level {arena.arenaLv}");
        });
        check.Each<UnionSharedGiftExcelEntity>(row => check.Rows<RewardContentExcelEntity>(row.rewardList));

        var nextLocation = 0;
        // The order of rows counts as well: ids 0, 2, 1 fail at the second row, where 1 is
        // expected.
        check.Each<LocationExcelEntity>(row => check.Require(row.id == nextLocation++, "locations are numbered from 0 without a gap"));
    }
}
