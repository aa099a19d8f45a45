/*
 * Keeps a run's scores as the battles in each union's effort: both overloads of AddBattle add to
 * them, and StandingsOf sums them up anew at each call. People's battles arrive through Record,
 * those of computer members through AddComputerFight and AnswerPeople. A person's first scoring
 * battle on a stage also opens a reward record. Once the run's opening time is over, RewardsOf
 * flags what can be claimed, and Take relies on these flags to hand it out; TakeUnclaimed does
 * both in one go. SetUp has to fill run.War first, as stages are looked up there.
 */
namespace ZarnGame.Server;

/// <summary>The territory war: the points of the members' battles add up for their union, and unions are ranked on each stage.</summary>
public sealed class TerritoryWar() : UnionActivity(EUnionActivityType.TerritoryFightEvent)
{
    private const string BattleCounter = "union-territory-battles";

    // A person's battle brings 30 to 37 on average, on every stage.
    private const int FewestComputerPoints = 20;
    /// <summary>
    /// Inclusive, as both draws add 1 to get an upper bound that is itself excluded. A computer
    /// fight so brings (20 + 50) / 2 = 35 on average, within the range given for people.
    /// </summary>
    private const int MostComputerPoints = 50;

    internal override int MostComputerFights => 12;

    /// <summary>The run that has this stage, for reading only; <c>null</c> for an unknown key.</summary>
    public ActivityRun? RunOfStage(int stageKey) =>
        stageKey > 0 && Peek(ActivityRun.RunKeyOf(stageKey)) is { } run && run.War!.StageKeys.Contains(stageKey) ? run : null;

    /// <summary>
    /// A snapshot: scores are summed while it is built, so battles booked later show only in a new
    /// one.
    /// </summary>
    public TerritoryStandings StandingsOf(ActivityRun run) => new(run.War!, Efforts.Of(run), Efforts.UnionOf);

    /// <summary>Books the battle that has just ended for one of its two accounts.</summary>
    /// <returns>What it has brought both.</returns>
    public BattleConclusion_UnionTerritory Record(Conclusion conclusion, TerritoryStageDBEntity stage)
    {
        var (run, model) = (RunOfStage(stage.Key)!, conclusion.Outcome.Battle.dataModel);
        var (replayKey, rowKey) = ReplayKeysOf(conclusion);
        var item = new BattleConclusion_UnionTerritory { stageExcelId = stage.stageExcelID };
        // Comes before the sums below, so that points booked by catching up are already in them.
        Get<ComputerFighters>().CatchUp(run);
        foreach (var (index, seat) in conclusion.Outcome.Seats.Index())
        {
            // A seat without a union gets no entry in conclusionData.
            if (Get<Unions>().PeekOf(seat.PlayerKey) is not { } union) continue;

            // The other side's conclusion may have booked this battle already.
            var earlier = Efforts.Peek(run, union.Key)?.Battles.Where(battle => battle.StageKey == stage.Key && battle.brRecKey != replayKey);
            // When the run doesn't count battles now, both sides are shown 0 points and nothing is
            // booked.
            var points = CountsNow(run) ? TerritoryConclusionData.PointsOf(model, index) : 0;
            // The query for earlier battles runs only here, before the booking below. With 100
            // points from before and 35 from this battle, unionScore is 100 and earnScore 35,
            // whichever side's conclusion comes first.
            item.conclusionData[seat.PlayerKey] =
                new() { earnScore = points, unionScore = earlier?.Sum(static battle => battle.score) ?? 0, unionData = new(union.Settings) };
            // The other seat is left to its own account's conclusion; booking both here would
            // count the battle twice.
            if (index != conclusion.SeatIndex || !CountsNow(run)) continue;

            var own = AddBattle(run, union, conclusion.Account, stage.Key, points);
            // Replaces NoReplay. By this key the other side's conclusion recognises the battle and
            // leaves it out of the earlier score.
            own.brRecKey = replayKey;
            own.brPKey = rowKey;
        }

        return item;
    }

    /// <summary>Books points of a member now, without a replay.</summary>
    public TerritoryMemberRecordDBEntity AddBattle(ActivityRun run, UnionRecord union, Account member, int stageKey, long points)
    {
        var battle = AddBattle(run, union, member.Key, stageKey, points, Now);
        // Computer members score for their union, but get no reward records.
        if (member.IsComputer) return battle;

        AddPerson(run, member, union);
        var rewards = Efforts.Open(run, union).StageRewards;
        // One record for each member and stage, opened by the first battle with points and keyed
        // like that battle. RewardsOf needs this, as its dictionary by stage key would throw on a
        // duplicate.
        if (points > 0 && !rewards.Exists(reward => reward.playerKey == member.Key && reward.stageKey == stageKey))
            rewards.Add(new(stageKey, member.Key, union.Key) { Key = battle.Key });
        return battle;
    }

    /// <summary>The person's reward records by stage key, brought up to date. Rewards can be claimed once the battles have ended.</summary>
    public Dictionary<int, TerritoryStageLeaderboardRewardDBEntity> RewardsOf(ActivityRun run, Account person, TerritoryStandings standings)
    {
        var rewards = Efforts.Find(run, UnionKeyOf(person, run))?.StageRewards.FindAll(reward => reward.playerKey == person.Key) ?? [];
        // FindAll has copied the list but not the records, so the flags are set on the effort's
        // own ones. Before the end of the opening time they stay as they are.
        foreach (var reward in rewards.Where(_ => Now >= run.Record.EndOfOpeningTime))
        {
            // Worked out anew at each call; the hasGot flag keeps a reward that was taken from
            // becoming claimable again.
            reward.canReceiveBasicReward = !reward.hasGotBasicReward && standings.War.HasUnionReachMinRewardPoint(reward.stageKey, reward.unionKey);
            reward.canReceiveRankReward = !reward.hasGotRankReward && standings.War.HasUnionRankInRange(reward.stageKey, reward.unionKey);
        }

        return rewards.ToDictionary(static reward => reward.stageKey);
    }

    /// <summary>Marks those of a stage's rewards that are asked for and can be claimed as given.</summary>
    /// <returns>Their rows of <see cref="RewardContentExcelEntity"/>.</returns>
    public List<string> Take(Account person, TerritoryStageLeaderboardRewardDBEntity reward, GetTerritoryStageRewardType type, TerritoryStandings standings)
    {
        List<string> taken = [];
        // Clearing the flag makes a second call with the same record give nothing. The two kinds
        // are checked separately, so asking for both can bring one, both or none.
        if (reward.canReceiveBasicReward && type.HasFlag(GetTerritoryStageRewardType.BasicReward))
        {
            reward.canReceiveBasicReward = false;
            reward.hasGotBasicReward = true;
            reward.refreshTime = Now;
            taken.AddRange(standings.War.GetStageMinRewardPool(reward.stageKey) ?? []);
        }

        if (reward.canReceiveRankReward && type.HasFlag(GetTerritoryStageRewardType.RankReward))
        {
            reward.canReceiveRankReward = false;
            reward.hasGotRankReward = true;
            reward.refreshTime = Now;
            // Only the rank reward counts for the mission, with the rank reached.
            Get<MissionProgress>().Achieve(person, EMedalRuleType.UnionEvent, standings.War.GetUnionStageRank(reward.stageKey, reward.unionKey));
            taken.AddRange(standings.War.GetUnionRankReward(reward.stageKey, reward.unionKey)!.rewardPool);
        }

        return taken;
    }

    internal override void SetUp(ActivityRun run, ActivityRun? previous)
    {
        var main = TerritoryFightMainExcelManager.Instance.GetDataByID(run.Record.activitySubId)!;
        // A stage's key follows from its position in stageList, and AddComputerFight finds stages
        // by the same positions.
        run.War = new(run.Key, new(main, run.Key) { Key = run.Key }, [.. main.stageList.Select((stageId, index) => new TerritoryStageDBEntity(run.Key, stageId)
        {
            Key = run.StageKeyAt(index), minRewardPoint = TerritoryStageExcelManager.Instance.GetDataByID(stageId)!.minRewardPoint,
        })]);
    }

    /// <summary>
    /// Books at the time it is given, not at Now, and draws the stage and the points from the given
    /// random source.
    /// </summary>
    internal override void AddComputerFight(ActivityRun run, UnionRecord union, string memberKey, DateTime time, SeededRandom random) => AddBattle(
        run, union, memberKey, run.StageKeyAt(random.Next(run.War!.StageCount)), random.Next(FewestComputerPoints, MostComputerPoints + 1), time);

    /// <summary>Where a union with people has pulled away, the next computer union below it closes in. It never overtakes.</summary>
    internal override void AnswerPeople(ActivityRun run)
    {
        HashSet<int> withPeople = [.. run.People.Values];
        var rivals = Get<Unions>().All().FindAll(union => union.Key <= ComputerUnions.Count && !withPeople.Contains(union.Key));
        foreach (var (unionKey, stageKey) in withPeople.SelectMany(unionKey => run.War!.StageKeys.Select(stageKey => (unionKey, stageKey))))
        {
            var lead = ScoreOf(unionKey);
            // The best rival at or below the lead: with a lead of 500 and rivals at 300, 450 and
            // 520, the one at 450.
            var chaser = rivals.Where(union => ScoreOf(union.Key) <= lead).MaxBy(union => ScoreOf(union.Key));
            // Without such a rival the list stays empty, which ends the loop before chaser is
            // used.
            List<string> members = [.. chaser?.MemberKeys.Where(Get<ComputerFighters>().IsComputer) ?? []];
            // The score is read again after each booking. One fight closes the gap by at most
            // MostComputerPoints, so that must not exceed CloseScore if the chaser is to stay
            // behind or level.
            while (members.Count > 0 && lead - ScoreOf(chaser!.Key) > TerritoryActivity_RankData.CloseScore)
            {
                var points = RandomGenerator.nextInt(FewestComputerPoints, MostComputerPoints + 1);
                AddBattle(run, chaser, RandomGenerator.GetRandomOneElementFromList(members)!, stageKey, points, Now);
            }

            long ScoreOf(int key) => Efforts.Peek(run, key)?.ScoreOn(stageKey) ?? 0;
        }
    }

    internal override List<string> TakeUnclaimed(ActivityRun run, Account person)
    {
        var standings = StandingsOf(run);
        // The list is filled at once, so all rewards are marked as given before it is returned.
        return [.. RewardsOf(run, person, standings).Values.SelectMany(reward => Take(person, reward, GetTerritoryStageRewardType.Both, standings))];
    }

    private TerritoryMemberRecordDBEntity AddBattle(ActivityRun run, UnionRecord union, string memberKey, int stageKey, long points, DateTime time)
    {
        var battle = new TerritoryMemberRecordDBEntity
        {
            Key = (int)Get<CounterTable>().Next(BattleCounter),
            TerKey = run.Key,
            StageKey = stageKey,
            UnionKey = union.Key,
            PlayerKey = memberKey,
            brRecKey = NoReplay,
            brPKey = NoReplay,
            recordTime = time,
            score = points,
            attendCount = 1,
        };
        Efforts.Open(run, union).Battles.Add(battle);
        return battle;
    }
}
