using static Morvia.Game.Relay.Operations.KnockoutNotifyChangeEvent;
using static Morvia.Game.Relay.Operations.KnockoutNotifyChangeEvent.EKnockoutNotifyType;

namespace ZarnGame.Server;

/// <summary>
/// Draws the bracket and decides its matches. A match of two computer accounts only counts as running, and is decided by lot at its end, unless
/// somebody comes to watch it; see <see cref="KnockoutComputerBattles"/>.
/// </summary>
public sealed partial class KnockoutReferee : ServerService
{
    /// <summary>Whoever queues at the last moment still gets a room.</summary>
    public static readonly TimeSpan TimeToBeSeated = TimeSpan.FromSeconds(6);

    /// <summary>The matches of a tier end one after the other, all within the queue time.</summary>
    public static DateTime EndOfComputerMatch(KnockoutSeason season, int tier, int gameIndex)
    {
        var (start, windows) = season.Bracket.GetFightTime(tier);
        return start + windows.StartTime + (windows.LastQueueTime - windows.StartTime) * (0.9 - 0.07 * gameIndex);
    }

    /// <summary>Does all that has fallen due in the run, however long ago.</summary>
    public void Advance(KnockoutSeason season)
    {
        season.MarkPhase(Now);
        if (IsDrawDue(season)) Draw(season);
        foreach (var fight in season.Bracket.GetAllFights().Where(static fight => fight.status == EKnockoutGameStatus.CanBePerform)) Oversee(season, fight);
    }

    /// <summary>Whether the player may queue for the match now.</summary>
    public GameOPResultCode CheckQueue(KnockoutSeason season, KnockoutFightDBEntity? fight, string playerKey)
    {
        if (fight is not { CanBeHandleAsNormal: true } || !fight.isPlayerInThisFight(playerKey) || RoomOf(season, fight) != null)
            return GameOPResultCode.KnockOut_Queue_FightDataError;
        var isInTime = season.Bracket.GetFightStatus(fight.tier, Now) == EKnockoutFightStatus.QueueAble;
        return isInTime ? GameOPResultCode.Success : GameOPResultCode.KnockOut_Queue_FightTimeError;
    }

    /// <summary>The room of the match while its battle runs.</summary>
    public BattleRoom? RoomOf(KnockoutSeason season, KnockoutFightDBEntity fight) =>
        Get<BattleRooms>().Find(season.RoomIds.GetValueOrDefault(fight.key, -1)) is { IsFinished: false } room ? room : null;

    public bool IsComputerMatch(KnockoutFightDBEntity fight) => fight.GetPlayerKeys() is [var left, var right] && IsComputer(left) && IsComputer(right);

    public void MarkRunning(KnockoutFightDBEntity fight)
    {
        fight.battleStatus = EKnockoutBattleStatus.IsFighting;
        Get<KnockoutAudience>().Announce(RoomCreate, fight);
    }

    /// <summary>The match's battle was closed without a result, so the match waits for its players again.</summary>
    public void Reopen(KnockoutFightDBEntity fight)
    {
        if (fight.status != EKnockoutGameStatus.CanBePerform) return;
        fight.battleStatus = EKnockoutBattleStatus.None;
        Get<KnockoutAudience>().Announce(RoomNormalClose, fight);
    }

    /// <summary>The match's battle has ended. If the match has been judged before, that result stands.</summary>
    /// <param name="winner"><c>null</c> for a tie.</param>
    public void Conclude(KnockoutSeason season, KnockoutFightDBEntity fight, string? winner, int replayKey)
    {
        Decide(season, fight, winner, Now, RoomNormalClose);
        if (season.Games.TryGetValue(fight.key, out var game)) game.battleRecordKey = replayKey;
    }

    private void Oversee(KnockoutSeason season, KnockoutFightDBEntity fight)
    {
        var (start, windows) = season.Bracket.GetFightTime(fight.tier);
        var status = windows.GetStatus(Now - start);
        if (status == EKnockoutFightStatus.BeforeThePeriod) return;

        if (!fight.CanBeHandleAsNormal) Decide(season, fight, fight.GetPlayerKeys().FirstOrDefault(), foughtUntil: null, RoomJudgeClose);
        else if (RoomOf(season, fight) is { } room)
        {
            if (status == EKnockoutFightStatus.AfterThePeriod) Decide(season, fight, room.Judge(), start + windows.FinishTime, RoomJudgeClose);
        }
        else if (IsComputerMatch(fight))
        {
            var end = EndOfComputerMatch(season, fight.tier, fight.gameIndex);
            if (Now > end) Decide(season, fight, DrawWinner(fight), end, RoomNormalClose);
            else if (fight.battleStatus == EKnockoutBattleStatus.None) MarkRunning(fight);
        }
        else if (Now > start + windows.LastQueueTime + TimeToBeSeated) Decide(season, fight, WhoHasCome(season, fight), foughtUntil: null, RoomJudgeClose);
    }

    /// <summary>At equal card levels a better rating is only a small advantage.</summary>
    private string DrawWinner(KnockoutFightDBEntity fight)
    {
        var leftChance = Math.Clamp(0.5 + (RatingOf(fight.leftPlayerKey) - RatingOf(fight.rightPlayerKey)) / 1000.0, 0.3, 0.7);
        return RandomGenerator.nextDouble(0, 1) < leftChance ? fight.leftPlayerKey : fight.rightPlayerKey;
    }

    /// <summary>
    /// A computer account is always there, but if the match had a battle that was closed without a result, a person had come, too, and goes on. Of two
    /// people who have missed each other, the one who queued last has waited in vain.
    /// </summary>
    private string? WhoHasCome(KnockoutSeason season, KnockoutFightDBEntity fight) =>
        fight.GetPlayerKeys().Find(key => IsQueued(key) || (IsComputer(key) && !season.RoomIds.ContainsKey(fight.key)))
        ?? (fight.leftWaitingTime > fight.rightWaitingTime ? fight.leftPlayerKey : fight.rightWaitingTime != default ? fight.rightPlayerKey : null);

    /// <param name="winner"><c>null</c> if nobody goes on.</param>
    /// <param name="foughtUntil"><c>null</c> if there was no battle.</param>
    private void Decide(KnockoutSeason season, KnockoutFightDBEntity fight, string? winner, DateTime? foughtUntil, EKnockoutNotifyType how)
    {
        if (fight.status != EKnockoutGameStatus.CanBePerform) return;

        fight.status = winner == fight.leftPlayerKey ? EKnockoutGameStatus.LeftWin
            : winner == fight.rightPlayerKey ? EKnockoutGameStatus.RightWin
            : foughtUntil != null ? EKnockoutGameStatus.Tie
            : EKnockoutGameStatus.NoPlayerFight;
        fight.leftWinCount = winner == fight.leftPlayerKey ? 1 : 0;
        fight.rightWinCount = winner == fight.rightPlayerKey ? 1 : 0;
        fight.battleStatus = EKnockoutBattleStatus.HasEnd;
        if (foughtUntil is { } end)
        {
            fight.currentFightCount = 1;
            season.Games[fight.key] = new()
            {
                key = fight.key, fightKey = fight.key, sequence = 1, status = fight.status, battleRecordKey = -1, finishTime = end,
            };
        }

        var bracket = season.Bracket;
        var parent = bracket.GetParentFight(fight.tier, fight.gameIndex);
        // The losers of a tier share its last place.
        foreach (var key in fight.GetPlayerKeys())
            bracket.GetParticipateDataByKey(key)!.finalRank = key != winner ? 2 * bracket.getAllFightInOneTier(fight.tier).Count : parent == null ? 1 : -1;
        if (parent != null) Place(season, parent, isLeft: fight.gameIndex % 2 == 0, winner);
        Get<KnockoutAudience>().Announce(how, fight, parent);

        // A client that still waits for the battle knows the result by now.
        foreach (var key in fight.GetPlayerKeys().Where(IsQueued))
        {
            if (Get<MatchQueue>().Remove(key)) Server.Send(key, new StartMatchmakingEvent(GameOPResultCode.KnockOut_Queue_FightTimeError, null));
        }
    }

    private bool IsQueued(string playerKey) => Get<MatchQueue>().ModeSearchedBy(playerKey) is KnockoutMode;

    private bool IsComputer(string playerKey) => Accounts.Peek(playerKey)!.IsComputer;

    private int RatingOf(string playerKey) => Accounts.Peek(playerKey)!.Player.ELO;
}
