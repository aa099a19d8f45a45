/*
 * Cuts a connection at a chosen moment, sends the same id again and checks whether the server
 * repeats its kept answer, executes the request or refuses it. LoseAnswerTo lets a request run and
 * loses its answer, and AskAgain repeats it after a Reconnect. Count is the handler's script and
 * raises both a counter of the test and the sender's money, so an extra execution shows.
 * PlayElsewhere sends requests of the same account under other session numbers.
 */
namespace ZarnGame;

/// <summary>Requests that a client sends again because their answer was lost.</summary>
public sealed class RepeatedRequestTests : IDisposable
{
    private const long Session = 77;

    private readonly TestServer server = ScriptedHandler.StartServer();
    private readonly TestClient ann;
    private int executions;

    public RepeatedRequestTests()
    {
        ann = LogIn();
        server.Get<ScriptedHandler>().Script = Count;
    }

    public void Dispose() => server.Dispose();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ARequestWhoseAnswerWasLostIsAnsweredAgainAndExecutedOnce(bool serverCrashes)
    {
        var id = LoseAnswerTo(ScriptedHandler.Request);
        if (serverCrashes)
        {
            server.Restart();
            // The restarted server has a new handler, whose script must be set before the request
            // is repeated.
            server.Get<ScriptedHandler>().Script = Count;
        }
        ann.Reconnect();

        Assert.Equal(GameOPResultCode.Success, ann.AskAgain<ResponseBase>(id, ScriptedHandler.Request).ResultCode);
        Assert.Equal((1, 1), (executions, ann.Player.AccountMoney));
    }

    [Fact]
    public void ARequestThatNeverArrivedIsExecuted()
    {
        // The cut comes on the way to the server, so unlike after LoseAnswerTo there is nothing
        // executed and no answer to repeat.
        ann.Links.CutWhen = static (kind, _) => kind == PartKind.Request;
        var id = ann.Send(ScriptedHandler.Request);
        ann.Links.CutWhen = null;
        ann.Reconnect();

        ann.AskAgain<ResponseBase>(id, ScriptedHandler.Request).Require();
        Assert.Equal(1, ann.Player.AccountMoney);
    }

    [Fact]
    public void ARefusedRequestIsTriedAgainBecauseItHasChangedNothing()
    {
        server.Get<ScriptedHandler>().Script = static _ => GameOPResultCode.NotFriendError;
        var id = LoseAnswerTo(ScriptedHandler.Request);
        // From here on an execution succeeds. Had the refusal been kept as the answer, the
        // repeated request would get NotFriendError again and the money would stay at 0.
        server.Get<ScriptedHandler>().Script = Count;
        ann.Reconnect();

        ann.AskAgain<ResponseBase>(id, ScriptedHandler.Request).Require();
        Assert.Equal(1, ann.Player.AccountMoney);
    }

    [Fact]
    public void AnAnswerBelongsToItsPlayerAndToItsRequest()
    {
        var id = LoseAnswerTo(ScriptedHandler.Request);
        var ben = LogIn();
        // Ben uses the same id and session number as Ann, but from another account, so the request
        // is executed for him instead of being met with her answer.
        ben.AskAgain<ResponseBase>(id, ScriptedHandler.Request).Require();
        Assert.Equal((1, 1), (ann.Player.AccountMoney, ben.Player.AccountMoney));

        ann.Reconnect();
        // The id is known but belongs to another request, so the kept answer is not given out, and
        // the new request is not executed either.
        Assert.Equal(GameOPResultCode.Disconnect_OutcomeUnknown, ann.AskAgain<ResponseBase>(id, new DeleteDeckRequest(0)).ResultCode);
        // The program was started anew, and its ids with it.
        ann.RequestSession++;
        ann.Reconnect();
        ann.AskAgain<ResponseBase>(id, ScriptedHandler.Request).Require();
        Assert.Equal(2, ann.Player.AccountMoney);
    }

    [Fact]
    public void OnlyTheLatestAnswersAreKeptAndOlderRequestsAreRefused()
    {
        var first = LoseAnswerTo(ScriptedHandler.Request);
        ann.Reconnect();
        // With the lost one this makes PerSession + 1 executions for PerSession places, so the
        // first answer is pushed out while its money stays.
        for (var i = 0; i < LatestAnswers.PerSession; i++) ann.Do(ScriptedHandler.Request);
        var stored = CountStored();

        Assert.Equal(GameOPResultCode.Disconnect_OutcomeUnknown, ann.AskAgain<ResponseBase>(first, ScriptedHandler.Request).ResultCode);
        Assert.Equal((LatestAnswers.PerSession, LatestAnswers.PerSession + 1), (stored, ann.Player.AccountMoney));
        server.MoveDate(TimeSpan.FromDays(2));
        Assert.Equal(0, CountStored());

        int CountStored() => server.Run(() => server.Get<LatestAnswers>().Count($""));
    }

    [Fact]
    public void AnAnswerWaitsWhileItsPlayerPlaysOnAnotherDevice()
    {
        var id = LoseAnswerTo(ScriptedHandler.Request);
        // Twice as many as one session keeps, but under another session number. Ann's answer
        // survives because the limit counts for each session by itself.
        PlayElsewhere(sessions: 1, requests: 2 * LatestAnswers.PerSession);
        ann.Reconnect();

        Assert.Equal(GameOPResultCode.Success, ann.AskAgain<ResponseBase>(id, ScriptedHandler.Request).ResultCode);
        Assert.Equal(1 + (2 * LatestAnswers.PerSession), ann.Player.AccountMoney);
    }

    /// <summary>
    /// The rows forget the answer in three ways: by two days passing, by as many other sessions as
    /// are kept for a player, and by both.
    /// </summary>
    [Theory]
    [InlineData(0, 2)]
    [InlineData(RequestSessions.PerPlayer, 0)]
    [InlineData(RequestSessions.PerPlayer, 2)]
    public void ARequestWhoseAnswerIsForgottenIsNeverExecutedAgain(int otherSessions, int days)
    {
        var id = LoseAnswerTo(ScriptedHandler.Request);
        PlayElsewhere(otherSessions, requests: 1);
        server.MoveDate(TimeSpan.FromDays(days));
        server.Restart();
        server.Get<ScriptedHandler>().Script = Count;
        ann.LastSentId = id;

        // The refusal may be lost as well.
        for (var i = 0; i < 2; i++)
        {
            ann.Reconnect();
            Assert.Equal(GameOPResultCode.Disconnect_OutcomeUnknown, ann.AskAgain<ResponseBase>(id, ScriptedHandler.Request).ResultCode);
        }
        ann.Do(ScriptedHandler.Request);
        // One for the request whose answer was lost, one for each other session and one for the
        // last request; the refused repeats add nothing. With 3 other sessions it would be 5.
        Assert.Equal(2 + otherSessions, ann.Player.AccountMoney);
        Assert.InRange(server.Run(() => server.Get<LatestAnswers>().Count($"")), 1, RequestSessions.PerPlayer);
    }

    [Fact]
    public void WhoeverClaimsAnIdOfTheFutureGainsNothingAndGoesOn()
    {
        ann.AskAgain<ResponseBase>(int.MaxValue, ScriptedHandler.Request).Require();
        ann.AskAgain<ResponseBase>(int.MaxValue, ScriptedHandler.Request).Require();
        ann.Do(ScriptedHandler.Request);

        // The first claim is executed, the second gets the kept answer, and the ordinary request
        // after them is executed as usual, which makes 2.
        Assert.Equal((2, 2), (executions, ann.Player.AccountMoney));
    }

    private GameOPResultCode? Count(Reply reply)
    {
        executions++;
        reply.Sender.Player.AccountMoney++;
        return GameOPResultCode.Success;
    }

    private TestClient LogIn()
    {
        var client = server.Connect(server.CreateAccount());
        client.RequestSession = Session;
        client.LogIn().Require();
        return client;
    }

    private void PlayElsewhere(int sessions, int requests)
    {
        // Counts from 1, because Session + 0 would be Ann's own session and her kept answers would
        // be pushed out by these requests.
        for (var i = 1; i <= sessions; i++)
        {
            var other = server.Connect(ann.Credentials);
            other.RequestSession = Session + i;
            other.LogIn().Require();
            for (var sent = 0; sent < requests; sent++) other.Do(ScriptedHandler.Request);
        }
    }

    private int LoseAnswerTo(RequestBase request)
    {
        // The server still receives and executes the request during the Step, and just the answer
        // is cut off. The condition is removed afterwards, or the answers after a reconnect would
        // be lost too.
        ann.Links.CutWhen = static (kind, _) => kind == PartKind.Response;
        var id = ann.Send(request);
        server.Step();
        ann.Links.CutWhen = null;
        return id;
    }
}
