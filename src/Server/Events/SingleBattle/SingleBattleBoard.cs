using System.Collections;

namespace ZarnGame.Server;

/// <summary>The board of each run. Computer accounts join it one after the other while the run is open.</summary>
public sealed class SingleBattleBoard : EventBoard
{
    public const int ComputerScores = 60;

    private const int ScoresPerPiece = 5;

    public override ELeaderBoardType Type => ELeaderBoardType.SingleBattle;

    public override IReadOnlyList<ELeaderBoardTarget> Targets =>
    [
        ELeaderBoardTarget.TopPlayers, ELeaderBoardTarget.Guild, ELeaderBoardTarget.InGameFriends, ELeaderBoardTarget.SocialNetFriends, ELeaderBoardTarget.Self,
    ];

    public override GameOPResultCode Answer(GetLeaderBoardRequest request, GetLeaderBoardResponse response, Account sender)
    {
        if ((response.singleBattle = Get<SingleBattleRuns>().Peek(request.mainKey)) is not { } run)
            return GameOPResultCode.StartSingleMode_NoCorrespondingEvent;

        return Fill(request, response, sender, BoardOf(run), static item => new()
        {
            score = item.score, battleRecordKey = item.battleRecordKey, recordPlayerKey = item.battleRecordPlayerKey,
        });
    }

    public override Preparation? Missing(GetLeaderBoardRequest request)
    {
        if (Get<SingleBattleRuns>().Peek(request.mainKey) is not { } run) return null;
        var computers = ComputersOn(run);
        return Get<ComputerPlayers>().Missing(computers)
            ?? (Added(run) < computers.Count ? Preparation.OnLoop($"computer scores of run {run.key}", AddDueComputerScores(run)) : null)
            ?? Get<SingleBattleScores>().MissingInMemory(Get<SingleBattleScores>().Keys($"WHERE run = {run.key}"));
    }

    public SingleBattle_LeaderBoardContainer BoardOf(SingleBattleMainDBEntity run)
    {
        Preparation.RunAtOnce(AddDueComputerScores(run));
        return Rank<SingleBattle_LeaderBoardContainer, SingleBattle_LeaderBoardItem, long>(
            new(run.GetLeaderboardExcel()?.LeaderboardCount ?? MostRows),
            Get<SingleBattleScores>().PeekAll($"WHERE run = {run.key}").Select(static score => new SingleBattle_LeaderBoardItem(score.Fight)));
    }

    /// <summary>How many of the sender's friends on the social network have a score.</summary>
    public int SocialFriendsWithScore(SingleBattleMainDBEntity run, Account sender) =>
        BoardOf(run).GetContentAllowNullByPlayerKeys([.. GroupOf(ELeaderBoardTarget.SocialNetFriends, sender)!]).Values.Count(static item => item != null);

    private static string CounterOf(SingleBattleMainDBEntity run) => $"single-battle/{run.key}/computers";

    /// <summary>Most come early, so that the first day's board isn't bare.</summary>
    private static DateTime TimeOf(SingleBattleMainDBEntity run, int number) =>
        run.startTime + (run.EndOfOpeningTime - run.startTime) * Math.Pow((double)number / ComputerScores, 3);

    private IEnumerable AddDueComputerScores(SingleBattleMainDBEntity run)
    {
        while (ComputersOn(run) is var computers && Added(run) is var added && added < computers.Count)
        {
            foreach (var profile in computers.Skip(added).Take(ScoresPerPiece)) AddScore(run, profile, TimeOf(run, added++));
            Get<CounterTable>().Set(CounterOf(run), added);
            yield return null;
        }
    }

    /// <summary>Those who have fought until now, in that order. The last of them have no scores yet if nobody has looked at the board since.</summary>
    private List<ComputerProfile> ComputersOn(SingleBattleMainDBEntity run)
    {
        var (profiles, due) = (Get<ComputerPlayers>().Profiles, Enumerable.Range(0, ComputerScores).TakeWhile(number => TimeOf(run, number) <= Now).Count());
        var random = RandomOf(profiles[0], run.key);
        return [.. profiles.OrderBy(_ => random.Next()).Take(due)];
    }

    private int Added(SingleBattleMainDBEntity run) => (int)(Get<CounterTable>().ValueOf(CounterOf(run)) ?? 0);

    /// <summary>
    /// About the best of five battles with the account's cards. The middle threshold is what an average battle scores; the strongest accounts
    /// get up to twice as much.
    /// </summary>
    private void AddScore(SingleBattleMainDBEntity run, ComputerProfile profile, DateTime time)
    {
        const double Weakest = 0.8, ByStrength = 0.7, LeastLuck = 0.8, MostLuck = 1.4;
        var account = Get<ComputerPlayers>().PeekAt(profile);
        var luck = double.Lerp(LeastLuck, MostLuck, RandomOf(profile, run.key, occasion: 1).NextDouble());
        var share = (Weakest + ByStrength * profile.Number / ComputerProfile.Count) * luck;
        var deck = new DeckDBEntity(account.Data.playerDeck!.Values.First());
        deck.StoreCardList([.. deck.GetCardsList().Select(static card => card.CardId).Except(run.GetBannedCardList())]);

        Get<SingleBattleScores>().Put(SingleBattleScores.KeyOf(run.key, account.Key), new()
        {
            Fight = new()
            {
                mainKey = run.key, playerKey = account.Key, fightTime = time, score = (long)(run.secondThreshold * share), isInLeaderboard = true,
                recordKey = -1, recordPlayerKey = Get<ReplayStore>().NextRowKey(),
            },
            Cards = SingleBattleScores.CardsOf(deck, id => account.Data.playerCard![id].CardLevel),
            IsClaimed = true,
        });
    }
}
