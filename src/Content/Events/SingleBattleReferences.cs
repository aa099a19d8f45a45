/*
 * Checks the single-battle seasons with their boards, bosses, rewards, score rules and buffs. It
 * also compares the first deck with the card bans, and makes sure that score rules name a method
 * that exists.
 */
namespace ZarnGame.Content;

internal sealed class SingleBattleReferences : IContentReferences
{
    /// <summary>
    /// Used as a constant pattern for the length of the reward pool; the message there spells the
    /// number out and has to change with it.
    /// </summary>
    private const int RewardSteps = 3;

    public void Check(ReferenceChecker check)
    {
        check.Each<SingleBattleMainExcelEntity>(row =>
        {
            // A looping run must end exactly one loop after its start: with a loop of 7 days, a
            // run from the 1st ends on the 8th. Runs that don't loop skip this rule.
            check.Require(!row.isLooping || (row.loopingTime > TimeSpan.Zero && row.endDate == row.startDate + row.loopingTime), "a run lasts one cycle");
            check.Require(row is { rewardPool.Count: RewardSteps, mapIdList.Count: > 0, enemyAIIdList.Count: > 0 }, "it needs a board, a boss and 3 rewards");
            check.Rows<RewardContentExcelEntity>(row.rewardPool);
            check.Rows<ArenaSettingExcelEntity>(row.mapIdList);
            check.Rows<AI_PersonalityExcelEntity>(row.enemyAIIdList);
            check.Row<LeaderboardExcelEntity>(row.LeadboardId);
            foreach (var group in row.pointRuleGroupList) check.Value<SingleBattle_PointExcelEntity>(static rule => rule.GroupId, group);
            foreach (var group in row.startBuffList) check.Value<SpeicalBuffGroupExcelEntity>(static buff => buff.groupId, group);
        });
        // Filled from the parameter row before the buffs are checked, as the ban rule reads it.
        // The ids stay text, so they are compared with cards in their printed form: "12:15"
        // clashes with a ban that lists card 12.
        List<string> firstDeck = [];
        check.Each<ParamExcelEntity>(row => firstDeck.AddRange(row.id == nameof(GameDefinitions.FirstDeck_1) ? row.value.Split(':') : []));
        check.Each<SpecialGeneralBuffExcelEntity>(buff => check.Require(
            buff.buffClass != nameof(BanCardClass) || !buff.cardWhiteList.Exists(card => firstDeck.Contains($"{card}")),
            "no card of the first deck is banned, for newcomers have few others"));
        check.Each<LeaderboardSocialExcelEntity>(row => check.Rows<RewardContentExcelEntity>(row.rewardPool));
        // GetMethod finds only public methods and heeds upper and lower case, so a score function
        // must stay public and keep the name that the table uses.
        check.Each<SingleBattle_PointExcelEntity>(rule =>
            check.Require(typeof(SingleBattlePointCalculateFunction).GetMethod(rule.FuctionName) != null, "it names a score function"));
    }
}
