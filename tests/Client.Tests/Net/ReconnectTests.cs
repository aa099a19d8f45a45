/*
 * Tests how a lost connection is noticed, how often and how long the client tries again, and what
 * becomes of requests and player data meanwhile. The constructor logs in, so each test begins with
 * one open link and one login already received; the counts below include them. Tests then cut the
 * link or leave a request unanswered, let virtual time pass and look at the links opened, the
 * requests received, the bars shown and the calls noted by the login flow.
 */
using Engine;

namespace ZarnGame;

public sealed class ReconnectTests : ConnectionFixture
{
    public ReconnectTests() => LogIn();

    [Fact]
    public void RequestsSentMeanwhileGoOutOnceOnTheNewConnection()
    {
        var bar = Manager.GetPanel<ReconnectBar>(EUIPanelType.Bar);
        CutLink();
        Assert.False(bar.circleObj.Active);
        var answers = new List<GameOPResultCode>();
        new SetPlayerFlagRequestAndResponseHandler("Seen", "1", callback: response => answers.Add(response.result)).Send();
        Host.Step();
        // The circle was hidden right after the cut and appears once a request is waiting.
        Assert.True(bar.circleObj.Active);
        WaitForReconnect();
        // The reconnect has loaded the player anew while the server still hasn't answered the
        // change, so the pending flag must survive the load.
        Assert.Equal("1", Player.playerFlag!["Seen"].flagValue);

        var held = Server.Received<SetPlayerFlagRequest>().Single();
        new SetPlayerFlagRequestAndResponseHandler("Seen", "2").Send();
        // This answers the first change while the second is under way. It must call the first
        // callback once and not set the value back to "1".
        Server.Answer(held, new SetPlayerFlagResponse(Success));
        Host.Step(3);
        Assert.Equal([Success], answers);
        Assert.Equal("2", Player.playerFlag!["Seen"].flagValue);
        Server.Answer(Server.Received<SetPlayerFlagRequest>()[^1], new SetPlayerFlagResponse(Success));
        Settle();
        Assert.Empty(Flow.Calls);
    }

    [Fact]
    public void ARoomLeftMeanwhileDoesNotComeBackWithThePlayersData()
    {
        // The server's data still names room 11 when the reconnect loads it, because the request
        // to leave has only just been sent. The local departure must win, giving -1.
        Server.Player.playerDBEntity!.RoomID = 11;
        CutLink();
        Connection.SendLeaveBattleRoomRequest();
        WaitForReconnect();
        Server.Answer(Server.Received<PlayerLeaveBattleRoomRequest>().Single(), new PlayerLeaveBattleRoomResponse(Success));
        Settle();
        Assert.Equal(-1, Player.playerDBEntity!.RoomID);
    }

    [Fact]
    public void TheLogoutOfAnAbandonedAttemptIsNotSentOnTheNextConnection()
    {
        Server.LoginResult = null;
        CutLink();
        // Leaves the first attempt's login hanging for a second; the server then answers only the
        // logins that follow.
        Host.Wait(1);
        Server.LoginResult = Success;
        WaitForReconnect();
        Settle();
        // Skips the login and the load of the constructor. The abandoned attempt sends one login
        // and its logout; the next begins with its own login, not with a second logout.
        Assert.Equal(
            [typeof(LogInRequest), typeof(LogOutRequest), typeof(LogInRequest), typeof(GetAllPlayerDataRequest)],
            Server.Received<RequestBase>().Skip(2).Select(request => request.GetType()));
    }

    /// <summary>
    /// With logins left unanswered the way out appears after 15 seconds, with links refused at once
    /// after 9. The range allows 0.3 seconds for the frames in between.
    /// </summary>
    [Theory]
    [InlineData(false, 15)]
    [InlineData(true, 9)]
    public void AfterThreeAttemptsThePlayerIsToldAndMayLeaveOrWaitForTheServer(bool isRefusedAtOnce, double seconds)
    {
        Server.Links.IsOffline = isRefusedAtOnce;
        Server.LoginResult = null;
        CutLink();
        var start = Clock.RealTime;
        Connection.Send(new SampleRequest(1));
        Host.WaitUntil(() => Host.IsShown("BackToLogin"), "the way out is offered", 2000);
        Assert.InRange(Clock.RealTime - start, seconds, seconds + 0.3);

        // The player ignores the offer for a minute. The client must go on trying, and the waiting
        // request must then leave exactly once.
        Host.Wait(60);
        Server.Links.IsOffline = false;
        Server.LoginResult = Success;
        WaitForReconnect();
        Host.Wait(0.5);
        Assert.Single(Server.Received<SampleRequest>());
        Assert.Empty(Flow.Calls);

        Server.Links.IsOffline = isRefusedAtOnce;
        Server.LoginResult = null;
        CutLink();
        Connection.Send(new SampleRequest(2));
        Host.WaitUntil(() => Host.IsShown("BackToLogin"), "the way out is offered again", 2000);
        Host.Click("BackToLogin");
        Host.Wait(1);
        Assert.Equal(["restart"], Flow.Calls);
        Server.Links.IsOffline = false;
        Server.LoginResult = Success;
        LogIn();
        // The one request is that of the first round. Request 2 was waiting when the player left
        // for the login and must not go out in the new session.
        Assert.Single(Server.Received<SampleRequest>());
    }

    [Fact]
    public void ASlowServerGetsMoreTimeOnceTheFirstAttemptsHaveFailed()
    {
        Server.LoginResult = null;
        CutLink();
        Host.WaitUntil(() => Host.IsShown("BackToLogin"), "the first attempts have failed", 2000);
        Host.Wait(1);
        // An attempt is now under way. No link may be opened for 10 seconds, whereas the first
        // three attempts together took 15.
        var opened = Server.LinksOpened;
        Host.Wait(10);
        Assert.Equal(opened, Server.LinksOpened);
    }

    [Fact]
    public void EachAttemptLogsInOnlyOnceItKnowsThatNothingHasChangedHoweverLongThatTakes()
    {
        Flow.OpenRechecks = [];
        CutLink();
        Host.WaitUntil(() => Flow.OpenRechecks.Count == 1, "the server is asked");
        // The first recheck now belongs to a dead attempt. Its late answer must not log in, so
        // after 14 seconds the constructor's login is still the only one.
        Server.Links.Cut();
        Host.WaitUntil(() => Flow.OpenRechecks.Count == 2, "the next attempt asks again", 2000);
        Flow.OpenRechecks[0](false);
        Host.Wait(14);
        Assert.Single(Server.Received<LogInRequest>());
        Flow.OpenRechecks[1](false);
        WaitForReconnect();
        // The first link and one for each of the two attempts: the 14 seconds of waiting have not
        // cost the second attempt its link.
        Assert.Equal(3, Server.LinksOpened);
    }

    [Fact]
    public void AnOutdatedClientReloadsInsteadOfLoggingIn()
    {
        Flow.OpenRechecks = [];
        CutLink();
        Host.WaitUntil(() => Flow.OpenRechecks.Count == 1, "the server is asked");
        // True means that the files have changed. The client then waits for the player's click and
        // restarts, without a login in between.
        Flow.OpenRechecks.Single()(true);
        Host.Wait(20);
        Host.Click(Host.Find<OneButtonBar>().btn.Object);
        Host.Wait(1);
        Assert.Single(Server.Received<LogInRequest>());
        Assert.Equal(["restart"], Flow.Calls);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AScreenThatWaitsInVainCausesExactlyOneReconnect(bool isLinkCut)
    {
        // Nobody hides this bar, so its timeout alone calls for a reconnect. With the link cut as
        // well there are two causes, and still just one new link may be opened.
        Manager.ShowBar<TransparentBar>();
        if (isLinkCut) Server.Links.Cut();
        Host.Wait(20);
        Assert.Equal((2, RelayClientState.LoggedIn, false), (Server.LinksOpened, Master.State, IsReconnecting));
    }

    /// <summary>They take all clicks, too.</summary>
    [Fact]
    public void BehindTheBarsOfALostConnectionEscapeDoesNothing()
    {
        // Escape would close this popup. It must stay open behind either bar, first the connection
        // issue and then the reconnect.
        var popup = Manager.PopupDirectly<PopupA>()!;
        Manager.ShowBar<InGameConnectIssuePanel>();
        Host.Wait(1);
        Host.PressBack();
        Manager.HideBar<InGameConnectIssuePanel>();
        Host.Wait(1);

        Server.LoginResult = null;
        CutLink();
        Host.PressBack();
        Host.Wait(1);
        Assert.True(popup.IsOpen);
    }

    [Fact]
    public void TheConnectionIssueBarOffersTheWayBackAfterItsTimeout()
    {
        var bar = Manager.ShowBar<InGameConnectIssuePanel>();
        // At 4.5 seconds the button is still hidden; at 5.5 it can be clicked.
        Host.Wait(4.5);
        Assert.False(bar.disconnectButton.Active);
        Host.Wait(1);
        Host.Click("BackToLogin");
        Host.Wait(1);
        Assert.Equal(["login panel"], Flow.Calls);
        Assert.False(bar.IsShow);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheCountdownBeforeAResumeEndsEarlyWhenTheConnectionIsLost(bool isLinkCut)
    {
        Manager.GetPopup<ResumingGamePanel>().SetRoomID(12);
        Host.Wait(0.8);
        Host.FindText("Let's see how it stands… 1");
        if (isLinkCut) Server.Links.Cut();
        // A lost link closes the panel within two frames. Otherwise the countdown runs on and
        // closes it within the next two seconds.
        Host.Step(2);
        Assert.Equal(!isLinkCut, Manager.IsPanelExist<ResumingGamePanel>());
        Host.Wait(2);
        Assert.False(Manager.IsPanelExist<ResumingGamePanel>());
    }

    [Fact]
    public void OnASlowLinkEachRequestOnTheWayBackIntoABattleHasTimeForItsAnswer()
    {
        GetResumeBattleRoomResponse found = new(Success, new ZezBattleRoomSetting());
        EnterBattleRoomResponse refusal = new(GameOPResultCode.EnterRoom_RoomIsNotExist);
        var asked = Server.Received<RequestBase>().Count;
        Player.playerDBEntity!.RoomID = 12;
        Connection.ReturnToBattle();
        // Each answer takes 4.5 seconds, 13.5 in all. Only if the wait starts afresh with each
        // request does the bar stay without causing a reconnect, so that one link is still the
        // only one.
        foreach (var answer in (ResponseBase[])[found, found, refusal])
        {
            asked++;
            Host.WaitUntil(() => Server.Received<RequestBase>().Count == asked, $"request {answer.Code} is sent");
            Host.Wait(4.5);
            Assert.True(IsInputBlocked());
            Server.Answer(Server.Received<RequestBase>()[^1], answer);
        }
        Host.Wait(1);
        Assert.Equal((1, false), (Server.LinksOpened, IsInputBlocked()));

        bool IsInputBlocked() => Manager.IsPanelExistAndShow<TransparentBar>(EUIPanelType.Bar);
    }

    [Fact]
    public void OnASlowLinkAReconnectHasTimeToAskForTheBattleToo()
    {
        Server.Player.playerDBEntity!.RoomID = 12;
        // Holds back the player's data so that the test can deliver it 3 seconds late. The
        // question about the battle takes another 3, and both must fit into one attempt: two links
        // in all.
        Server.SendsPlayer = false;
        CutLink();
        var load = WaitForRequest<GetAllPlayerDataRequest>();
        Host.Wait(3);
        Server.SendPlayer(load);
        var resume = WaitForRequest<GetResumeBattleRoomRequest>();
        Host.Wait(3);
        Server.Answer(resume, new GetResumeBattleRoomResponse(GameOPResultCode.EnterRoom_RoomIsNotExist));
        WaitForReconnect();
        Assert.Equal(2, Server.LinksOpened);

        T WaitForRequest<T>() where T : RequestBase
        {
            // Counts at the time of the call, so it must be called before the request leaves; one
            // that has already arrived would not end the wait.
            var before = Server.Received<T>().Count;
            Host.WaitUntil(() => Server.Received<T>().Count > before, $"{typeof(T).Name} is sent");
            return Server.Received<T>()[^1];
        }
    }
}
