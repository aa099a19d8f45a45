/*
 * Checks that a request is one transaction: its changes, events, timers and background work take
 * effect together or not at all. Serve puts a script into the scripted handler, and Ann's next
 * request runs it inside the server's transaction. The tests look at the answer first and then at
 * the state, often once more after a restart, which shows what was really stored. Where an error
 * is expected, FailsOnErrors is off and TakeErrors collects it.
 */
namespace ZarnGame;

public sealed class TransactionTests : IDisposable
{
    private readonly TestServer server = ScriptedHandler.StartServer();
    private readonly TestClient ann;
    private readonly TestClient ben;

    public TransactionTests() => (ann, ben) = (server.LogIn(), server.LogIn());

    private AccountTable Accounts => server.Server.Accounts;

    public void Dispose() => server.Dispose();

    /// <summary>
    /// A success keeps the changes. A refusal and an exception both have to undo them, but only the
    /// exception is reported as an error.
    /// </summary>
    [Theory]
    [InlineData(GameOPResultCode.Success, false)]
    [InlineData(GameOPResultCode.NotFriendError, false)]
    [InlineData(GameOPResultCode.UnknowError, true)]
    public void ARequestChangesAllItTouchesOrNothing(GameOPResultCode ending, bool throws)
    {
        server.FailsOnErrors = false;
        var succeeds = ending == GameOPResultCode.Success;
        var laterWork = 0;
        // This timer exists before the request, which cancels it. A rollback has to undo the
        // cancelling, too, so the timer then still runs.
        var oldTimer = server.Run(() => server.Server.After(TimeSpan.FromSeconds(1), () => laterWork += 100));
        Serve(reply =>
        {
            reply.Sender.Player.AccountMoney = 7;
            Accounts[ben.Key].Player.ELO = 900;
            server.Get<CounterTable>().Next("gifts");
            // A query writes the changes so far, which a rollback has to undo too.
            Assert.Equal([ben.Key], Accounts.Keys($"WHERE elo = {900}"));
            server.Server.Send(ben.Key, new UpdatePlayerTimeTokenEvent());
            server.Server.Post(() => laterWork++);
            server.Server.After(TimeSpan.Zero, () => laterWork++);
            server.Server.RunInBackground(() => 1, one => laterWork += one);
            oldTimer.Cancel();
            return throws ? throw new InvalidOperationException("Out of luck") : ending;
        });

        var result = ann.Ask<ResponseBase>(ScriptedHandler.Request).ResultCode;
        server.Wait(2);

        Assert.Equal(ending, result);
        Assert.Equal(throws, server.TakeErrors().Any(error => error.Contains("Out of luck")));
        // Post, After and the background work add 1 each, which makes 3. After a rollback none of
        // them runs, and the old timer adds its 100.
        Assert.Equal(succeeds ? 3 : 100, laterWork);
        Assert.Equal(succeeds ? 1 : 0, ben.TakeEvents<UpdatePlayerTimeTokenEvent>().Count);
        // The counter has no value at all after a rollback, rather than 0.
        var expected = succeeds ? (7, 900, (long?)1) : (0, 0, null);
        Assert.Equal(expected, State());
        server.Restart();
        Assert.Equal(expected, State());

        (int, int, long?) State() => (ann.Player.AccountMoney, ben.Player.ELO, server.Run(() => server.Get<CounterTable>().ValueOf("gifts")));
    }

    [Fact]
    public void ARefusalLeavesTheOtherRequestsOfItsCommitAlone()
    {
        // Ann's first request makes it 1. Her second makes it 2 and is refused, which takes it
        // back to 1, while Ben's request in the same step still counts.
        Serve(reply => ++reply.Sender.Player.AccountMoney == 2 ? GameOPResultCode.NotFriendError : GameOPResultCode.Success);
        ann.Send(ScriptedHandler.Request);
        ann.Send(ScriptedHandler.Request);
        ben.Send(ScriptedHandler.Request);
        server.Step();
        server.Restart();

        Assert.Equal((1, 1), (ann.Player.AccountMoney, ben.Player.AccountMoney));
    }

    [Fact]
    public void TheAnswerLeavesBeforeTheEventsOfItsRequest()
    {
        List<PartKind> seen = [];
        // The filter is used only to watch: it notes the kind of each part and returns false, so
        // nothing is cut.
        ann.Links.CutWhen = (kind, _) =>
        {
            seen.Add(kind);
            return false;
        };
        Serve(reply =>
        {
            // The event is sent before the handler has returned its result, yet it has to arrive
            // after the answer.
            reply.Connection.Send(new UpdatePlayerTimeTokenEvent());
            return GameOPResultCode.Success;
        });
        ann.Do(ScriptedHandler.Request);

        Assert.Equal([PartKind.Request, PartKind.Response, PartKind.Event], seen);
    }

    [Fact]
    public void ALaterSuccessBecomesAFailureIfItsTransactionFails()
    {
        server.FailsOnErrors = false;
        Serve(reply =>
        {
            server.Server.After(TimeSpan.FromSeconds(2), () =>
            {
                reply.Send(GameOPResultCode.Success);
                throw new InvalidOperationException("Too late");
            });
            // Null means that there is no answer yet. The timer gives it two seconds later, in a
            // transaction of its own.
            return null;
        });

        // The success was already given to reply.Send when the exception came, so it may not leave
        // before the transaction is complete.
        Assert.Equal(GameOPResultCode.UnknowError, ann.Ask<ResponseBase>(ScriptedHandler.Request).ResultCode);
        Assert.Contains("Too late", Assert.Single(server.TakeErrors()));
    }

    [Fact]
    public void ARequestWhoseBackgroundWorkThrowsIsAnswered()
    {
        server.FailsOnErrors = false;
        // The first function runs in the background and throws, so the second, which would turn
        // its result into an answer, has nothing to work on.
        Serve(reply => reply.SendAfter<int>(() => throw new InvalidOperationException("No thought"), _ => GameOPResultCode.Success));

        Assert.Equal(GameOPResultCode.UnknowError, ann.Refusal(ScriptedHandler.Request));
        Assert.Contains("No thought", Assert.Single(server.TakeErrors()));
    }

    [Fact]
    public void ChangingAPeekedRecordFailsTheTransaction()
    {
        // A peeked record is for reading. The change is noticed and fails the transaction, and the
        // money stays at 0.
        Assert.Throws<InvalidOperationException>(() => server.Run(() => Accounts.Peek(ann.Key)!.Player.AccountMoney = 5));
        Assert.Equal(0, ann.Player.AccountMoney);
    }

    [Fact]
    public void TimersRunInTheOrderOfTheirTimesAndIgnoreTheCalendar()
    {
        List<string> order = [];
        server.Run(() =>
        {
            // The late timer is set first to show that the time decides. The two with the same
            // time keep the order in which they were set.
            foreach (var (name, seconds) in new[] { ("late", 3), ("first", 1), ("second", 1) })
                server.Server.After(TimeSpan.FromSeconds(seconds), () => order.Add(name));
        });
        server.MoveDate(TimeSpan.FromDays(1));
        Assert.Empty(order);

        server.Step(TimeSpan.FromSeconds(5));
        Assert.Equal(["first", "second", "late"], order);
    }

    private void Serve(Func<Reply, GameOPResultCode?> script) => server.Get<ScriptedHandler>().Script = script;
}
