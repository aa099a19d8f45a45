/*
 * Tests who gets into an account and how a login ends: registration, wrong credentials, client
 * versions, frozen accounts, lost links and competing logins. Credentials builds the login data,
 * and clients connected to a test server send it. Ask, Do and Refusal deal with one request at a
 * time, while Send only queues a request, so that the race tests can line up several before Step
 * lets the server work on them. Tests that restart the server check what has been stored.
 */
using System.Text;

namespace ZarnGame;

public sealed class LoginTests : IDisposable
{
    private readonly TestServer server = new();

    public void Dispose() => server.Dispose();

    [Fact]
    public void TheFirstLoginCreatesAnAccountThatCanFightAndLaterLoginsFindIt()
    {
        var client = server.Connect(Credentials("Ann", "secret"));
        var first = client.LogIn();
        Assert.Equal((GameOPResultCode.SuccessLoginWithNewAccount, server.Now, ""), (first.Result, first.systemDateTime, first.loginData!.Pwd));

        var data = client.Ask<GetAllPlayerDataResponse>(new GetAllPlayerDataRequest()).Require().retData!;
        Assert.Matches("^[0-9]{8}$", data.playerDBEntity!.PlayerKey);
        Assert.Matches("^Player[0-9]{3}$", data.playerDBEntity.AccountName);
        Assert.Equal((client.Key, -1, "zh"), (data.loginData!.PlayerKey, data.playerDBEntity.RoomID, data.playerSetting!.language));
        Assert.True(server.Run(() => data.CheckDeckIsViable(0).IsGeneralSuccsess() && data.playerDeck![0].CheckCardCountValid(data)));

        server.Restart();
        // Written in capitals, the name must still lead to the same account.
        var again = server.Connect(Credentials("ANN", "secret")).LogIn();
        Assert.Equal((GameOPResultCode.Success, client.Key), (again.Result, again.loginData!.PlayerKey));
    }

    [Theory]
    [InlineData(LoginType.Normal, "Ann", "guess", GameOPResultCode.NoAccountOrPasswordError)]
    [InlineData(LoginType.Normal, "", "secret", GameOPResultCode.NoAccountOrPasswordError)]
    [InlineData(LoginType.Normal, "Ben", "", GameOPResultCode.NoAccountOrPasswordError)]
    [InlineData(LoginType.SocialNet, "Ann", "secret", GameOPResultCode.LoginValidateError)]
    [InlineData(LoginType.AppleSignIn, "Ann", "secret", GameOPResultCode.LoginValidateError)]
    public void ARefusedLoginGivesNoAccess(LoginType method, string name, string password, GameOPResultCode reason)
    {
        var claim = Credentials(name, password, method);
        // The claim carries the real key of ann's account, so knowing a key must not be enough to
        // log in or to read data.
        claim.PlayerKey = server.CreateAccount(credentials: Credentials("Ann", "secret")).PlayerKey;
        var stranger = server.Connect();

        Assert.Equal(reason, stranger.Refusal(new LogInRequest(claim)));
        Assert.Equal(GameOPResultCode.NotLogInError, stranger.Refusal(new GetAllPlayerDataRequest(claim)));
        // Only ann's account exists, so no refused login has created one, not even for the unused
        // name Ben.
        Assert.Equal(1, server.Run(() => server.Server.Accounts.Count($"")));
    }

    [Theory]
    [InlineData(-100, GameOPResultCode.InvalidRegionError)]
    [InlineData(+100, GameOPResultCode.InvalidRegionError)]
    [InlineData(+1, GameOPResultCode.SuccessLoginWithNewAccount)]
    public void AClientWithOtherRulesIsSentBackToItsStart(int difference, GameOPResultCode result)
    {
        var client = server.Connect();
        // A version 100 away in either direction is refused, while one that is 1 higher still gets
        // in.
        client.Credentials.lastGameVersion = $"{GameContent.Version.fullIntVersion + difference}";
        Assert.Equal(result, client.LogIn().Result);
    }

    [Fact]
    public void GuessesOverNewConnectionsCloseTheNameButNotForItsOwnDevice()
    {
        var owner = Credentials("Ann", "secret");
        // The machine code of a successful login is what later tells the owner's device from
        // others.
        owner.lastMachineCode = "Ann's computer";
        server.Connect(owner).LogIn().Require();
        var elsewhere = Credentials("ann", "secret");
        // Each guess comes over a new connection, so the count has to belong to the name and not
        // to the link.
        for (var attempt = 0; attempt < 5; attempt++)
            Assert.Equal(GameOPResultCode.NoAccountOrPasswordError, server.Connect(Credentials("Ann", $"guess {attempt}")).LogIn().Result);

        // Even the right password is refused now from another device, while the owner's own device
        // still gets in.
        Assert.Equal(GameOPResultCode.NoAccountOrPasswordError, server.Connect(elsewhere).LogIn().Result);
        Assert.Equal(GameOPResultCode.Success, server.Connect(owner).LogIn().Result);
        // A further guess after 31 seconds extends the block. After 62 seconds the right password
        // still fails, as only 31 have passed since that guess. After 93 seconds it succeeds, 62
        // after the guess, so the refused try with the right password hasn't extended the block.
        server.Step(TimeSpan.FromSeconds(31));
        Assert.Equal(GameOPResultCode.NoAccountOrPasswordError, server.Connect(Credentials("Ann", "guess")).LogIn().Result);
        server.Step(TimeSpan.FromSeconds(31));
        Assert.Equal(GameOPResultCode.NoAccountOrPasswordError, server.Connect(elsewhere).LogIn().Result);
        server.Step(TimeSpan.FromSeconds(31));
        Assert.Equal(GameOPResultCode.Success, server.Connect(elsewhere).LogIn().Result);
    }

    [Fact]
    public void AFrozenAccountIsLoggedOutAndCantLogInUntilItIsFree()
    {
        var ann = server.LogIn();
        ann.Do(new ChangePlayerNameRequest("Ann"));
        // A list of its own on the server's data folder. The server isn't told of the change and
        // has to find it there.
        var list = new FrozenList(server.DataFolder);
        list.Freeze(Assert.Single(list.Find("ann")).Key, "Ann");

        Assert.Equal(GameOPResultCode.AccountFrozenError, ann.WaitFor<ForceLogOutEvent>().Result);
        // The freeze must also hold for a server that has just started.
        server.Restart();
        Assert.Equal(GameOPResultCode.AccountFrozenError, server.Connect(ann.Credentials).LogIn().Result);

        list.Free(ann.Key);
        // Gives the running server time to notice that the list has changed.
        server.Wait(6);
        server.Connect(ann.Credentials).LogIn().Require();
        Assert.Empty(list.Lines);
    }

    [Fact]
    public void NoCredentialIsStoredOrSentBack()
    {
        var claim = Credentials("device-4711", "hashed-secret", LoginType.Quick);
        // The device's name is sent in two fields, and neither may leave a trace.
        claim.lastMachineCode = claim.LoginToken;
        var client = server.Connect(claim);
        byte[] answers = [.. Bytes(client.LogIn().Require()), .. Bytes(client.Ask<ResponseBase>(new GetAllPlayerDataRequest(claim)).Require())];
        // Stopped first, so that the files read below hold what the server has written.
        server.Stop();

        // Latin1 turns each byte into one character, so plain text can be found even in the midst
        // of binary data.
        var seen = Encoding.Latin1.GetString([.. answers, .. Directory.GetFiles(server.DataFolder).SelectMany(File.ReadAllBytes)]);
        // Shows that the search works at all. If nothing had been read, the two checks below would
        // pass without meaning.
        Assert.Contains(client.Key, seen);
        Assert.DoesNotContain("device-4711", seen);
        Assert.DoesNotContain("hashed-secret", seen);

        static byte[] Bytes(ResponseBase answer) => Convert.FromBase64String(OperationBase.Serialize(answer));
    }

    [Fact]
    public void ASecondLoginEndsTheFirstWhoseLinkThenDoesntMatter()
    {
        var older = server.LogIn();
        var newer = server.Connect(older.Credentials);
        newer.LogIn().Require();

        Assert.Equal(GameOPResultCode.Disconnect_DupicateLogin, older.WaitFor<ForceLogOutEvent>().Result);
        Assert.Equal(GameOPResultCode.NotLogInError, older.Refusal(new SetPlayerFlagRequest("Seen", "1")));
        // The old link ends after the new login, and must not take the player offline.
        older.Links.Cut();
        newer.Do(new SetPlayerFlagRequest("Seen", "1"));
        Assert.True(server.Server.Presence.IsOnline(newer.Key));
    }

    [Fact]
    public void ALoginThatItsPlayerHasGivenUpDoesntEndTheNextOne()
    {
        var next = server.Connect(server.CreateAccount());
        var givenUp = server.Connect(next.Credentials);
        // Its login is overtaken because of the request before, and checked while the one behind still waits.
        givenUp.Send(new GetAllPlayerDataRequest());
        givenUp.Send(new LogInRequest(givenUp.Credentials));
        givenUp.Send(new LogOutRequest());
        // The link goes while the three requests are still queued, and only then does the next
        // login come.
        givenUp.Link.Dispose();
        next.LogIn().Require();
        server.Step();

        // The login that was given up must neither push out the later one nor leave the player
        // offline.
        Assert.Empty(next.TakeEvents<ForceLogOutEvent>());
        Assert.True(server.Server.Presence.IsOnline(next.Key));
    }

    [Fact]
    public void OfTwoWhoRegisterOneNameAtOnceOnlyTheFirstGetsIt()
    {
        // Both requests are sent before the server takes a step, so the name is still free when
        // each arrives.
        var (first, second) = (server.Connect(), server.Connect());
        var firstId = first.Send(new RegisterRequest(Credentials("Ann", "one")));
        var secondId = second.Send(new RegisterRequest(Credentials("Ann", "two")));
        // Follows on the link whose registration is still pending, and is refused because that one
        // succeeds first.
        var repeatedId = first.Send(new LogInRequest(Credentials("Ben", "three")));
        server.Step();

        Assert.Equal(GameOPResultCode.SuccessLoginWithNewAccount, first.AnswerTo(firstId)!.ResultCode);
        Assert.Equal(GameOPResultCode.NoAccountOrPasswordError, second.AnswerTo(secondId)!.ResultCode);
        Assert.Equal(GameOPResultCode.AlreadyLoginError, first.AnswerTo(repeatedId)!.ResultCode);
    }

    [Fact]
    public void LoggingOutOrLosingTheLinkEndsTheLogin()
    {
        var (ann, ben, carl) = (server.LogIn(), server.LogIn(), server.Connect());
        ann.Do(new LogOutRequest());
        ben.Links.Cut();
        // The link ends while the password is being checked.
        carl.Send(new LogInRequest(carl.Credentials));
        carl.Links.Cut();
        server.Step();

        // Covers three ways to end: a logout, a cut link, and a link cut during the password
        // check, which must not leave a login behind without a link.
        Assert.Empty(server.Server.Presence.OnlineKeys);
        Assert.Equal(GameOPResultCode.NotLogInError, ann.Refusal(new GetAllPlayerDataRequest()));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ADayCountsOnceHoweverOftenThePlayerLogsInAndAlsoIfTheyStayOnline(bool staysOnline)
    {
        var ann = server.LogIn();
        Return();
        // Goes to one minute past midnight three days on. The skipped days don't count, so the
        // total is 2: the first day and this one.
        server.MoveDate(server.Now.Date.AddDays(3).AddMinutes(1) - server.Now);
        Return();
        Assert.Equal(2, ann.Player.loginDaysCount);
        // Six hours later it is 06:01 on the same day, so neither the request for missions nor
        // another return may raise the count.
        server.MoveDate(TimeSpan.FromHours(6));
        ann.Do(new CheckAndGetNewDailyMissionRequest());
        Return();
        Assert.Equal(2, ann.Player.loginDaysCount);

        void Return()
        {
            // A player who stays online only asks for the data again, so the new day has to be
            // noticed without a login.
            if (!staysOnline) ann.Reconnect();
            ann.Do(new GetAllPlayerDataRequest());
        }
    }

    /// <summary>
    /// The account's name travels as the login token. The player key stays unset unless a test
    /// fills it in.
    /// </summary>
    private static LoginData Credentials(string name, string password, LoginType method = LoginType.Normal) =>
        new() { LoginMethod = method, LoginToken = name, Pwd = password, loginLanguage = "zh" };
}
