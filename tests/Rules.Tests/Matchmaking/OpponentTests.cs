/// <summary>
/// Covers how a computer opponent is put together: its rating band, account level, hero draw, deck,
/// name and matchmaking data. Several tests fill the tables they need through Tables.Use before
/// calling the code, because AIDispatcher and the managers take their rows from there instead of
/// from arguments. The last test reads the personality rows without filling them first, so it
/// guards the data itself.
/// </summary>
public class OpponentTests
{
    /// <summary>
    /// The upper bound is the rating plus 50, cut off at 499 or 999: 480 would reach 530 but stops
    /// at 499.
    /// </summary>
    [Theory]
    [InlineData(300, 350)]
    [InlineData(480, 499)]
    [InlineData(980, 999)]
    [InlineData(1200, 1250)]
    public void AMadeUpOpponentStaysInThePlayersHalfOfTheLadder(int elo, int maxMeet) =>
        Assert.Equal(maxMeet, new AIDispatcher().GenerateFakeAIExcelByElo(elo, 0).MaxMeetELO);

    /// <summary>
    /// The rows are rated 0, 400 and 800 with levels 1, 2 and 3. A row must be strictly weaker than
    /// the player, so 800 still gets level 2 and 801 gets 3. Ratings with no weaker row fall back
    /// to level 1.
    /// </summary>
    [Theory]
    [InlineData(-5, 1)]
    [InlineData(0, 1)]
    [InlineData(600, 2)]
    [InlineData(800, 2)]
    [InlineData(801, 3)]
    public void TheAccountLevelIsThatOfTheLastWeakerPersonality(int elo, int level)
    {
        Tables.Use([.. Enumerable.Range(0, 3)
            .Select(static i => new AI_PersonalityExcelEntity { personalityID = $"{i}", AI_ELO = 400 * i, AccountLv = i + 1 })]);
        Assert.Equal(level, new AIDispatcher().GetAILv(elo));
    }

    [Theory]
    [InlineData(0, 0.1, 0.1)]
    [InlineData(2.25, 0.1, 0.45)]
    [InlineData(2.75, 0.45, 0.45)]
    [InlineData(3, 0.8, 0.1)]
    public void AStreakShiftsTheDrawTowardsTheStrongHeroes(float streak, double strong, double middle)
    {
        // With this many draws the standard deviation of a share is at most about 0.008, so the
        // tolerance of 0.03 leaves ample room. The fixed seed makes the result repeatable.
        const int Draws = 4000;
        List<(int, int)> thirds = [];
        RandomGenerator.RunWith(
            new SeededRandom(1), () => thirds = [.. Enumerable.Range(0, Draws).Select(_ => new HeroMatchupWinRateTable().GetStartAndEndIndex(10, streak))]);
        double Share((int, int) third) => thirds.Count(drawn => drawn == third) / (double)Draws;
        // Ten heroes split into index ranges 0-2, 3-5 and 6-9, both ends included, so the last
        // range takes the extra hero.
        Assert.Equal(strong, Share((0, 2)), 0.03);
        Assert.Equal(middle, Share((3, 5)), 0.03);
        Assert.Equal(1 - strong - middle, Share((6, 9)), 0.03);
    }

    [Fact]
    public void CounterCardsReplaceTheCardsLeastTiedToTheHero()
    {
        Tables.Use(
            new SO_CardHeroCorrExcelEntity { id = 1, charId = 1011, startArena = 1, endArena = 1, card2 = 0.9f, card5 = 0.4f, card6 = 0.01f },
            new SO_CardHeroCorrExcelEntity { id = 2, charId = 1021, startArena = 1, endArena = 1, card2 = 0.5f, card5 = 0.6f, card6 = 0.03f });
        // Win rates fall in the order listed: 0.9 for card 6, 0.8 for card 2 and 0.7 for card 5.
        // Card 5 is thus the best counter left once the other two are ruled out, and it takes the
        // place of the last card in the usual deck.
        Tables.Use([.. new[] { 6, 2, 5 }.Select(static (card, i) =>
            new SO_CardToHeroWinRateExcelEntity { id = card, cardId = card, startArena = 1, endArena = 1, Korrinel = 0.9f - i * 0.1f })]);
        var usual = SO_HeroDeckExcelManager.Instance.GetDeck(1011, 1);

        // Card 6 is a niche card that this hero doesn't favour, and card 2 is in the deck already.
        Assert.Equal([.. usual.SkipLast(1), 5], new AIDispatcher().GetDeck(1, playerCharId: 1111, aiCharId: 1011));
    }

    [Fact]
    public void NamesAreComposedInTheLanguageGivenLast()
    {
        Tables.Use(
            new AI_NameExcelEntity
                { id = 1, Name = "Sir", NameType = EAINameGenerateType.PrefixName, isEnable = true, addToRandom = true, belongLanguage = "en" },
            new AI_NameExcelEntity { id = 2, Name = "Otter", NameType = EAINameGenerateType.SuffixName, isEnable = true, belongLanguage = "en" },
            new AI_NameExcelEntity { id = 3, Name = "Off", addToRandom = true, belongLanguage = "en" });
        var names = new AINameGenerator();
        // Asking for a name before Init throws, while a language without rows answers NoName.
        Assert.Throws<InvalidOperationException>(names.GetRandomName);
        names.Init("zh");
        Assert.Equal("NoName", names.GetRandomName());
        names.Init("en");
        // Otter is used as a suffix although addToRandom is unset, and Off must stay out because
        // it isn't enabled. Twenty draws make a stray pick likely to show.
        Assert.All(Enumerable.Range(0, 20), _ => Assert.Equal("SirOtter", names.GetRandomName()));
    }

    [Fact]
    public void ShippedPersonalitiesRiseInRatingAndCanBeSeated()
    {
        var rows = AI_PersonalityExcelManager.Instance.GetList();
        var ladder = AI_PersonalityExcelManager.Instance.GetLadder();
        // Compares neighbours in the ladder; equal ratings are allowed.
        Assert.All(ladder.Zip(ladder.Skip(1)), static pair => Assert.True(
            pair.First.AI_ELO <= pair.Second.AI_ELO,
            $"AI_PersonalityExcelEntity lists the ladder by AI_ELO, so {pair.Second.personalityID} belongs above {pair.First.personalityID}"));
        var player = new ZezMM_MatchingData { playerInfo = { aiCardUsageLimit = EAICardUsageLimit.Rank2 } };
        Assert.All(rows, row =>
        {
            var info = new ZezMM_MatchingData(row, player, EArenaType.Standard).playerInfo;
            // The card usage limit comes from the player being matched, not from the personality
            // row, and each row must yield a deck of eight cards.
            Assert.Equal(($"AI_{row.personalityID}", EAICardUsageLimit.Rank2, 8), (info.playerAccountId, info.aiCardUsageLimit, info.deckWithCardClass.Count));
        });
    }
}
