namespace ZarnGame.Server;

/// <summary>Checks credentials, creates the account on a first login, and binds it to the connection.</summary>
internal sealed class Logins : ServerService
{
    private const int MaxCredentialLength = 200;
    private const int MaxDetailLength = 30;
    private const int MaxPushTokenLength = 500;

    private Allowances? newAccounts;

    /// <summary>Serves a login request. <paramref name="answer"/> fills in the response; it is called again when the login has succeeded.</summary>
    public GameOPResultCode? LogIn(LoginData? claim, Reply reply, Action<LoginData> answer)
    {
        var connection = reply.Connection;
        claim ??= new LoginData();
        answer(new LoginData { LoginMethod = claim.LoginMethod });
        if (connection.PlayerKey != null || connection.PendingLogin is { IsSent: false }) return GameOPResultCode.AlreadyLoginError;
        // A client finds out at its start, but it may have been running since before the server's update. Tools name no version.
        // Of all refusals, this is the one after which every client starts again, and then says who has to update.
        if (new APKVersion(claim.lastGameVersion) is { fullIntVersion: > 0 } version && !version.isEqualTo(GameContent.Version))
            return GameOPResultCode.InvalidRegionError;
        // No platform vouches for the other methods' tokens.
        if (claim.LoginMethod is not (LoginType.Normal or LoginType.Quick)) return Fail(connection, GameOPResultCode.LoginValidateError);
        if (claim.LoginToken.Length is 0 or > MaxCredentialLength || claim.Pwd.Length is 0 or > MaxCredentialLength)
            return Fail(connection, GameOPResultCode.NoAccountOrPasswordError);
        connection.PendingLogin = reply;
        return Authenticate(claim, reply, answer);
    }

    /// <summary>Lets <paramref name="claim"/> log in to an existing account. It hashes on the loop, so it is meant for prepared accounts only.</summary>
    public void Attach(Account account, LoginData claim) => Attach(account, claim, PasswordHash.Create(claim.Pwd, Server.Options.PasswordIterations));

    private GameOPResultCode? Authenticate(LoginData claim, Reply reply, Action<LoginData> answer)
    {
        var logins = Get<LoginTable>();
        var loginKey = LoginTable.KeyOf(claim);
        var known = logins.Peek(loginKey);
        // A guesser doesn't know the owner's device, and so can't lock them out.
        var guessed = known != null && IsLastDevice(known.PlayerKey, claim) ? loginKey + " on the last device" : loginKey;
        if (!Get<PasswordGuesses>().TryBegin(guessed)) return Fail(reply.Connection, GameOPResultCode.NoAccountOrPasswordError);
        if (known != null)
        {
            return Get<PasswordHashing>().SendAfter(reply, () => known.Password.Matches(claim.Pwd), matches =>
            {
                if (!matches) return Fail(reply.Connection, GameOPResultCode.NoAccountOrPasswordError);
                Get<PasswordGuesses>().Forget(guessed);
                return AdmitInTurn(known.PlayerKey, claim, reply, answer);
            });
        }
        // A quick login's password is derived from its token, a random device id: there is nothing to guess, and every start waits for this hash.
        var iterations = claim.LoginMethod == LoginType.Quick ? 1 : Server.Options.PasswordIterations;
        return Get<PasswordHashing>().SendAfter(reply, () => PasswordHash.Create(claim.Pwd, iterations), password =>
        {
            // Another connection may have taken the name while the hash was computed.
            if (logins.Peek(loginKey) != null) return Authenticate(claim, reply, answer);
            // Nobody learns which names are taken: the answer is that for a wrong password. A quick login has no name.
            if (!MayOpenAccount(reply.Connection))
                return Fail(reply.Connection, claim.LoginMethod == LoginType.Quick ? GameOPResultCode.RegisterFail : GameOPResultCode.NoAccountOrPasswordError);
            Get<PasswordGuesses>().Forget(guessed);
            var account = Accounts.Create();
            account.Player.startGameVersion = Cut(claim.lastGameVersion, MaxDetailLength);
            if (Server.Options.GuidesNewPlayers) account.Player.tutorialType = GameDefinitions.NewestTutorial;
            Attach(account, claim, password);
            return Admit(account, claim, reply.Connection, answer, GameOPResultCode.SuccessLoginWithNewAccount);
        });
    }

    private void Attach(Account account, LoginData claim, PasswordHash password)
    {
        account.Player.LoginMethod = account.Data.loginData!.LoginMethod = claim.LoginMethod;
        Get<LoginTable>().Put(LoginTable.KeyOf(claim), new LoginRecord { PlayerKey = account.Key, Password = password });
    }

    /// <summary>Others learn of each login, so an account that has used up its share waits here, too.</summary>
    private GameOPResultCode? AdmitInTurn(string playerKey, LoginData claim, Reply reply, Action<LoginData> answer)
    {
        if (Get<RequestTurns>().DebtOf(playerKey) is var debt && debt <= TimeSpan.Zero)
            return Admit(Accounts[playerKey], claim, reply.Connection, answer, GameOPResultCode.Success);
        Server.After(debt, () => Server.Enqueue(() => reply.Transact(() => AdmitInTurn(playerKey, claim, reply, answer))));
        return null;
    }

    private GameOPResultCode Admit(Account account, LoginData claim, ClientConnection connection, Action<LoginData> answer, GameOPResultCode success)
    {
        var player = account.Player;
        // A login that the client has given up must not end its next one.
        if (!connection.IsOpen || connection.AfterLastRequest != null) return GameOPResultCode.LoginError;
        if (player.isFrozen) return GameOPResultCode.AccountFrozenError;
        player.lastIP = connection.RemoteAddress;
        // Replays and matches go by what is stored here, so it isn't the client's claim.
        player.lastGameVersion = GameContent.Version.fullStrVersion;
        player.beaconToken = Cut(claim.beaconToken, MaxPushTokenLength);
        player.lastMachineCode = HashOfDevice(claim);
        player.IsMakerData = Server.Options.ForDevelopers;
        if (claim.loginLanguage.Length > 0) account.Data.playerSetting!.language = Cut(claim.loginLanguage, MaxDetailLength);
        Server.Presence.LogIn(connection, account);
        Get<RequestTurns>().OnLoggedIn(connection);
        Get<RequestSessions>().OnLoggedIn(connection);
        answer(account.Data.loginData!);
        return success;
    }

    private GameOPResultCode Fail(ClientConnection connection, GameOPResultCode reason)
    {
        if (++connection.FailedLogins >= Server.Options.Limits.FailedLogins)
            Server.OnRollback(() => Get<Connections>().Drop(connection, "too many failed logins"));
        return reason;
    }

    /// <summary>
    /// The device id is all that a quick login needs, so it is as secret as a password. The prefix keeps its hash from being one that logs in.
    /// </summary>
    private static string HashOfDevice(LoginData claim) => ConvertToHashedString.StringToSha256ToB64("device " + claim.lastMachineCode);

    private bool IsLastDevice(string playerKey, LoginData claim) =>
        claim.lastMachineCode.Length > 0 && Accounts.Peek(playerKey)?.Player.lastMachineCode == HashOfDevice(claim);

    private bool MayOpenAccount(ClientConnection connection)
    {
        var most = Server.Options.Limits.AccountsPerOrigin;
        newAccounts ??= new Allowances(most, perSecond: most / TimeSpan.FromDays(1).TotalSeconds);
        return connection.Origin is not { } origin || newAccounts.Of(origin, Server.Uptime).TryUse(1, Server.Uptime);
    }

    private static string Cut(string text, int length) => text.Length <= length ? text : text[..length];
}
