/*
 * Checks what PlayerData and the types around it answer about a player's progress: tutorials,
 * story battles, feature locks, shops, opponents, cards, event records, arenas and decorations.
 * Most tests fill a PlayerData in memory, ask a question, change one field and ask again, so an
 * answer has to follow the present state of the entities. PlayerWith is the shortcut where only
 * the account entity matters; other tests fill the dictionaries of PlayerData directly. Several
 * expected numbers are read from the shipped tables instead of being written down, so they move
 * with the content.
 */
namespace ZarnGame;

public class PlayerQueryTests
{
    /// <summary>
    /// xUnit constructs the class again for each test case; the Lazy in ShippedContent keeps that
    /// from loading the tables again.
    /// </summary>
    public PlayerQueryTests() => ShippedContent.Load();

    /// <summary>
    /// The type decides which flags end the guidance. Type 2 is still guided after two battles and
    /// ends with the third, while type 3 stays guided without a battle due until Unlock_Arena is
    /// set. For type 6 a won FirstBattle flag changes nothing, but the skip flag ends it.
    /// </summary>
    [Theory]
    [InlineData(1, "", true, true)]
    [InlineData(1, "FirstBattle", false, false)]
    [InlineData(2, "FirstBattle SecondBattle", true, true)]
    [InlineData(2, "FirstBattle SecondBattle ThirdBattle", false, false)]
    [InlineData(3, "FirstBattle ThirdBattle", true, false)]
    [InlineData(3, "FirstBattle ThirdBattle Unlock_Arena", false, false)]
    [InlineData(6, "FirstBattle", true, false)]
    [InlineData(6, "Skip_Battle_Tutorial", false, false)]
    public void TheTutorialEndsByItsOwnMarks(int type, string flags, bool isGuided, bool hasBattleDue)
    {
        var data = PlayerWith(player => player.tutorialType = type);
        foreach (var flag in flags.Split(' ', StringSplitOptions.RemoveEmptyEntries)) data.SetFlag(flag, "true");
        Assert.Equal((isGuided, hasBattleDue), (data.IS_GUILD_MODE, data.GO_TO_TUTORIAL_BATTLE));
    }

    /// <summary>
    /// Version and registration date must both be late enough: the second row differs from the
    /// first only by a version one lower, the third only by an earlier date. A version that is not
    /// a plain number counts as an early one.
    /// </summary>
    [Theory]
    [InlineData("1201501", "2021-01-01", true)]
    [InlineData("1201500", "2021-01-01", false)]
    [InlineData("1201501", "2020-06-30", false)]
    [InlineData("1200402_OR_BEFORE", "2021-01-01", false)]
    public void LaterAccountsBeginWithFourCards(string version, string registered, bool isFour)
    {
        var data = PlayerWith(player =>
        {
            player.tutorialType = 6;
            player.startGameVersion = version;
            player.registerTime = DateTime.Parse(registered);
        });
        Assert.Equal(isFour, data.IsInFourCardTutorialVersion);
        var first = GameDefinitions.Instance.Get_FIRST_CAMPAIGN_BATTLE_ID(data);
        Assert.Equal(isFour ? "FourCardTutorial_First" : "MixTutorial_half_1", first);
        // A won entry under the player's own first battle ends the guidance of type 6, whichever
        // of the two battles that is.
        data.campaignDBEntity![first] = new PlayerCampaignDBEntity { isSuccess = true };
        Assert.False(data.IS_GUILD_MODE);
    }

    [Fact]
    public void TheStoryBattleComesOnce()
    {
        Tables.Use(new CampaignExcelEntity { id = GameDefinitions.Instance.ARENA2_LADY_VOSTRA_TUTORIAL_BATTLE_ID });
        var data = PlayerWith(player => player.WinCount = 2);
        Assert.False(data.TryGetMainStoryBattle(out _));
        // The third win opens the battle; two are too few.
        data.playerDBEntity!.WinCount = 3;
        Assert.True(data.TryGetMainStoryBattle(out string id));
        // An entry in the campaign records is enough to use up the offer, even a lost one, so the
        // battle is not offered again after a defeat.
        data.campaignDBEntity![id] = new PlayerCampaignDBEntity { isSuccess = false };
        Assert.False(data.TryGetMainStoryBattle(out _));
    }

    [Fact]
    public void FeaturesSayWhatIsMissing()
    {
        // The names in checkAttributes are checked in their order and the first unmet one is
        // reported, so the level hides the missing wins until it is reached.
        var feature = new SystemConstraintExcelEntity
        {
            systemAvalible = true, checkAttributes = ["systemAvalible", "levelConstraintMin", "totalGameWinRequire"],
            levelConstraintMin = 3, totalGameWinRequire = 5, textCategory = "UISystemConstraint",
        };
        var data = PlayerWith(player =>
        {
            player.AccountLevel = 2;
            player.WinCount = 1;
        });

        Assert.False(feature.CheckIfPlayerQualified(data, out string text, out string condition));
        Assert.Equal(("levelConstraintMin", true), (condition, text.Contains('3')));
        data.playerDBEntity!.AccountLevel = 3;
        Assert.False(feature.CheckIfPlayerQualified(data, out text, out condition));
        // The text about wins gives the remainder, 5 required - 1 won = 4, while the text about
        // the level gives the required level 3 itself.
        Assert.Equal(("totalGameWinRequire", true), (condition, text.Contains('4')));
        data.playerDBEntity.WinCount = 5;
        Assert.True(feature.CheckIfPlayerQualified(data, out text, out condition));
        Assert.Equal(("", ""), (text, condition));
    }

    /// <summary>Players reach the level on the way to the wins.</summary>
    [Fact]
    public void TheLockOfThePartyNamesWhatTakesLongest()
    {
        var newcomer = PlayerWith(static player => player.AccountLevel = 1);
        // Only one condition is reported, so this ties the shipped "party" row to naming the wins
        // for a player at level 1. If the row disappears, the call throws and the test fails.
        SystemConstraintExcelManager.Instance.GetDataByID("party")!.CheckIfPlayerQualified(newcomer, out _, out var named);
        Assert.Equal(nameof(SystemConstraintExcelEntity.totalGameWinRequire), named);
    }

    [Fact]
    public void AFilledShopHidesItsTwin()
    {
        // A totalBuyableCount of -1 sets no limit, so these shops cannot drop out as sold out and
        // only their order, type and table matter.
        static ShopMainDBEntity Shop(string id, int order = 0, EShopType type = EShopType.DailyRefresh) =>
            new() { shopId = id, sequnce = order, shopType = type, totalBuyableCount = -1 };
        var filled = Shop("A");
        var data = new PlayerData
        {
            shopRefreshTable = new() { ["A"] = filled, ["hidden"] = Shop("hidden", -1), ["union"] = Shop("union", type: EShopType.GuildShare) },
            shopRegularTable = new() { ["A"] = Shop("A"), ["B"] = Shop("B"),
                ["soldOut"] = new() { shopId = "soldOut", shopType = EShopType.RookieGift, totalBuyableCount = 1, totalBoughtCount = 1 } },
        };
        // Five ids shrink to two: "hidden" has a negative sequnce, "union" needs a union that the
        // player lacks, and "soldOut" has 1 of 1 bought. "A" is in both tables but is listed once,
        // and the refresh table's entry wins.
        Assert.Equal(["A", "B"], data.GetAllShowedShopData().Keys);
        Assert.Same(filled, data.GetShopByShopId("A"));
        data.playerUnion!.unionDB = new UnionDBEntity();
        Assert.Equal(["union"], data.GetAllShowedGuildRelatedShopData().Keys);
        // The null for "A" must not take it off the list, as the regular table has an "A" as well.
        // Entries that the update does not mention, such as "union", stay, and that one now shows
        // because the player has a union.
        data.UpdateRefreshShop(new() { ["A"] = null, ["C"] = Shop("C") });
        Assert.Equal(["A", "B", "C", "union"], data.GetAllShowedShopData().Keys.Order());
    }

    [Fact]
    public void OnlyTheLatestOpponentsAreAvoided()
    {
        var data = new PlayerData();
        var most = EGameMode.PvP.GetExcel()!.notEncounterCount;
        // The loop runs once more than the limit, so the oldest id must fall out: with a limit of
        // 3, ids 0 to 3 are added and 1 to 3 remain. Adding under PvAI and reading under PvP shows
        // that both modes share one list.
        for (var i = 0; i <= most; i++) data.AddBlockPlayer(EGameMode.PvAI, i.ToString());
        Assert.Equal(Enumerable.Range(1, most).Select(i => i.ToString()), data.GetBlockPlayerList(EGameMode.PvP));
    }

    [Fact]
    public void ACardRemembersThePiecesItTook()
    {
        var common = BaseCardExcelManager.Instance.GetList().First(row =>
            row.rarityType == CardRarityType.normal && row.functionalType == ECardFunctionalType.Normal);
        var data = new PlayerData();
        Assert.Equal(0, data.GetAccumulatedCardPiece(common.id, out bool hasCard));
        Assert.False(hasCard);
        data.playerCard![common.id] = new CardDBEntity { CardID = common.id, CardLevel = 3, CardPiece = 10 };
        var steps = Enumerable.Range(1, 3).Sum(level => CardLevelUpExcelManager.Instance.getDataByRarityLv(CardRarityType.normal, level)!.requireCardPiece);
        // The total is the pieces spent on the steps up to the present level, less one, plus those
        // in hand. If the three rows asked for 1, 2 and 4, level 3 with 10 pieces would give 7 - 1
        // + 10 = 16.
        Assert.Equal(steps - 1 + 10, data.GetAccumulatedCardPiece(common.id, out _));
        data.GetCardGrowthLv(out int cards, out int characters, EDeckType.Normal);
        // Growth counts the levels above the first, so level 3 gives 2.
        Assert.Equal((2, 0), (cards, characters));
    }

    [Fact]
    public void BattlesOfTheUnionsEventCountByDay()
    {
        var today = TimeControl.GetNowTime();
        var data = new PlayerData
        {
            playerBuyActivityTicketRecords = new() { [5] = [new() { BuyTime = today.Date.AddMinutes(-1) }, new() { BuyTime = today }] },
            myPlayRecordList = [new() { recordTime = today.Date }, new() { recordTime = today.Date.AddDays(-1) }],
        };
        // One ticket and one play are meant to count: the ticket bought now adds 1 and the play at
        // midnight, which belongs to the new day, takes 1 away. The ticket from a minute before
        // midnight and the play of the day before belong to yesterday.
        Assert.Equal(GameDefinitions.Instance.UNION_ACTIVITY_ENTER_STAGE_TIME + 1 - 1, data.GetPlayActivityRemainTime(5));
    }

    [Fact]
    public void RecordsOfEventsAnswerWithoutRounds()
    {
        var data = new PlayerData();
        // Without records the best win is -1, which keeps "never played" apart from a round with 0
        // wins.
        Assert.Equal((0, -1, null), (data.GetTotalRoundsOfPvPFairFight(1), data.GetBestWinOfPvPFairFight(1), data.GetCurrentPvPFairFightRoundData(1)));
        data.playerPvPFairFightOverallData![1] = [new() { thisRoundWinTime = 4 }, new() { thisRoundWinTime = 2, IsActiveRound = true }];
        // The best win is the maximum over the rounds, 4, while the current round is the one
        // marked active, with 2.
        Assert.Equal((2, 4, 2),
            (data.GetTotalRoundsOfPvPFairFight(1), data.GetBestWinOfPvPFairFight(1), data.GetCurrentPvPFairFightRoundData(1)!.thisRoundWinTime));

        Assert.Null(data.GetArenaFightDataAllowNull(2));
        data.AddArenaFightData(2, EBattleResult.Win);
        // Tuple elements are evaluated from left to right, so the tie is added before tieCount is
        // read. AddArenaFightData creates the missing record on first use and returns it.
        Assert.Equal((1, 1), (data.AddArenaFightData(2, EBattleResult.Tie).winCount, data.GetArenaFightData(2).tieCount));
        Assert.Equal(DateTime.MinValue, data.GetLatestReceiveLoginRewardTime());
    }

    /// <summary>
    /// A new arena needs both the rating before the battle and the highest one so far to lie below
    /// the threshold. In the second row the player has been there before, in the third they started
    /// exactly on the threshold. Landing exactly on it is enough to reach it.
    /// </summary>
    [Theory]
    [InlineData(-1, -1, true)]
    [InlineData(-1, 1, false)]
    [InlineData(0, 0, false)]
    public void AnArenaIsNewOnce(int before, int highest, bool isNew)
    {
        var second = ArenaExcelManager.Instance.GetDataByLv(2, EArenaType.Standard)!.minELO;
        PlayerELOChange change = new() { originElo = second + before, originHighestElo = second + highest, afterElo = second };
        Assert.Equal(isNew, change.ReachesNewArena);
    }

    [Fact]
    public void ALayoutTakesWhatIsOwned()
    {
        var data = new PlayerData
        {
            playerOwnedDecoData = new() { ["tree"] = new() { ownAmount = 3 } },
            playerDecoDeck = new() { [0] = new() { DecosInDeck = [new() { decoID = "tree" }, new() { decoID = "tree" }, new() { decoID = "bush" }] } },
        };
        // Of 3 owned trees, layout 0 uses 2 and leaves 1. Layout 1 does not exist and so uses
        // none, and a bush that is placed but not owned gives 0, not -1.
        Assert.Equal((1, 3, 0), (data.Get_RemainDecoCount("tree", 0), data.Get_RemainDecoCount("tree", 1), data.Get_RemainDecoCount("bush", 0)));
    }

    /// <summary>
    /// Relies on a new PlayerData bringing its own playerDBEntity; the callback changes that entity
    /// before the test asks anything.
    /// </summary>
    private static PlayerData PlayerWith(Action<PlayerDBEntity> set)
    {
        var data = new PlayerData();
        set(data.playerDBEntity!);
        return data;
    }
}
