/*
 * Tests how the client sends requests and dispatches responses and events, against a server whose
 * answers the test controls. Ask sends a SampleHandler's request, Server.Received shows what has
 * arrived, Server.Answer replies under that request's id, and Host.Step runs the frames in which
 * the client dispatches the reply. Handlers and callbacks write to the shared list seen, whose
 * order the tests compare. The last tests cover a room server and links served by threads.
 */
using Engine;
using Morvia.Game.EntityData;
using Relay;

namespace ZarnGame;

public sealed class MessagingTests : ConnectionFixture
{
    private readonly List<string> seen = [];

    [Fact]
    public void RequestsWaitForTheLoginAndLeaveInOrder()
    {
        // With null the server leaves the login unanswered, so the test can check that nothing
        // leaves early and then answer by hand.
        Server.LoginResult = null;
        Connection.SendLoginRequest(Credentials());
        Ask(1);
        Ask(2);
        Host.Step(5);
        Assert.Empty(Server.Received<SampleRequest>());

        Server.Answer(Server.Received<LogInRequest>().Single(), new LogInResponse(Success));
        Host.Step();
        // Ids count up from int.MinValue + 1 in the order of sending, so the two requests carry
        // -2147483647 and -2147483646.
        Assert.Equal(
            [(1, int.MinValue + 1), (2, int.MinValue + 2)],
            Server.Received<SampleRequest>().Select(request => (request.NumberOne, request.operationId)));
    }

    [Fact]
    public void EachResponseReachesTheHandlerOfItsOwnRequest()
    {
        LogIn();
        Ask(1);
        Ask(2);
        // Sent without a handler. Its answer, 30, arrives first because of the reversal and must
        // neither show up in seen nor be given to another request's handler.
        Connection.Send(new SampleRequest(3));
        foreach (var request in Enumerable.Reverse(Server.Received<SampleRequest>()))
            Server.Answer(request, new SampleResponse(Success, request.NumberOne * 10));
        Settle();
        Assert.Equal(["2 got 20", "1 got 10"], seen);
    }

    [Fact]
    public void AResponseWithAnUnknownIdGoesToTheNewestHandlerOnce()
    {
        LogIn();
        Ask(1);
        Ask(2);
        // 55 and 56 match no request, as ids start near int.MinValue. The first falls to the
        // newest handler, that of request 2, and uses it up; the second reaches nobody, although
        // request 1 still waits. Three frames leave room for both, since one response is
        // dispatched per frame.
        Server.Send(PartKind.Response, 55, new SampleResponse(Success, 5));
        Server.Send(PartKind.Response, 56, new SampleResponse(Success, 6));
        Host.Step(3);
        Assert.Equal(["2 got 5"], seen);
    }

    /// <summary>
    /// The handler writes "success" or the error's name, the callback writes "callback", so the
    /// string shows their order. The last case shows that a callback due before the handler also
    /// runs when the request has failed.
    /// </summary>
    [Theory]
    [InlineData(CallbackCallTime.Before, Success, "callback success")]
    [InlineData(CallbackCallTime.After, Success, "success callback")]
    [InlineData(CallbackCallTime.NotCall, Success, "success")]
    [InlineData(CallbackCallTime.Before, GameOPResultCode.UnknowError, "callback UnknowError")]
    public void TheCallbackRunsWhenTheHandlerSays(CallbackCallTime time, GameOPResultCode result, string expected)
    {
        LogIn();
        new SampleHandler(1, _ => seen.Add("callback"), seen, time).Send();
        Server.Answer(Server.Received<SampleRequest>().Single(), new SampleResponse(result));
        Host.Step();
        Assert.Equal(expected, string.Join(' ', seen));
    }

    [Fact]
    public void AFailedCheckSendsNothingAndCallsNoCallback()
    {
        LogIn();
        // A number of -1 fails the check before sending. The error still goes to ErrorHandle,
        // which writes its name.
        new SampleHandler(-1, _ => seen.Add("callback"), seen).Send();
        Assert.Equal([nameof(GameOPResultCode.SampleRequestNeedsPositiveNumber)], seen);
        Assert.Empty(Server.Received<SampleRequest>());
    }

    [Fact]
    public void ARequestThatCannotBeEncodedThrowsAndDoesNotBlockTheNext()
    {
        LogIn();
        // The null element makes the encoding throw to the caller of Send. The request after it
        // must still leave, so the failed one may not stay in the queue.
        Assert.ThrowsAny<Exception>(() => Connection.Send(new GetOtherPlayerSmallDataRequest([null!])));
        Ask(1);
        Assert.Empty(Server.Received<GetOtherPlayerSmallDataRequest>());
        Assert.Single(Server.Received<SampleRequest>());
    }

    [Fact]
    public void OneResponseIsDispatchedPerFrameAndNoEventOvertakesIt()
    {
        LogIn();
        Ask(1);
        Ask(2);
        // The order of arrival is response 1, response 2, event. The first frame handles response
        // 1 only; the second handles response 2 and then the event, which no longer has a response
        // before it.
        Server.Received<SampleRequest>().ForEach(request => Server.Answer(request, new SampleResponse(Success)));
        Server.Push(new UpdatePlayerTimeTokenEvent(Success, new() { ["chest"] = new ShopTimeTokenDBEntity() }));
        Host.Step();
        Assert.Equal((1, 0), (seen.Count, Player.timeTokens!.Count));
        Host.Step();
        Assert.Equal((2, 1), (seen.Count, Player.timeTokens.Count));
    }

    [Fact]
    public void AResponseWaitsForTheEventsThatArrivedBeforeIt()
    {
        LogIn();
        Ask(1);
        // The order of arrival is event, event, response. The first frame applies one event,
        // giving one token and no answer; the second applies the other, giving two tokens, and
        // then the response, which has nothing left to wait for.
        Server.Push(new UpdatePlayerTimeTokenEvent(Success, new() { ["chest"] = new ShopTimeTokenDBEntity() }));
        Server.Push(new UpdatePlayerTimeTokenEvent(Success, new() { ["chest"] = new(), ["key"] = new() }));
        Server.Answer(Server.Received<SampleRequest>().Single(), new SampleResponse(Success));
        Host.Step();
        Assert.Equal((0, 1), (seen.Count, Player.timeTokens!.Count));
        Host.Step();
        Assert.Equal((1, 2), (seen.Count, Player.timeTokens.Count));
    }

    [Fact]
    public void TheServerCanAskForARangeOfRequestsAgain()
    {
        LogIn();
        for (var number = 1; number <= 4; number++) Ask(number);
        var first = Server.Received<SampleRequest>();
        // The range begins after the request being answered and ends with the given id. Answering
        // request 1 with the id of request 3 thus repeats 2 and 3, but not 4.
        Server.Answer(first[0], new FailSequenceResponse(first[2].operationId));
        Host.Step();
        // Skips the four original requests. The repeats keep their ids, so the answer below still
        // finds the handler of request 2.
        var again = Server.Received<SampleRequest>()[4..];
        Assert.Equal([first[1].operationId, first[2].operationId], again.Select(request => request.operationId));

        Server.Answer(again[0], new SampleResponse(Success, 9));
        Host.Step();
        Assert.Equal(["2 got 9"], seen);
    }

    [Fact]
    public void AMalformedMessageIsLostAloneButAnImpossiblePartEndsTheConnection()
    {
        LogIn();
        // Errors are expected here; the test collects them with TakeErrors instead of failing on
        // them.
        Host.FailsOnErrors = false;
        Ask(1);
        // A known code with an unreadable body is reported as an error, while the unknown code on
        // the next line is dropped without one: just one error is found. The response behind them
        // still arrives.
        Server.Link.Send(PartKind.Event, new MessagePart(1, (int)RelayEventCode.DuplicatePlayerEvent, "not Base64!", 0, true));
        Server.Link.Send(PartKind.Event, new MessagePart(2, 987654, "", 0, true));
        Server.Answer(Server.Received<SampleRequest>().Single(), new SampleResponse(Success, 3));
        Host.Step();
        Assert.Equal(["1 got 3"], seen);
        Assert.Contains("DuplicatePlayerEvent", Assert.Single(Host.TakeErrors()));

        // 2,000,000,000 stands where the other messages have 0. Such a part costs the whole
        // connection, not just the message.
        Server.Link.Send(PartKind.Response, new MessagePart(3, (int)RelayOperationCode.SampleOperation, "", 2_000_000_000, true));
        Host.Step();
        Assert.True(IsReconnecting);
    }

    [Fact]
    public void ARoomServerGetsItsOwnLoginAndItsResponsesAreDispatched()
    {
        LogIn();
        var clients = MPClientWrapperBase.Instance;
        clients.UseRoomServer(new ZezBattleRoomSetting { usingServant = true, servantIp = "rooms.example", servantPort = 77 });
        var servant = clients.GetServantClient!;
        // The request is sent while the room server's client has yet to log in. It waits for that
        // login, which carries the same token as the player's own.
        Connection.Send(new SampleRequest(1), new SampleHandler(1, null, seen), EServerType.Servant);
        Host.Step(3);
        Assert.Equal(("rooms.example:77", "Ada"), (servant.connectData.ServerAddress, Server.Received<LoginServantRequest>().Single().loginData!.LoginToken));
        Server.Answer(Server.Received<SampleRequest>().Single(), new SampleResponse(Success));
        Host.Step();
        Assert.Equal(["success"], seen);

        // A setting without a servant stops the room client, and GetServantClient falls back to
        // the master, whose login is untouched.
        clients.UseRoomServer(new ZezBattleRoomSetting());
        Assert.Equal((Master, false, RelayClientState.LoggedIn), (clients.GetServantClient, servant.IsRunning, Master.State));
    }

    [Fact]
    public void ARequestToTheRoomBlocksInputUntilItsAnswerWhateverHasChangedMeanwhile()
    {
        LogIn();
        var handler = new RoomHandler { IsBlocking = true };
        handler.Send();
        Assert.True(Manager.IsPanelExistAndShow<TransparentBar>(EUIPanelType.Bar));

        // BlocksInput now says false, but the bar was shown under the earlier value. It must still
        // be hidden, or the input would stay blocked.
        handler.IsBlocking = false;
        Server.Answer(Server.Received<SampleRequest>().Single(), new SampleResponse(Success));
        Host.Step();
        Assert.False(Manager.IsPanelExistAndShow<TransparentBar>(EUIPanelType.Bar));
    }

    [Fact]
    public void OnANetworkLinkThreadsCarryLargeMessagesAndAStoppedThreadCountsAsALostConnection()
    {
        var links = new ThreadedLinks(Server.Links);
        // Must be set before LogIn, because the connection takes its link from this factory when
        // it opens.
        ServerRoute.Current.Links = links;
        Host.AddPeer(new Patience(MPClientWrapperBase.Instance));
        Server.Player.invitationCodeList = [new string('x', 100_000)];
        LogIn();
        Assert.Equal(100_000, Player.invitationCodeList!.Single().Length);

        var first = Master;
        // A stopped thread raises no event of the link itself. The client must notice it and
        // replace the whole wrapper, as NotSame shows.
        first.ForceStopThread();
        Host.WaitUntil(() => IsReconnecting, "the reconnect begins");
        WaitForReconnect();
        Assert.NotSame(first, Master);
        Assert.Equal(RelayClientState.LoggedIn, Master.State);
    }

    /// <summary>
    /// The handler gets a throwaway list as its log, so only the callback writes to seen and no
    /// "success" mixes with the results.
    /// </summary>
    private void Ask(int number) => new SampleHandler(number, response => seen.Add($"{number} got {response.PlusResult}"), []).Send();

    /// <summary>
    /// The number goes both into the request and into the check that precedes it. The callback may
    /// be null, and time decides when it runs relative to OnSuccess.
    /// </summary>
    private sealed class SampleHandler(int number, Action<SampleResponse>? callback, List<string> log, CallbackCallTime time = CallbackCallTime.Before)
        : TemplateRequestAndResponseHandler<SampleResponse>(callback)
    {
        protected override CallbackCallTime callbackIsCallAtAfter => time;

        public override void Send() => Send(new SampleRequest(number), new SampleGOP(number, 0));

        public override void ErrorHandle(GameOPResultCode errorCode) => log.Add(errorCode.ToString());

        protected override void OnSuccess(SampleResponse response) => log.Add("success");
    }

    /// <summary>
    /// BlocksInput follows a property that can be changed between sending and answer, which a
    /// constant override couldn't show.
    /// </summary>
    private sealed class RoomHandler() : TemplateRequestAndResponseHandler<SampleResponse>(null)
    {
        public bool IsBlocking { get; set; }

        public override bool BlocksInput => IsBlocking;

        public override void Send() => SendToRoom(new SampleRequest(1));
    }

    /// <summary>
    /// Passes on the in-memory links but denies being in process, so the client serves them with
    /// its threads as it would a network link.
    /// </summary>
    private sealed class ThreadedLinks(ILinkFactory inner) : ILinkFactory
    {
        public bool IsInProcess => false;

        public IClientLink Create(ILinkListener listener, LinkProtocol protocol) => inner.Create(listener, protocol);
    }

    /// <summary>Holds the virtual clock while the client's threads work.</summary>
    private sealed class Patience(MPClientWrapperBase clients) : IHeadlessPeer
    {
        public bool IsAnswerAwaited => clients.IsWaiting;

        public void Step(TimeSpan passed) { }
    }
}
