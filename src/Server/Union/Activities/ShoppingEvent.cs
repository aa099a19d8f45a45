/*
 * Books the boss fights of people and computer members in a run, ranks the unions by them and
 * works out what each person has won. SetUp chooses the run's target and makes one stage for each
 * of its components. Record and AddComputerFight both go through AddFight, which stores the fight
 * in the union's effort and adds it to the union's basket. BoardOf ranks the baskets anew on each
 * call, and TakeUnclaimed takes the rank from that board. Stages and item quantities are matched
 * to components by position, so the order of ComponentsOf has to stay the same throughout a run.
 */
namespace ZarnGame.Server;

/// <summary>The shopping event: members bring ingredients home from boss fights, and unions are ranked by what they make of them.</summary>
public sealed class ShoppingEvent() : UnionActivity(EUnionActivityType.ShoppingEvent), IUnionDataHook
{
    private const string FightCounter = "union-boss-fights";

    /// <summary>A computer member brings home what a target needs of an ingredient, and up to this many units more or less.</summary>
    private const int ComputerSpread = 3;

    internal override int MostComputerFights => 6;

    /// <summary>The player's boss fights in this run, the oldest first.</summary>
    public List<UnionShoppingActMemberRecordDBEntity> FightsOf(Account account, ActivityRun run) =>
        Efforts.Peek(run, UnionKeyOf(account, run))?.BossFights.FindAll(fight => fight.MemberKey == account.Key) ?? [];

    /// <summary>
    /// The shared rule works on a PlayerData, so it gets a temporary one that holds just the
    /// tickets and this run's fights.
    /// </summary>
    public int EntriesLeft(Account account, ActivityRun run) => new PlayerData
    {
        playerBuyActivityTicketRecords = account.Data.playerBuyActivityTicketRecords, myPlayRecordList = FightsOf(account, run),
    }.GetPlayActivityRemainTime(run.Key);

    /// <summary>Books a person's fight that has just ended, however it ended.</summary>
    public void Record(Conclusion conclusion, UnionBossFightStageDBEntity stage)
    {
        var person = conclusion.Account;
        // Nothing is booked if the key belongs to no run of this kind, the time for results is
        // over, or the person has no union by now.
        if (Peek(stage.ShopActivityKey) is not { } run || !CountsNow(run) || Get<Unions>().PeekOf(person.Key) is not { } union) return;

        // The seat index picks the player's own ingredients; one that they don't own counts as 0.
        var owned = conclusion.Outcome.Battle.dataModel.players[conclusion.SeatIndex].ownedIngredients;
        var fight = AddFight(run, union, person.Key, stage.Key, Now, component => owned.GetValueOrDefault(component.ingredientType));
        (fight.brKey, fight.brPlayerKey) = ReplayKeysOf(conclusion);
        AddPerson(run, person, union);
        // The first fight that scores fixes the union whose rank will be rewarded. TryAdd leaves
        // that record alone in later fights, and a person who never scores gets none.
        if (fight.score > 0) (person.Data.unionActivityLeaderboardRewardData ??= []).TryAdd(run.Key, new(run.Key, person.Key, union.Key) { key = fight.Key });
    }

    /// <summary>The rows of all unions that have fought, the best first.</summary>
    public List<ShoppingActUnionLeaderboardItem> BoardOf(ActivityRun run)
    {
        // Of lets the computer members catch up first, so every ranking includes their fights up
        // to now. The dictionary leads from a ranked item's key back to its union's effort.
        var efforts = Efforts.Of(run).ToDictionary(static effort => effort.UnionKey);
        // Without a leaderboard row in the tables the limit is int.MaxValue.
        var board = new ShoppingActivity_UnionLeaderBoardContainer(run.Record.GetLeaderboardExcel()?.LeaderboardCount ?? int.MaxValue);
        foreach (var effort in efforts.Values) board.AddOrModify_SingleRecord(new(effort.Basket!));
        board.FillAllRank();
        return [.. board.GetContentStartFrom(0, efforts.Count).Select(item =>
            new ShoppingActUnionLeaderboardItem(efforts[item.key].Basket!, run.Record.unionActivityId, Efforts.UnionOf(efforts[item.key]), item.rank))];
    }

    /// <summary>The rows of the union's present members who have fought, the best first.</summary>
    public List<ShoppingActMemberLeaderboardItem> MembersOf(ActivityRun run, UnionRecord union)
    {
        Dictionary<string, ShoppingActMemberLeaderboardItem> rows = [];
        foreach (var fight in Efforts.Peek(run, union.Key)?.BossFights.Where(fight => union.Member(fight.MemberKey) != null) ?? [])
        {
            // A member's first fight makes the row, and each later one is added to it.
            if (!rows.TryAdd(fight.MemberKey, new(fight, run.Record.unionActivityId))) rows[fight.MemberKey].AbsorbData(fight);
        }

        // Equal scores share a rank and the next rank is skipped: 50, 30, 30 and 10 give 1, 2, 2
        // and 4.
        foreach (var row in rows.Values) row.rank = 1 + rows.Values.Count(other => other.score > row.score);
        return [.. rows.Values.OrderBy(static row => row.rank)];
    }

    public void AddToUnionData(UnionData view)
    {
        // Without a current run, or before the union's first fight in it, the view stays as it
        // was.
        if (Current is not { } run || Efforts.Peek(run, view.unionDB!.UnionKey) is not { } effort) return;
        view.currentShopActUnionRecord = effort.Basket;
        view.currentShopActMemberRecord =
            effort.BossFights.GroupBy(static fight => fight.MemberKey).ToDictionary(static fights => fights.Key, static fights => fights.ToList());
    }

    internal override void SetUp(ActivityRun run, ActivityRun? previous)
    {
        var main = ShoppingActivityMainExcelManager.Instance.GetDataByID(run.Record.activitySubId)!;
        // The next target follows from that of the previous run; for the first run the argument is
        // null.
        var shopping = run.Shopping = new(main, main.GetNextTargetId(previous?.Shopping!.shoppingActivityTargetId)!) { key = run.Key, ActivityKey = run.Key };

        // Screens pair the stages with the target's components by position.
        foreach (var (index, component) in ComponentsOf(run).Index())
        {
            // Each component needs an open stage with its ingredient. If there is none, First
            // throws, and the run is not stored.
            var stageId = main.openStageList.First(id => UnionBossFightExcelManager.Instance.GetDataByID(id)!.ingredientType == component.ingredientType);
            shopping.stagesInThisActivity.Add(
                new() { Key = run.StageKeyAt(index), ShopActivityKey = run.Key, stageExcelID = stageId, useExcelDefaultBuff = true });
        }
    }

    internal override void AddComputerFight(ActivityRun run, UnionRecord union, string memberKey, DateTime time, SeededRandom random)
    {
        // The stage is drawn before the quantity. Another order or number of draws would give
        // different fights for the same seed.
        var stage = random.Next(run.Shopping!.stagesInThisActivity.Count);
        // Stages count from 0 and component indexes from 1, so stage 0 yields only component 1. A
        // need of 2 with a draw of -3 would give -1, which is raised to 1.
        AddFight(run, union, memberKey, run.StageKeyAt(stage), time, component =>
            component.index == stage + 1 ? Math.Max(1, component.neededQuantity + random.Next(-ComputerSpread, ComputerSpread + 1)) : 0);
    }

    internal override List<string> TakeUnclaimed(ActivityRun run, Account person)
    {
        // A person without a scoring fight has no record, and a checked one is closed, so a second
        // call returns an empty list.
        if (person.Data.unionActivityLeaderboardRewardData?.GetValueOrDefault(run.Key) is not { hasCheckedToGetReward: false } record) return [];

        // The rank is that of the union in the record, not of the person's present one, and 0 if
        // it isn't on the board.
        var rank = BoardOf(run).Find(row => row.tinyUnionData!.UnionKey == record.unionKey)?.rank ?? 0;
        var range = LeaderBoardRewardManager.Instance.GetReward(run.Record.leaderboardId, rank, -1);
        // The record is closed even when the rank earns nothing; hasGotReward keeps the
        // difference.
        record.hasCheckedToGetReward = true;
        record.hasGotReward = range != null;
        record.refreshTime = Now;
        if (rank >= 1) Get<MissionProgress>().Achieve(person, EMedalRuleType.UnionEvent, rank);
        return range?.rewardPool ?? [];
    }

    private static List<ShoppingActComponentExcelEntity> ComponentsOf(ActivityRun run) =>
        ShoppingActComponentExcelManager.Instance.GetComponentList(run.Shopping!.shoppingActivityTargetId);

    private UnionShoppingActMemberRecordDBEntity AddFight(
        ActivityRun run, UnionRecord union, string memberKey, int stageKey, DateTime time, Func<ShoppingActComponentExcelEntity, int> unitsOf)
    {
        // The three quantities below are read by position, so a target needs at least three
        // components, or the indexer throws.
        var (units, target) = (ComponentsOf(run).ConvertAll(component => unitsOf(component)), run.Shopping!.shoppingActivityTargetId);
        var fight = new UnionShoppingActMemberRecordDBEntity
        {
            Key = (int)Get<CounterTable>().Next(FightCounter),
            ShoppingKey = run.Key,
            UnionKey = union.Key,
            MemberKey = memberKey,
            StageKey = stageKey,
            shoppingActivityTargetId = target,
            brKey = NoReplay,
            brPlayerKey = NoReplay,
            firstItemQuantity = units[0],
            secondItemQuantity = units[1],
            thirdItemQuantity = units[2],
            joinedTimes = 1,
            recordTime = time,
        };
        // The score has to be set before the fight is returned, because Record decides by it
        // whether the person gets a reward record.
        fight.UpdateScore();

        // The union's first fight opens its effort and gives the basket its key; later fights are
        // only added to both.
        var effort = Efforts.Open(run, union);
        effort.BossFights.Add(fight);
        (effort.Basket ??= new(run.Key, union.Key, target) { Key = fight.Key }).AbsorbData(fight);
        return fight;
    }
}
