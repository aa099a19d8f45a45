/*
 * Gives each tier whose queue window is open a notice that lasts until the last queue time, shown
 * only to accounts whose own next match is waiting.
 */
namespace ZarnGame.Server;

/// <summary>When a round begins, tells the players whose match is waiting, wherever they are.</summary>
internal sealed class KnockoutCalls : RunningNotices
{
    protected override List<AnnouncementDBEntity> Current => KnockoutSeason.At(Now)?.Bracket is not { } bracket ? [] :
    [
        .. from phase in bracket.timeRuleList.Values
           where phase.FunctionRule == EKnockoutFunction.Fight && bracket.GetFightStatus(phase.FunctionIndex, Now) == EKnockoutFightStatus.QueueAble
           let round = bracket.GetFightTime(phase.FunctionIndex)
           select Notice("KOUICategory", "MatchesWait", round.Start, round.Start + round.Windows.LastQueueTime),
    ];

    public override DateTime NextAfter(DateTime time) => Get<KnockoutClock>().NextAfter(time);

    /// <summary>
    /// At builds a run without fights, so the match is looked up in the stored record; with no
    /// record the call concerns nobody.
    /// </summary>
    protected override bool Concerns(Account account) => KnockoutSeason.At(Now) is { } blank
        && Get<KnockoutSeasons>().Peek(blank.Key)?.Bracket.GetNextMatch(account.Key, Now) is { IsWaiting: true };
}
