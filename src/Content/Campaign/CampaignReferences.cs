/*
 * Checks campaigns, custom fights and the story mode whose stages lead to campaigns. Facts
 * gathered from one table serve the checks of a later one, so the order of the passes matters:
 * quests come before campaigns, and forced throws before fights. Story rows are also checked for
 * gapless numbering in the order they stand in. The unlock rules of series and stages go through
 * one shared local function.
 */
namespace ZarnGame.Content;

internal sealed class CampaignReferences : IContentReferences
{
    public void Check(ReferenceChecker check)
    {
        CheckCampaigns(check);
        CheckFights(check);
        CheckStory(check);
    }

    private static void CheckCampaigns(ReferenceChecker check)
    {
        // The enabled battle quests by id, made into objects so that IsPassed can be read from
        // them before any battle.
        Dictionary<string, InCampaignQuestBase> quests = [];
        check.Each<MissionExcelEntity>(row =>
        {
            if (row.missionType != EMissionType.BattleCampaign) return;
            check.Class<InCampaignQuestBase>($"{row.ruleType}");
            // A disabled mission, or one that Make gives null for, stays out, and a campaign that
            // names it is reported below.
            if (row.isEnable && InCampaignQuestBase.Make(row, playerIndex: 0) is { } quest) quests[row.id] = quest;
        });
        check.Each<CampaignExcelEntity>(row =>
        {
            check.Row<CustomFightExcelEntity>(row.customFightID);
            check.Require(row.customFightID == row.id, "the fight has the campaign's id, or its first win isn't marked");
            // A list of just 0 means that no campaign comes before this one.
            check.Rows<CampaignExcelEntity>(row.precedingID is ["0"] ? [] : row.precedingID);
            check.Row<MissionRewardExcelEntity>(row.rewardPoolId);
            check.Value<MissionRewardExcelEntity>(static reward => reward.poolId, row.rewardPoolId);
            check.Sprite("Sprite/CardUISprite/", row.TitleIcon);
            check.Require(row.SubMissionID.TrueForAll(quests.ContainsKey), "every quest is an enabled mission of type BattleCampaign");

            // A quest to avoid something is passed from the start.
            var dodges = row.SubMissionID.FindAll(id => quests.GetValueOrDefault(id) is { IsPassed: true });
            // One such quest among three is fine; two out of two are reported.
            check.Require(dodges.Count == 0 || dodges.Count < row.SubMissionID.Count, "quests to avoid something alone would win at once");
            if (row.missionShownType == EMissionShownType.TopMissionPanel)
                check.Require(dodges.Count == 0 && row.simultaneousMissionCount > 0, "the top panel works on at least one quest, and on none to avoid");
            else check.Require(row.simultaneousMissionCount == row.SubMissionID.Count, "the left panel works on all quests at once");
        });
    }

    private static void CheckFights(ReferenceChecker check)
    {
        // The battles with forced steps, needed by the last pass of this method.
        HashSet<string> withThrows = [];
        HashSet<(string Deck, int Place)> places = [];
        check.Each<CustomFightForceStepExcelEntity>(row =>
        {
            withThrows.Add(row.BattleID);
            check.Row<CustomFightExcelEntity>(row.BattleID);
            if (row.stringParam != "") check.Class<MapSlotEffectBase>(row.stringParam);
        });
        // A cardID of 0 or less names no card and becomes an empty id, so that no row 0 is looked
        // up.
        check.Each<CustomFightForceActExcelEntity>(row => check.Row<BaseCardExcelEntity>(row.cardID > 0 ? row.cardID : ""));
        check.Each<CustomFightDeckExcelEntity>(row =>
        {
            check.Row<BaseCardExcelEntity>(row.CardID);
            check.Value<CustomFightPlayerExcelEntity>(static player => player.usingDeck, row.DeckID);
            check.Require(places.Add((row.DeckID, row.CardOrder)), "a deck has one card in each place");
        });
        check.Each<CustomFightPlayerExcelEntity>(row =>
        {
            // Without a forced deck, usingDeck isn't looked up. With one, the deck has to hold a
            // card at the hero's place.
            if (row.isUseForceDeck)
            {
                check.Value<CustomFightDeckExcelEntity>(
                    static card => $"{card.DeckID} in place {card.CardOrder}", $"{row.usingDeck} in place {CustomFightDeckExcelEntity.HeroOrder}");
            }
            if (row.characterIdConstrain > 0) check.Row<BaseCardExcelEntity>(row.characterIdConstrain);
        });
        check.Each<CustomFightExcelEntity>(row =>
        {
            check.Row<AI_PersonalityExcelEntity>(row.aiPersonality);
            check.Rows<CustomFightPlayerExcelEntity>([row.playerBattleData, row.aiBattleData]);
            // arenaSettingId goes first; if it is 0 or less, arenaLv is the id of the setting.
            check.Row<ArenaSettingExcelEntity>(row.arenaSettingId > 0 ? row.arenaSettingId : row.arenaLv);
            check.Require(!row.isRandomStart || !withThrows.Contains(row.id), "forced throws name seats, so they need a fixed turn order");
        });
    }

    private static void CheckStory(ReferenceChecker check)
    {
        var nextSeries = 0;
        check.Each<PvESeriesDataExcelEntity>(row =>
        {
            // The counter goes up on each row, whether it fits or not: 0, 2, 3 reports both 2 and
            // 3.
            check.Require(row.seiresID == nextSeries++, "series are numbered from 0");
            check.Row<BaseCardExcelEntity>(row.charCardID);
            check.Sprite("Sprite/roleToken/", row.ModleName);
            check.Text("StoryMode", row.unlockInfo);
            CheckRules(row.unlockCondition);
            check.Require(
                !row.unlockCondition.Exists(static rule => rule is nameof(PveUnlockFunc.PassStage) or nameof(PveUnlockFunc.PassPreviousStage)),
                "only a stage can be unlocked by itself or the one before it");
        });
        Dictionary<int, int> lastStages = [];
        check.Each<PvEStoryModeStageExcelEntity>(row =>
        {
            // A series without an earlier stage counts from 0, so its first has to be 1. The
            // number found is remembered rather than the one expected: 1, 3, 4 reports just the 3.
            check.Require(row.stageNo == lastStages.GetValueOrDefault(row.seriesID) + 1, "a series' stages are numbered from 1");
            lastStages[row.seriesID] = row.stageNo;
            check.Row<PvESeriesDataExcelEntity>(row.seriesID);
            check.Row<CampaignExcelEntity>(row.BattleID);
            if (row.buttonImage is not ("heroToken" or "enemyHeroToken")) check.Sprite("Sprite/StoryStageButton/", row.buttonImage);
            CheckRules(row.unlockCondition);
        });

        void CheckRules(List<string> rules)
        {
            foreach (var rule in rules.Select(static text => new PveUnlockRule(text)))
            {
                check.Require(PveUnlockFunc.GetMethod(rule.functionName) != null, $"{rule.functionName} is no unlock function");
                foreach (var number in rule.parameters.Values) check.Number(number);
                // The numbers joined by an underscore are the stage's id: 2 and 5 give 2_5, so
                // their order matters.
                if (rule.functionName == nameof(PveUnlockFunc.PassCertainStage))
                    check.Row<PvEStoryModeStageExcelEntity>(string.Join('_', rule.parameters.Values));
            }
        }
    }
}
