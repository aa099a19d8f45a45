/*
 * Tests the unlock rules of story series and stages, the daily permissions to play, and the making
 * of a forced deck. The constructor fills the tables with one arena and three stages, and each
 * test then changes the shared player or adds rows of its own. Rows must be in the tables before
 * the code under test looks them up.
 */
namespace ZarnGame;

public sealed class StoryRuleTests
{
    private readonly PlayerData player = new() { playerDBEntity = new() { HighestELO = 150 } };

    public StoryRuleTests()
    {
        // The player's ELO of 150 lies between 100 and 199, which puts him in arena level 2.
        Tables.Use(new ArenaExcelEntity { id = 1, arenaLv = 2, minELO = 100, maxELO = 199 });
        Tables.Use(Stage(1, "PassPreviousStage"), Stage(2, "PassPreviousStage"), Stage(3, "PassPreviousStage", "ArenaCheck-3"));
    }

    /// <summary>
    /// Level 2 meets ArenaCheck-2 but not 3. A level that is no number, or a stage without a row
    /// such as 9, holds nothing back, while an unknown or empty rule keeps the series locked.
    /// </summary>
    [Theory]
    [InlineData("ArenaCheck-2", true)]
    [InlineData("ArenaCheck-3", false)]
    [InlineData("ArenaCheck-x", true)]
    [InlineData("PassCertainStage-0-1", false)]
    [InlineData("PassCertainStage-0-9", true)]
    [InlineData("PassPreviousStage", false)]
    [InlineData("none", false)]
    [InlineData("", false)]
    public void ASeriesIsUnlockedByItsRule(string rule, bool isUnlocked) =>
        Assert.Equal(isUnlocked, new PvESeriesDataExcelEntity { unlockCondition = [rule] }.CheckUnlock(player));

    /// <summary>
    /// After stage 1 the next one asks only for its predecessor. After stage 2 the next one also
    /// asks for arena 3, and clearing that stage as well does not change the state.
    /// </summary>
    [Theory]
    [InlineData(1, StoryButtonState.Open)]
    [InlineData(2, StoryButtonState.MiddleLocked)]
    [InlineData(3, StoryButtonState.MiddleLocked)]
    public void ASeriesWaitsAtAStageOfAHigherArena(int cleared, StoryButtonState expected)
    {
        for (var stage = 1; stage <= cleared; stage++) player.SetCampaignCleared($"Battle{stage}", true);
        Assert.Equal(expected, new PvESeriesDataExcelEntity().StateFor(player));
    }

    /// <summary>
    /// Results are held between 0 and 5. Adding int.MaxValue to 4 would overflow a plain int to a
    /// negative number, yet it must end at 5, and an offset of 0 still brings 7 down to 5.
    /// </summary>
    [Theory]
    [InlineData(0, -1, 0)]
    [InlineData(2, -2, 0)]
    [InlineData(4, int.MaxValue, 5)]
    [InlineData(7, 0, 5)]
    public void PermissionsStayWithinTheirLimits(int before, int offset, int after)
    {
        player.playerDBEntity!.PVEStoryPermissionCount = before;
        new AdjustPVEPermission_GOP(offset).execute(player);
        Assert.Equal(after, player.playerDBEntity.PVEStoryPermissionCount);
    }

    [Fact]
    public void PermissionsAreRefilledOnceAfterMidnight()
    {
        DateTime midnight = new(2026, 1, 2);
        player.playerDBEntity!.PVEStoryPermissionUpdateTime = midnight.AddMinutes(-1);
        // The last update was a minute before midnight. Midnight itself does not refill, one
        // second later does, and the next check finds it done. The checks share one player, so
        // their order matters.
        Assert.Equal(
            [GameOPResultCode.Success, GameOPResultCode.SuccessAndRefillPermission, GameOPResultCode.Success],
            ((int[])[0, 1, 2]).Select(seconds => new CheckAndRefillPVEPermission_GOP(midnight.AddSeconds(seconds)).execute(player)));
    }

    [Fact]
    public void AForcedDeckTakesOwnLevelsWhereItAsksAndKeepsItsHerosLevel()
    {
        // Level -1 asks for the player's own level: card 1 takes his 4. He has none for card 2,
        // which gets 3, the lowest level it has a row for. The hero, at order -1, keeps the 6 of
        // his deck row.
        Tables.Use(Level(card: 1, 1), Level(card: 1, 4), Level(card: 2, 3), Level(card: 2, 4));
        Tables.Use(new CharCardLevelExcelEntity { charCardId = 1011, cardLevel = 1 }, new CharCardLevelExcelEntity { charCardId = 1011, cardLevel = 6 });
        Tables.Use(new CharacterModelExcelEntity { CharModelID = "Usual", charCardID = 1011, IsDefaultModel = true });
        Tables.Use(Card(order: -1, 1011, level: 6), Card(order: 0, 1, level: -1), Card(order: 1, 2, level: -1));
        Tables.Use(new CustomFightPlayerExcelEntity { id = "Side", isUseForceDeck = true, usingDeck = "Deck", forceHP = 900 });
        var info = new BattlePlayerInfo { startingMana = 12, playerCardsLevelTable = { [1] = 4 } };

        new CustomFightCombined_PlayerData("Side").MakePlayerInfoAbsorbThis(info);

        Assert.Equal(new Dictionary<int, int> { [1011] = 6, [1] = 4, [2] = 3 }, info.playerCardsLevelTable);
        // Life comes from forceHP, while the starting mana, which the row does not set, stays at
        // 12.
        Assert.Equal((1011, 900, 12, false), (info.playerDeck.CharacterCardId, info.forceMaxLife, info.startingMana, info.canUseActiveSkill));
    }

    private static PvEStoryModeStageExcelEntity Stage(int number, params List<string> rules) =>
        new() { stageNo = number, BattleID = $"Battle{number}", unlockCondition = rules };

    private static CardLevelExcelEntity Level(int card, int level) => new() { cardID = card, cardLevel = level };

    private static CustomFightDeckExcelEntity Card(int order, int card, int level) =>
        new() { id = $"{order}", DeckID = "Deck", CardOrder = order, CardID = card, Level = level };
}
