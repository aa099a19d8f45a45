/*
 * Covers the life of a login: success, refusal, reconnect, an end forced by the server, and
 * logout. The scripted server decides the result and keeps the requests, while the flow records in
 * order which screens the connection asked for. Comparing these two records shows whether a login
 * was repeated, restored or dropped. The last test covers the queue of actions that wait for their
 * turn.
 */
using Relay;

namespace ZarnGame;

public sealed class LoginTests : ConnectionFixture
{
    [Theory]
    [InlineData(true, "hide login panel,loading panel,lobby")]
    [InlineData(false, "loading panel,lobby")]
    public void ALoginLoadsThePlayerAndOpensTheLobby(bool isLoginPanelShown, string expected)
    {
        Flow.IsLoginPanelShown = isLoginPanelShown;
        Connection.SendLoginRequest(Credentials());
        Settle();
        Assert.Equal(expected, string.Join(',', Flow.Calls));
        Assert.Equal(("7", 2030), (Player.playerDBEntity!.PlayerKey, TimeControl.GetNowTime().Year));
        Assert.Empty(Player.timeTokens!);
    }

    [Fact]
    public void ThePasswordIsHashedOnceForLoginReconnectAndThePauseScreen()
    {
        LogIn();
        CutLink();
        WaitForReconnect();
        Connection.ShowPauseToDisconnectPanel();
        Settle();
        // The pause screen drops the loaded player, so the click that follows has to log in from
        // the start.
        Assert.Null(Player.playerDBEntity);
        Host.Click("WholePage");
        Settle();

        // The hash is taken over the lower-case account name followed by the password, "ada" and
        // "Secret". Hashing the stored value again at a later login would make the three entries
        // differ.
        Assert.Equal(
            Enumerable.Repeat(ConvertToHashedString.StringToSha256ToB64("adaSecret"), 3),
            Server.Received<LogInRequest>().Select(login => login.loginData!.Pwd));
        // LogIn has cleared its own calls, so the reconnect and the return from the pause screen
        // together open the lobby once.
        Assert.Equal(["loading panel", "lobby"], Flow.Calls);
        Assert.False(Manager.IsPanelExistAndShow<PauseDisconnectPanel>());
    }

    [Fact]
    public void AFirstLoginThatNeedsAReconnectStillOpensTheLobby()
    {
        var results = new List<GameOPResultCode>();
        Server.Links.IsOffline = true;
        Connection.SendLoginRequest(Credentials(), response => results.Add(response.Result));
        Host.Wait(1);
        // The caller hears of the failure at once, and hears it one time, though the connection
        // goes on trying.
        Assert.Equal([GameOPResultCode.LoginError], results);

        Server.Links.IsOffline = false;
        WaitForReconnect();
        Assert.Equal(["loading panel", "lobby"], Flow.Calls);
        // Single also proves that one login request reached the server, and it carried the hash
        // instead of the typed password.
        Assert.NotEqual("Secret", Server.Received<LogInRequest>().Single().loginData!.Pwd);
    }

    [Fact]
    public void ARefusedLoginForgetsTheStoredOne()
    {
        var settings = ClientDataController.Instance.clientLocalData;
        // Something must be stored beforehand, or its removal could not be seen.
        settings.storeLoginType = LoginType.Normal;
        settings.storePlayerPassword = "Secret";
        Server.LoginResult = GameOPResultCode.NoAccountOrPasswordError;
        Connection.SendLoginRequest(Credentials());
        ConfirmMessage("WrongPassword");
        Assert.Equal((LoginType.None, ""), (settings.storeLoginType, settings.storePlayerPassword));
        Assert.Equal(["login panel"], Flow.Calls);
    }

    [Fact]
    public void AServerOfAnotherVersionSendsTheClientBackToItsStartAndKeepsTheStoredLogin()
    {
        var settings = ClientDataController.Instance.clientLocalData;
        settings.storePlayerPassword = "Secret";
        // Unlike a wrong password, this refusal says nothing against the stored login, so the
        // password must survive.
        Server.LoginResult = GameOPResultCode.InvalidRegionError;
        Connection.SendLoginRequest(Credentials());
        Host.Wait(1);
        Host.Click(Host.Find<OneButtonBar>().btn.Object);
        Host.Wait(1);
        Assert.Equal(("Secret", "restart"), (settings.storePlayerPassword, string.Join(',', Flow.Calls)));
    }

    [Theory]
    [InlineData(true, "LoginDuplicate")]
    [InlineData(false, "ClientDisconnected")]
    public void ALoginThatTheServerEndsIsNotRestored(bool isDuplicate, string message)
    {
        LogIn();
        // Loaded first, the message lies below the bar that waits for the answer.
        Manager.GetPanel<OneButtonBar>(EUIPanelType.Bar);
        // Leaves a request unanswered, so that a waiting bar is open when the login ends.
        new GetInspectRoomRequestAndResponseHandler("8").Send();
        // The reason is pushed before the link closes. Without it the same close is reported as a
        // plain disconnect, which is the second case.
        if (isDuplicate) Server.Push(new ForceLogOutEvent(GameOPResultCode.Disconnect_DupicateLogin));
        Server.Link.Close(LinkStatus.DisconnectByServerLogic);
        Host.Step();
        // A search gives its answer up, too late.
        Connection.Disconnect(GameOPResultCode.Disconnect_TransparentBarTimeout);
        ConfirmMessage(message);
        // Leaves time for a reconnect that must not come: the count of opened links stays at 1.
        Host.Wait(20);
        Assert.Equal((1, false), (Server.LinksOpened, Connection.isLogin));
        Assert.Equal(["login panel"], Flow.Calls);
    }

    [Fact]
    public void ARequestThatALogoutHasLeftUnansweredDoesNotEndTheNextConnection()
    {
        LogIn();
        new GetInspectRoomRequestAndResponseHandler("8").Send();
        Connection.BackToLogin();
        LogIn();
        // Gives the old request time to run out. A third link would mean that its timeout had
        // ended the new connection.
        Host.Wait(10);
        Assert.Equal(2, Server.LinksOpened);
    }

    [Fact]
    public void ALogoutTellsTheServerAndDropsWhatWasOnItsWay()
    {
        LogIn();
        // Stored before the logout and asked for after it; "stale action" must be missing from the
        // calls.
        Connection.StoreActionOrExecuteRightAway((9, () => Flow.Calls.Add("stale action")));
        Connection.LoggedOut += () => Flow.Calls.Add("logged out");
        Connection.EventCallBack(new ForceLogOutEvent(), Master);
        Connection.SendLogoutRequest(clearPlayerPrefLoginData: false, isForceReload: true);
        Connection.RunAction();
        Host.Wait(1);
        Assert.Single(Server.Received<LogOutRequest>());
        // Subscribers to LoggedOut run before the restart, and the forced logout event that came
        // first shows no message.
        Assert.Equal(["logged out", "restart"], Flow.Calls);
        Assert.False(Manager.IsPanelExistAndShow<OneButtonBar>(EUIPanelType.Bar));
    }

    [Fact]
    public void WaitingActionsRunByPriorityAndLaterOnesAtOnce()
    {
        var order = new List<int>();
        foreach (var priority in (int[])[5, 1, 3, 3]) Connection.StoreActionOrExecuteRightAway((priority, () => order.Add(priority)));
        // The two actions of priority 3 share one place, so 1, 3 and 5 use three calls and the
        // fourth finds nothing left. The action added afterwards no longer waits for a call.
        for (var i = 0; i < 4; i++) Connection.RunAction();
        Connection.StoreActionOrExecuteRightAway((0, () => order.Add(0)));
        Assert.Equal([1, 3, 5, 0], order);
    }
}
