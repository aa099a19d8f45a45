/*
 * Builds the win boards of a fair fight from the best rounds in FairFightScores and creates the
 * per-player records that board rewards are paid from. Computer rounds are caught up on demand:
 * Missing hands them out as a preparation, and BoardOf plays whatever is still due before it
 * ranks. A counter per occurrence holds how many windows have been played, so both paths continue
 * from the same point. SettleNext creates a record once the battles are over, and Update fills in
 * its rank and score.
 */
using System.Collections;

namespace ZarnGame.Server;

/// <summary>The two boards of each occurrence. After each opening window some computer accounts add a round.</summary>
public sealed class FairFightBoard : EventBoard
{
    public override ELeaderBoardType Type => ELeaderBoardType.FairFight;
    public override IReadOnlyList<ELeaderBoardTarget> Targets => [ELeaderBoardTarget.TotalWinCount, ELeaderBoardTarget.WinCountWithDesireHero];
    protected override int FirstIndex => 0;

    private IEnumerable<ComputerProfile> Fighters =>
        Get<ComputerPlayers>().Profiles.Where(static profile => profile.HomeRating >= GameDefinitions.Instance.PVP_FAIR_BATTLE_ELO);

    public override GameOPResultCode Answer(GetLeaderBoardRequest request, GetLeaderBoardResponse response, Account sender) =>
        (response.fairfightDB = Get<FairFightEvents>().Peek(request.mainKey)) is { } occurrence
            ? Fill(request, response, sender, BoardOf(occurrence, request.boardTarget), static item => new(item, player: null) { battleRecordKey = -1 })
            : GameOPResultCode.PvpFairFight_EventNotExist;

    /// <summary>
    /// Returns the first thing that is lacking: the fighters' accounts, then due rounds, then
    /// scores outside memory. Accounts come first because a round needs the player key of its
    /// profile. An unknown occurrence needs nothing, and Answer refuses it.
    /// </summary>
    public override Preparation? Missing(GetLeaderBoardRequest request)
    {
        if (Get<ComputerPlayers>().Missing(Fighters) is { } accounts) return accounts;
        if (Get<FairFightEvents>().Peek(request.mainKey) is not { } occurrence) return null;
        return WindowsPlayed(occurrence) < WindowsClosed(occurrence)
            ? Preparation.OnLoop($"computer rounds of fair fight {occurrence.key}", AddDueComputerRounds(occurrence))
            : Get<FairFightScores>().MissingInMemory(Get<FairFightScores>().Keys($"WHERE event = {occurrence.key}"));
    }

    /// <summary>Gives the account the next of its board records that is due: one for each board that it stood on when the battles ended.</summary>
    /// <returns><c>null</c> if it has them all.</returns>
    public PvPFairFightPlayerLeaderboardDBEntity? SettleNext(Account account)
    {
        foreach (var (eventKey, rounds) in account.Data.playerPvPFairFightOverallData ?? [])
        {
            var held = account.Data.playerPvPFairFightleaderboardData.GetValueOrDefault(eventKey) ?? [];
            // The number of boards is used to take that many from the front of Targets, so the
            // total board must stay first there. An account with 3 wins and no hero win gets 1,
            // which is the total board alone; one hero win gives both, since a hero win is also a
            // win.
            var boards = rounds.Exists(static round => round.thisRoundSpecificCharWinTime > 0) ? 2
                : rounds.Exists(static round => round.thisRoundWinTime > 0) ? 1
                : 0;
            var due = Targets.Take(boards)
                .Except(held.Select(static record => record.leaderboardTarget)).ToList();
            if (due is not [var target, ..] || Get<FairFightEvents>().Peek(eventKey) is not { } occurrence || Now <= occurrence.finishBattleTime) continue;

            // The stored record has to show up among the held ones on the next call, because
            // OnLoggedIn repeats the call until it returns null.
            var record = new PvPFairFightPlayerLeaderboardDBEntity(eventKey, account.Key, target) { isActivityAbleToGetReward = true };
            Update(record);
            account.Data.SetFairFightBoardRecord(record);
            return record;
        }
        return null;
    }

    /// <summary>Writes the player's present rank and score into their record.</summary>
    public void Update(PvPFairFightPlayerLeaderboardDBEntity record)
    {
        // The occurrence must exist. A player without a row on the board keeps the rank and score
        // already in the record.
        if (BoardOf(Get<FairFightEvents>().Peek(record.eventkey)!, record.leaderboardTarget).GetContentAndFillRank(record.playerKey) is { } own)
        {
            record.rank = own.rank;
            record.score = own.score;
            record.refreshTime = Now;
        }
    }

    /// <summary>
    /// Ranks the best rounds anew on each call. Players without a win for the chosen board are left
    /// out, and MostRows is the size if the occurrence has no row for the target.
    /// </summary>
    private FairFight_LeaderboardContainer BoardOf(PvPFairFightEventMainDBEntity occurrence, ELeaderBoardTarget target)
    {
        Preparation.RunAtOnce(AddDueComputerRounds(occurrence));
        var isHeroBoard = target == ELeaderBoardTarget.WinCountWithDesireHero;
        return Rank<FairFight_LeaderboardContainer, FairFight_LeaderboardItem, int>(
            new(occurrence.GetLeaderboardExcel(target)?.LeaderboardCount ?? MostRows),
            from best in Get<FairFightScores>().PeekAll($"WHERE event = {occurrence.key}")
            let wins = isHeroBoard ? best.HeroWins : best.Wins
            where wins > 0
            select new FairFight_LeaderboardItem { key = best.PlayerKey, score = wins });
    }

    private static string WindowCounterOf(PvPFairFightEventMainDBEntity occurrence) => $"fair-fight/{occurrence.key}/windows";

    private int WindowsPlayed(PvPFairFightEventMainDBEntity occurrence) => (int)(Get<CounterTable>().ValueOf(WindowCounterOf(occurrence)) ?? 0);

    /// <summary>
    /// Once the battles are over, the remaining windows count as closed too. With three windows of
    /// which two have ended the result is 2, and after finishBattleTime it is 3.
    /// </summary>
    private int WindowsClosed(PvPFairFightEventMainDBEntity occurrence) =>
        occurrence.ThisEventOpenTime.Count(window => window.End < Now || occurrence.finishBattleTime < Now);

    /// <summary>
    /// Plays one window per step. The counter is read again on each pass, so if BoardOf catches up
    /// while another run is paused, that run does not repeat the windows. With 1 played and 3
    /// closed, it plays windows 1 and 2 and leaves the counter at 3.
    /// </summary>
    private IEnumerable AddDueComputerRounds(PvPFairFightEventMainDBEntity occurrence)
    {
        const double ShareWhoPlay = 0.2;
        while (WindowsPlayed(occurrence) is var window && window < WindowsClosed(occurrence))
        {
            foreach (var profile in Fighters)
            {
                // The first draw decides whether the profile plays, and the same sequence then
                // plays the round. The seed includes the window, so a repeated window gives the
                // same round, which cannot raise the best scores again.
                if (RandomOf(profile, occurrence.key, window) is var random && random.NextDouble() < ShareWhoPlay)
                    Get<FairFightScores>().Count(PlayRound(occurrence, profile, random));
            }
            Get<CounterTable>().Set(WindowCounterOf(occurrence), window + 1);
            yield return null;
        }
    }

    private PvPFairFightPlayerMainDBEntity PlayRound(PvPFairFightEventMainDBEntity occurrence, ComputerProfile profile, SeededRandom random)
    {
        const double LeastChance = 0.25, ByStrength = 0.3, ShareWithHero = 0.25;
        var round = new PvPFairFightPlayerMainDBEntity { eventkey = occurrence.key, playerId = Get<ComputerPlayers>().PlayerKeyOf(profile) };
        while (round.thisRoundLoseTime < occurrence.GetDetailExcel()!.MaxLoseTime)
        {
            // A profile whose Number is half of Count wins with 0.25 + 0.3 * 0.5 = 0.40. The round
            // ends at the loss limit, not after a fixed number of battles.
            if (random.NextDouble() < LeastChance + ByStrength * profile.Number / ComputerProfile.Count) round.thisRoundWinTime++;
            else round.thisRoundLoseTime++;
        }
        // A round is played with the special hero entirely or not at all, so its hero wins are
        // either equal to its wins or 0.
        if (occurrence.HasSpecialCharacter && random.NextDouble() < ShareWithHero) round.thisRoundSpecificCharWinTime = round.thisRoundWinTime;
        return round;
    }
}
