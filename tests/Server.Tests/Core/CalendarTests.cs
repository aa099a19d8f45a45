/*
 * Checks that calendar jobs settle the dates they missed, once and in order, also when the clock
 * goes back or a job throws. The two nested jobs record what they are asked to settle, and the
 * tests move the date and compare the lists.
 */
namespace ZarnGame;

public sealed class CalendarTests : IDisposable
{
    private readonly TestServer server = ScriptedHandler.StartServer(typeof(EveryOtherDay), typeof(AtFive));

    public void Dispose() => server.Dispose();

    [Fact]
    public void DatesMissedWhileTheServerWasOffAreSettledOnceAndInOrder()
    {
        server.Stop();
        server.MoveDate(TimeSpan.FromDays(7));
        server.Start();

        // From 1 January the job is due on the 3rd, 5th and 7th, and gets all three. The daily job
        // gets only the latest of its missed dates.
        Assert.Equal([3, 5, 7], server.Get<EveryOtherDay>().Settled.Select(due => due.Day));
        Assert.Equal([new DateTime(2026, 1, 8, 5, 0, 0)], server.Get<AtFive>().Settled);

        server.Restart();
        server.MoveDate(TimeSpan.FromDays(-3));
        server.Restart();
        server.MoveDate(TimeSpan.FromDays(3));
        // The jobs are new objects after a restart, so an empty list means that going back three
        // days and forward again settled nothing twice.
        Assert.Empty(server.Get<EveryOtherDay>().Settled);
        Assert.Empty(server.Get<AtFive>().Settled);

        server.MoveDate(TimeSpan.FromHours(17));
        Assert.Equal([9], server.Get<AtFive>().Settled.Select(due => due.Day));
    }

    [Fact]
    public void AJobThatFailsIsTriedAgainWithTheSameDate()
    {
        server.FailsOnErrors = false;
        var job = server.Get<EveryOtherDay>();
        job.IsBroken = true;
        server.MoveDate(TimeSpan.FromDays(4));
        server.Wait(1);
        Assert.Single(server.TakeErrors());

        job.IsBroken = false;
        server.Wait(60);
        Assert.Equal([3, 5], job.Settled.Select(due => due.Day));
    }

    private sealed class EveryOtherDay : CalendarJob
    {
        public List<DateTime> Settled { get; } = [];

        public bool IsBroken { get; set; }

        public override DateTime NextAfter(DateTime time) => time.Date.AddDays(2);

        /// <summary>
        /// The throw comes before Add, so a failed date leaves no entry.
        /// </summary>
        public override void Settle(DateTime due) => Settled.Add(IsBroken ? throw new InvalidOperationException() : due);
    }

    private sealed class AtFive() : DailyJob(TimeSpan.FromHours(5))
    {
        public List<DateTime> Settled { get; } = [];

        public override void Settle(DateTime due) => Settled.Add(due);
    }
}
