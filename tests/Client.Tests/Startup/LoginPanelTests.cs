/*
 * Drives a simulated player through the login screen of a test game and checks where each kind of
 * login ends. Most tests prepare stored login data, the connection or the published settings, then
 * launch and wait for a panel, so reaching that panel is often the whole check. Preparation comes
 * before Launch, because the login starts with it. The last test needs no launch: it builds player
 * data by hand and asks AfterLoginAction directly.
 */
namespace ZarnGame;

public sealed class LoginPanelTests : IDisposable
{
    private readonly TestGame game = new();
    private readonly TestPlayer ann;

    public LoginPanelTests() => ann = game.AddPlayer();

    /// <summary>
    /// Gives the player's live settings object, so Store changes the very data that the game reads.
    /// </summary>
    private ClientLocalData Settings => ann.Read(static () => ClientDataController.Instance.clientLocalData);

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData((LoginType)7, "", "")]
    [InlineData(LoginType.SocialNet, "token", "QuickLogin")]
    [InlineData(LoginType.AppleSignIn, "", "QuickLogin")]
    [InlineData(LoginType.AppleSignIn, "token", "btn")]
    public void AStoredLoginThatDoesNotWorkLeadsToAQuickLogin(LoginType type, string secret, string button)
    {
        Store(type, "somebody", secret);
        ann.Launch();

        // "btn" stands for the button of a message bar; another non-empty name is a button on the
        // login panel, which ClickWhenShown waits for.
        if (button == "btn") ann.Host.Click(ann.WaitFor<OneButtonBar>().btn.Object);
        else if (button != "") ClickWhenShown(button);

        ann.WaitFor<NewPlayerEnterNameV2Panel>();
        // The stored login that failed has been replaced by a quick login under the device's own
        // id.
        Assert.Equal((LoginType.Quick, ann.Device.Id), (Settings.storeLoginType, Settings.storePlayerID));
    }

    [Fact]
    public void ASocialTokenThatTheServerRefusesIsRenewedOnlyOnce()
    {
        Store(LoginType.SocialNet, "long-token", "");
        ann.Do(static () => PlatformKits.Current.SocialNet = new SimulatedPlatform());
        ann.Launch();

        // That this button appears at all shows that renewing the refused token came to an end.
        ClickWhenShown("QuickLogin");

        ann.WaitFor<NewPlayerEnterNameV2Panel>();
    }

    [Fact]
    public void WhileTheServerIsAwayAButtonStartsAgain()
    {
        ann.Links.IsOffline = true;
        ann.Launch();
        ann.WaitFor(() => ann.Host.IsShown("BackToLogin"), "the way out is offered");

        // The connection has to be back before the click, since the click starts the login again.
        ann.Links.IsOffline = false;
        ann.Host.Click("BackToLogin");

        ann.WaitFor<NewPlayerEnterNameV2Panel>();
    }

    [Fact]
    public void ASecondLoginEndsTheFirstWhichCanTakeTheAccountBack()
    {
        var first = game.Launch(AccountStage.Veteran);
        // Both players now log in to one account, which makes the server end the first session.
        ann.DeveloperLogin = first.DeveloperLogin;
        ann.Launch();
        ann.WaitFor<MainPanel>();

        first.Host.Click(first.WaitFor<OneButtonBar>().btn.Object);
        // Waiting for the loading panel first keeps a main panel left from the earlier login from
        // passing for the new one.
        first.WaitFor<LoadingPanel>();
        first.WaitFor<MainPanel>();

        ann.WaitFor<OneButtonBar>();
        Assert.True(first.IsOnline);
    }

    [Fact]
    public void EscapeInTheFrameInWhichTheMessageOfASecondLoginClosesStillLeadsToTheLogin()
    {
        var first = game.Launch(AccountStage.Veteran);
        first.Do(static () => OverlapUIManager.Instance.ShowPanel<ArenaInfoPanel>());
        first.WaitFor<ArenaInfoPanel>();
        // Logs in over a bare connection with a copy of the first player's login data, so no
        // second client is needed.
        game.Server.Connect(first.Read(static () => ConnectionController.Instance.storeLoginData!.Clone())).LogIn().Require();
        var message = first.WaitFor<OneButtonBar>();
        // Delegates run from left to right, so the escape handler acts first and the message's own
        // action follows within the same click.
        message.ButtonDel = OverlapUIManager.Instance.OnPress_SmartphonePrev + message.ButtonDel;

        first.Host.Click(message.btn.Object);
        first.WaitFor<LoginNewVWendlePanel>();

        // The pattern matches only a main panel that is loaded and shown; one that is absent or
        // hidden passes.
        Assert.False(first.Read(static () => MainPanel.Loaded is { IsShow: true }));
    }

    [Fact]
    public void PublishedTermsMustBeAcceptedOnce()
    {
        var storage = new WatchedStorage(game);
        storage.PublishSettings(("URL_TERMS_OF_SERVICE", "https://example.org/terms"));
        ann.Launch(storage);
        ann.WaitFor<LoginNewVWendlePanel>();
        ann.Host.Click("termsConfirmButton");
        // Gives a login that started wrongly the time to show itself before the check.
        ann.Host.Wait(1);
        Assert.False(ann.Read(static () => ConnectionController.Instance.isLogin));

        ann.Host.Click("acceptToggle");
        ann.Host.Click("termsConfirmButton");
        ann.WaitFor<NewPlayerEnterNameV2Panel>();

        // After the restart nothing is clicked, so the name panel can only come up if the
        // acceptance was kept.
        ann.Restart();
        ann.Launch(storage);
        ann.WaitFor<NewPlayerEnterNameV2Panel>();
    }

    [Theory]
    [InlineData(0, 0, "", null, nameof(AfterLoginAction.LoadChangeNameAction))]
    [InlineData(5, 0, "Has_Change_Name", null, nameof(AfterLoginAction.LoadMainPanelAction))]
    [InlineData(6, 0, "Skip_Battle_Tutorial", true, nameof(AfterLoginAction.LoadChangeNameAction))]
    [InlineData(6, 0, "Has_Change_Name", null, nameof(AfterLoginAction.LoadFirstFightingAction))]
    [InlineData(6, 0, "Has_Change_Name", false, nameof(AfterLoginAction.LoadMainPanelAction))]
    [InlineData(6, 0, "Has_Change_Name Skip_Battle_Tutorial", null, nameof(AfterLoginAction.LoadMainPanelAction))]
    [InlineData(6, 9, "Has_Change_Name", false, nameof(AfterLoginAction.LoadFirstFightingAction))]
    [InlineData(6, 9, "Has_Change_Name", true, nameof(AfterLoginAction.LoadMainPanelAction))]
    public void WhatFollowsALoginDependsOnTheTutorial(int type, int line, string flags, bool? wonFirstBattle, string action)
    {
        var player = new PlayerData { playerDBEntity = new() { tutorialType = type, tutorialFightLine = line, startGameVersion = "1000000" } };
        foreach (var flag in flags.Split(' ')) player.SetFlag(flag, "true");
        // Null leaves the campaign without an entry for the first battle, which is a different
        // case from a battle that was lost.
        if (wonFirstBattle is { } won) player.campaignDBEntity![GameDefinitions.Instance.Get_FIRST_CAMPAIGN_BATTLE_ID(player)] = new() { isSuccess = won };
        ClientDataController.Instance.fromServerData.playerData = player;

        var chosen = AfterLoginAction.GetAfterLoginAction(ConnectionController.Instance, out bool showLoadingPanel);

        // The loading panel is expected for every action but the first fight.
        Assert.Equal((action, action != nameof(AfterLoginAction.LoadFirstFightingAction)), (chosen.Method.Name, showLoadingPanel));
    }

    /// <summary>
    /// Also writes the settings to the player's preferences, so it has to run before Launch.
    /// </summary>
    private void Store(LoginType type, string id, string password) => ann.Do(() =>
    {
        Settings.storeLoginType = type;
        Settings.storePlayerID = id;
        Settings.storePlayerPassword = password;
        Settings.SetToPlayerPref();
    });

    /// <summary>
    /// The panel can be up before its button is, hence the two waits.
    /// </summary>
    private void ClickWhenShown(string button)
    {
        ann.WaitFor<LoginNewVWendlePanel>();
        ann.Host.WaitUntil(() => ann.Host.IsShown(button), $"{button} is offered");
        ann.Host.Click(button);
    }
}
