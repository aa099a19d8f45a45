/// <summary>
/// Applies battle conclusions to one player's records and compares the client, which leaves gains
/// to the lobby, with the server, which books them at once. Apply packs the items into a container,
/// runs the operation on the shared records, asserts success and returns the operation so that a
/// test can read what it reports. Repeated calls within a test build on each other, while xUnit
/// gives each case fresh records.
/// </summary>
public class ApplyBattleConclusionTests
{
    /// <summary>
    /// The key "me" and the rating 190 must match what Rating uses, or the conclusion would concern
    /// another player or another starting point.
    /// </summary>
    private readonly PlayerData records =
        new() { playerDBEntity = new() { PlayerKey = "me", ELO = 190, HighestELO = 190 }, playerCard = new() { [1] = new() } };

    private ApplyBattleConclusionGOP Apply(bool asClient, params BattleConclusionItemBase[] items)
    {
        var container = new BattleConclusionContainer();
        foreach (var item in items) container.AddItem(item);
        var operation = new ApplyBattleConclusionGOP(container) { LeavesGainsToLobby = asClient };
        Assert.Equal(GameOPResultCode.Success, operation.execute(records));
        return operation;
    }

    private static BattleConclusion_ELO Rating(int after, string player = "me") =>
        new([EBattleConclusionParam.ELO_Normal]) { eloTable = { [player] = new() { originElo = 190, originHighestElo = 190, afterElo = after } } };

    /// <summary>
    /// The server reaches 215 and books one chest and 40 money. On the client these three keep
    /// their old values.
    /// </summary>
    [Theory]
    [InlineData(false, 215, 1, 40)]
    [InlineData(true, 190, 0, 0)]
    public void TheClientLeavesGainsToTheLobbyAndTheServerAppliesThem(bool asClient, int elo, int chests, int money)
    {
        // Several entries must be passed over without failing: card 99 is not owned, chest 2 is
        // full and chest 3 is in Cycle_Countdown. That leaves chest 1 as the one won.
        var operation = Apply(
            asClient,
            Rating(215),
            new BattleConclusion_NormalWinLose { normalWinLose = EBattleResult.Win },
            new BattleConclusion_UpdateCard { cardExpertPointTable = { [1] = 3, [99] = 1 } },
            new BattleConclusion_Reward { finalRewardData = new() { rewards = [new() { rewardType = FinalRewardType.Money, quantity = 40 }] } },
            new BattleConclusion_Chest
            {
                chestStatus = EAfterBattleChestStatus.WinnerChest_Normal,
                chestList = [new() { Key = 1 }, new() { Key = 2, isFull = true }, new() { Key = 3, ActiveStatus = EChestActiveStatus.Cycle_Countdown }],
            });

        var player = records.playerDBEntity!;
        Assert.Equal((elo, chests, money), (player.ELO, records.playerChest!.Count, player.AccountMoney));
        // Highest rating, win and play counts and card use are updated in both modes.
        Assert.Equal((215, 1, 1, 3), (player.HighestELO, player.WinCount, player.TotalPlayCount, records.playerCard![1].TotalUseTime));
        Assert.Equal((215, 1), (operation.RaisedELO, Assert.Single(operation.WonChests).Key));
    }

    [Fact]
    public void TheFavouriteCardIsTheOneUsedMostOfLate()
    {
        records.playerCard![2] = new();
        void Use(int card, int uses) => Apply(asClient: true, new BattleConclusion_UpdateCard { cardExpertPointTable = { [card] = uses } });
        CardDBEntity Favourite() => records.playerCard.Values.MaxBy(static card => card.RecentUseWeight)!;

        // Card 1 gets 60 uses. Three uses of card 2 do not overtake it, but ten more battles do,
        // with 33 uses in total: recent battles weigh more than old ones.
        for (var battle = 0; battle < 20; battle++) Use(1, 3);
        Use(2, 3);
        Assert.Same(records.playerCard[1], Favourite());
        for (var battle = 0; battle < 10; battle++) Use(2, 3);
        Assert.Same(records.playerCard[2], Favourite());
    }

    [Fact]
    public void ALostRatingAppliesAtOnceAndAForeignOneNever()
    {
        Apply(asClient: true, Rating(10, "other"));
        // A drop from 190 to 180 is no gain, so the client books it directly and RaisedELO stays
        // null. The highest rating remains 190.
        Assert.Null(Apply(asClient: true, Rating(180)).RaisedELO);
        Assert.Equal((180, 190), (records.playerDBEntity!.ELO, records.playerDBEntity.HighestELO));
    }

    [Fact]
    public void AFairFightOpensItsRoundAndThenUpdatesIt()
    {
        BattleConclusion_FairBattle After(int wins) => new() { fairPlayer = new() { eventkey = 7, IsActiveRound = true, thisRoundWinTime = wins } };
        // The first call creates the record for event 7 and goes from 0 wins to 1; the second
        // finds it and goes from 1 to 2, leaving a single record.
        Assert.Equal((0, 1), Apply(asClient: true, After(1)).FairFight!.bestWinTuple);
        Assert.Equal((1, 2), Apply(asClient: true, After(2)).FairFight!.nowWinTuple);
        Assert.Equal(2, Assert.Single(records.playerPvPFairFightOverallData![7]).thisRoundWinTime);
    }
}
