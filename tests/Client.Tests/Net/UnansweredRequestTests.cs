/*
 * Checks what becomes of requests that are still unanswered when the link breaks or the player
 * logs out. The constructor logs in; each test then sends SampleRequests through SampleHandler and
 * decides by hand which of them the scripted server answers. The handlers write their outcome to
 * the shared list seen, so its order is the order in which answers were handled, while the
 * server's list of received requests shows what was sent again.
 */
namespace ZarnGame;

public sealed class UnansweredRequestTests : ConnectionFixture
{
    private readonly List<string> seen = [];

    public UnansweredRequestTests() => LogIn();

    [Fact]
    public void AnUnansweredRequestIsSentAgainBeforeThePlayerIsLoadedAgain()
    {
        Ask(1);
        Ask(2);
        // Index 1 is the second request, so 2 is answered and handled before the cut while 1 stays
        // open. Only 1 may then be sent again.
        Server.Answer(Server.Received<SampleRequest>()[1], new SampleResponse(Success, 20));
        Host.Step(2);
        CutLink();
        WaitForReconnect();

        // The server keeps its list across links, so the first entry is the original sending of 1
        // and the last entry is the repeat. Both must carry the same operationId.
        var (first, again) = (Server.Received<SampleRequest>()[0], Server.Received<SampleRequest>()[^1]);
        Assert.Equal((1, first.operationId), (again.NumberOne, again.operationId));
        Assert.Equal(
            [typeof(LogInRequest), typeof(SampleRequest), typeof(GetAllPlayerDataRequest)],
            Server.Received<RequestBase>()[^3..].Select(request => request.GetType()));
        var logins = Server.Received<LogInRequest>();
        Assert.Equal(logins[0].requestSession, logins[1].requestSession);

        Server.Answer(again, new SampleResponse(Success, 10));
        Settle();
        Assert.Equal(["2 got 20", "1 got 10"], seen);
    }

    [Fact]
    public void AnAnswerThatTheBrokenLinkTookAwayUnhandledIsAskedForAgain()
    {
        Ask(1);
        Ask(2);
        // Both answers leave the server, but the single step handles only the first. The answer to
        // 2 is lost with the link, hence 1, 2, 2 below.
        Server.Received<SampleRequest>().ForEach(request => Server.Answer(request, new SampleResponse(Success, request.NumberOne)));
        Host.Step();
        Connection.CloseConnection();
        Connection.ShowReconnectBar(GameOPResultCode.Disconnect_Disconnect);
        WaitForReconnect();

        Assert.Equal([1, 2, 2], Server.Received<SampleRequest>().Select(request => request.NumberOne));
    }

    [Fact]
    public void ThePlayerIsToldWhenNobodyKnowsWhetherARequestWasExecuted()
    {
        new SampleHandler(1, true, seen).Send();
        CutLink();
        WaitForReconnect();
        var again = Server.Received<SampleRequest>()[^1];
        // The first login has sent nothing before it and names no id; the second names the request
        // that was open at the cut.
        Assert.Equal((null, again.operationId), (Server.Received<LogInRequest>()[0].lastSentId, Server.Received<LogInRequest>()[1].lastSentId));

        Server.Answer(again, new SampleResponse(GameOPResultCode.Disconnect_OutcomeUnknown, 0));
        Settle();
        Assert.Equal(["refused: Disconnect_OutcomeUnknown"], seen);
        Host.FindText(GameOPResultCode.Disconnect_OutcomeUnknown.getDisplayString());
    }

    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void AWithdrawnRequestIsRefusedInsteadOfSentAgain(bool isWanted, bool knowsSession)
    {
        // Either condition alone forbids the repeat: a handler that no longer wants it, or a
        // server that would execute it twice.
        Server.KnowsRequestSession = knowsSession;
        Ask(1, isWanted);
        CutLink();
        WaitForReconnect();
        Settle();

        Assert.Equal(["refused: Disconnect_Disconnect"], seen);
        Assert.Single(Server.Received<SampleRequest>());
    }

    [Fact]
    public void ALogoutForgetsWhatIsUnanswered()
    {
        Ask(1);
        // Unlike a cut link, going back to the login drops the open request without calling its
        // handler, so not even a refusal reaches seen, and the next login starts a new session.
        Connection.BackToLogin();
        LogIn();
        Settle();

        Assert.Single(Server.Received<SampleRequest>());
        Assert.Empty(seen);
        var logins = Server.Received<LogInRequest>();
        Assert.NotEqual(logins[0].requestSession, logins[1].requestSession);
    }

    private void Ask(int number, bool isWanted = true) => new SampleHandler(number, isWanted, seen).Send();

    private sealed class SampleHandler(int number, bool isWanted, List<string> log) : TemplateRequestAndResponseHandler<SampleResponse>(callback: null)
    {
        public override bool IsWantedAfterReconnect => isWanted;

        public override void Send() => Send(new SampleRequest(number));

        public override void ErrorHandle(GameOPResultCode errorCode) => log.Add($"refused: {errorCode}");

        protected override void OnSuccess(SampleResponse response) => log.Add($"{number} got {response.PlusResult}");
    }
}
