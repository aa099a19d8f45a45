/*
 * Keeps the set of viewers in memory and sends them chat lines and pool updates. A purchase sends
 * the pool at once through SendPool, and a timer repeats it because computer tickets come due as
 * time passes. Join starts the timer, which renews itself while there are viewers.
 */
namespace ZarnGame.Server;

/// <summary>The players who have the lottery open. They get the chat, and see the pool grow.</summary>
internal sealed class LotteryAudience : ServerService, ILogoutHook
{
    private static readonly TimeSpan PoolInterval = TimeSpan.FromSeconds(20);

    private readonly SortedSet<string> viewers = new(StringComparer.Ordinal);
    /// <summary>
    /// True while a timer is pending, so that many joins share one timer.
    /// </summary>
    private bool isPoolUpdateDue;

    public void Join(string playerKey)
    {
        viewers.Add(playerKey);
        SchedulePoolUpdate();
    }

    public void Leave(string playerKey) => viewers.Remove(playerKey);

    public void OnLoggedOut(Account account) => Leave(account.Key);

    public void Send(EventBase message) => Server.Send(viewers, message);

    public void SendPool(LotteryRound round) => Send(new UpdateCurrentLotteryEvent(GameOPResultCode.Success, round.ViewAt(Now)));

    private void SchedulePoolUpdate()
    {
        if (isPoolUpdateDue || viewers.Count == 0) return;
        isPoolUpdateDue = true;
        // Left true after a rollback, the flag would block later scheduling.
        Server.OnRollback(() => isPoolUpdateDue = false);
        Server.After(PoolInterval, () =>
        {
            // Cleared first, or the call at the end would return without setting the next timer.
            isPoolUpdateDue = false;
            if (Get<LotteryRoundTable>().Current() is { } round && round.Main.GetCurrentState(Now) == ELotteryState.Opening) SendPool(round);
            SchedulePoolUpdate();
        });
    }
}
