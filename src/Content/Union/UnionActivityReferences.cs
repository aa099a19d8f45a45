/*
 * Checks the rows of union activities and of the two kinds of event they lead to, shopping and
 * territory fights. Check covers the schedule and the link to the event's main table, then
 * CheckShopping and CheckTerritory follow each event down to its stages, rewards and sprites.
 * Links go through the checker's Row, Rows, Sprite and Text, while rules between fields go through
 * Require with a message that states the rule.
 */
namespace ZarnGame.Content;

internal sealed class UnionActivityReferences : IContentReferences
{
    private const string Icons = "Sprite/UnionEventIcon/";

    public void Check(ReferenceChecker check)
    {
        check.Each<UnionActivityExcelEntity>(row =>
        {
            check.Row<LeaderboardExcelEntity>(row.leaderboardId);
            // The activity type decides which table activitySubId points into; for other types the
            // value is not checked here.
            if (row.activityType == EUnionActivityType.ShoppingEvent) check.Row<ShoppingActivityMainExcelEntity>(row.activitySubId);
            if (row.activityType == EUnionActivityType.TerritoryFightEvent) check.Row<TerritoryFightMainExcelEntity>(row.activitySubId);
            // The end date covers the first run only: a start at 10:00 with a running time of two
            // hours needs an end at 12:00, also when the activity loops.
            check.Require(row.endDate == row.startDate + row.totalRunningTime, "the first run ends with its reward phase");
            check.Require(!row.isLooping || row.restInterval > TimeSpan.Zero, "a looping activity rests between its runs");
        });
        check.Each<UnionNewsTickerExcelEntity>(row => check.Row<UnionActivityExcelEntity>(row.unionActivityID));
        CheckShopping(check);
        CheckTerritory(check);
    }

    private static void CheckShopping(ReferenceChecker check)
    {
        // Both collections are filled by the passes over components and boss fights and read by
        // the later passes over targets and activities, so the order of the passes matters.
        List<ShoppingActComponentExcelEntity> components = [];
        Dictionary<string, EGuildBossFightIngredientType> yields = [];
        check.Each<ShoppingActComponentExcelEntity>(row =>
        {
            components.Add(row);
            check.Row<ShoppingActTargetExcelEntity>(row.targetId);
            check.Sprite(Icons, row.itemImage);
        });
        check.Each<ShoppingActTargetExcelEntity>(row =>
        {
            check.Sprite(Icons, row.targetImage);
            // Sorting first lets the components stand in any order: 3, 1, 2 passes, while 1, 2, 2
            // or a fourth component fails.
            check.Require(
                components.Where(component => component.targetId == row.id).Select(static component => component.index).Order().SequenceEqual([1, 2, 3]),
                "a target needs the components 1, 2 and 3");
        });
        check.Each<UnionBossFightExcelEntity>(row =>
        {
            yields[row.stageId] = row.ingredientType;
            check.Rows<SpecialGeneralBuffExcelEntity>([.. row.playerDefaultBuffs, .. row.bossDefaultBuffs]);
            check.Row<ArenaSettingExcelEntity>(row.mapId);
            check.Row<AI_PersonalityExcelEntity>(row.enemyAIId);
            check.Rows<MapSlotExcelEntity>(row.shopTileIDList);
            // The three lists are parallel, so a tile without a price or an amount shows up as a
            // difference in length.
            check.Require(
                row.shopSlotRequireManaList.Count == row.shopTileIDList.Count && row.shopSlotGainIngredient.Count == row.shopTileIDList.Count,
                "every shop needs a price and an amount");
        });
        check.Each<ShoppingActivityMainExcelEntity>(row =>
        {
            check.Rows<ShoppingActTargetExcelEntity>(row.targetIdList);
            check.Rows<UnionBossFightExcelEntity>(row.openStageList);
            var offered = row.openStageList.Select(yields.GetValueOrDefault).ToList();
            // Components of targets outside this activity are passed over. If a listed target
            // needs three ingredients and the open stages yield only two of them, the rule fails.
            // The count is tested separately because an empty target list would satisfy the rest.
            check.Require(
                row.targetIdList.Count > 0 && components.TrueForAll(part => !row.targetIdList.Contains(part.targetId) || offered.Contains(part.ingredientType)),
                "it needs a target, and a stage for each of its ingredients");
        });
    }

    private static void CheckTerritory(ReferenceChecker check)
    {
        check.Each<TerritoryFightMainExcelEntity>(row =>
        {
            check.Sprite("Sprite/Map/", row.mapImage);
            check.Rows<TerritoryStageExcelEntity>(row.stageList);
            // Two empty lists would have equal lengths, so at least one stage is asked for first.
            check.Require(row.stageList.Count > 0 && row.StagePosition.Count == row.stageList.Count, "it needs a stage, and a position for each");
        });
        check.Each<TerritoryStageExcelEntity>(row =>
        {
            check.Sprite("Sprite/GuildBattle/", row.iconName);
            check.Text("UIUnion", row.localizationID);
            // A stage needs two sprites: for the iconName fort, both fort and fort_icon.
            check.Sprite("Sprite/GuildBattle/", row.iconName + "_icon");
            check.Row<ArenaSettingExcelEntity>(row.mapId);
            check.Row<LeaderboardExcelEntity>(row.leaderboardId);
            check.Rows<RewardContentExcelEntity>(row.rewardPool);
            check.Row<TerritoryScoreRuleExcelEntity>(row.battleScoreRuleID);
        });
        check.Each<TerritoryScoreRuleExcelEntity>(row => check.Rows<SingleBattle_PointExcelEntity>(row.singleBattleRuleExcelIDs));
    }
}
