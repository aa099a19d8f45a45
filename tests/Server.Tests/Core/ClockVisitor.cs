using ZarnGame.Server;

namespace ZarnGame;

/// <summary>A player of a made-up machine, whose server is no more than its clock. A year of visits takes milliseconds.</summary>
internal sealed class ClockVisitor
{
    private readonly TestClock machine = new(TestServer.DefaultStart.AddHours(7)) { Boot = "+" };
    private readonly ClockHistory history = new() { Latest = TestServer.DefaultStart };
    private readonly PlayerDBEntity player = new() { registerTime = TestServer.DefaultStart.AddHours(7) };
    private SteadyClock clock;
    private SteadyClock.Knowledge known = new();
    private DateTime today;

    public ClockVisitor() => clock = new SteadyClock(machine, () => machine.Uptime);

    /// <summary>On how many days the player came, and how often there was a new day for them.</summary>
    public int Visits { get; private set; }
    public int Days { get; private set; }

    /// <summary>A time that never was wrong.</summary>
    public DateTime Registered => player.registerTime;

    /// <summary>Somebody changes the date. A clock that is set forward by hand counts only after an hour.</summary>
    /// <param name="byStart">The machine is started anew.</param>
    public void Set(TimeSpan change, bool byStart)
    {
        machine.MoveDate(change);
        if (byStart) Sleep(TimeSpan.FromMinutes(1));
        else Play(TimeSpan.FromMinutes(65));
    }

    public void Sleep(TimeSpan time)
    {
        machine.Advance(time);
        machine.Boot += "+";
        clock = new SteadyClock(machine, () => machine.Uptime);
        clock.Recall(known);
    }

    public void Play(TimeSpan time)
    {
        for (var end = machine.GetTimestamp() + time.Ticks; machine.GetTimestamp() < end; machine.Advance(TimeSpan.FromMinutes(5))) Look();
        Look();
    }

    private void Look()
    {
        var now = clock.GetLocalNow().DateTime;
        history.Follow(now, clock.Known.ChangeSince(known))?.Correct(player);
        known = clock.Known;
        if (now.Date > player.missionCheckTime.Date)
        {
            player.missionCheckTime = now;
            Days++;
        }
        var date = TestServer.DefaultStart.AddHours(7).AddTicks(machine.GetTimestamp()).Date;
        if (date > today) Visits++;
        today = date;
    }
}
