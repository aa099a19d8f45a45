/*
 * Checks the client's dealings with the kits of its platform: analytics, recording, reminders,
 * permissions, the expansion file and account binding. A test puts a NotingKits or
 * SimulatedPlatform into PlatformKits, drives the client through TestGame and then reads what the
 * kit was told or what the client shows. Kits the start depends on have to be in place before
 * Launch. Disposing the game after each test also compares the client's data with the server's.
 */
using Morvia.Game.EntityData;
using Morvia.Game.Utilities;

namespace ZarnGame;

public sealed class PlatformKitTests : IDisposable
{
    private readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheKitsHearOfAFirstLoginButOfNoSecretAndCannotDisturbIt(bool fail)
    {
        var (ann, kits) = (game.AddPlayer(), new NotingKits { Fails = fail });
        kits.Install(ann);
        ann.Do(static () => BeaconManager.Instance.recordAll = true);
        ann.Launch();
        // A failing kit throws in Play before it keeps EndVideo, so there is no video to end, and
        // the client has to reach the name panel without it.
        if (!fail)
        {
            ann.WaitFor<VideoBackgroundPopup>();
            ann.Do(kits.EndVideo!);
        }
        ann.Host.Click(ann.WaitFor<NewPlayerEnterNameV2Panel>().NamePanel.confirmBtn.Object);
        ann.WaitFor<MainPanel>();

        // The link is handed over during the push kit's initialization. A failing kit throws
        // before that, which leaves the text empty.
        Assert.Equal(
            (fail ? "" : "https://example.org/from-a-message", EDeepLinkType.None),
            ann.Read(static () => (OskraDeeplinks.Instance.deepLinkStr, OskraDeeplinks.Instance.deepLinkType)));
        // The list is the same in both cases, because a failing kit notes a call before it throws.
        // The filter leaves out the other calls, which are checked one by one below.
        Assert.Equal(
            [$"customer {ann.Key}", "ev_complete_registration Quick", "ev_login", "ev_select_not_skip_tuto"],
            kits.Calls.Where(static call => call.StartsWith("ev_", StringComparison.Ordinal) || call.StartsWith("customer", StringComparison.Ordinal)));
        Assert.Contains($"GetAll {ann.Key}", kits.Calls);
        Assert.Contains("Request ChangePlayerNameRequest", kits.Calls);
        Assert.Contains(kits.Calls, call => call.Contains($"\"playerName\":\"{ann.Data.playerDBEntity!.AccountName}\""));
        Assert.DoesNotContain(kits.Calls, call => call.Contains(ann.Device.Id));
    }

    [Fact]
    public void RecordingStaysOffOnADeviceOnceItWasSwitchedOff()
    {
        var (ann, kits) = (game.AddPlayer(), new NotingKits());
        kits.Install(ann);
        ann.Do(static () => PlayRecorderManager.Instance.Init());
        Assert.True(kits.IsRecording);

        // The same kits object is installed again after the restart. IsRecording would still be
        // true from the first part if disabling did not also stop the running recording.
        ann.Do(static () => PlayRecorderManager.Instance.DisablePlayRecorderForever());
        ann.Restart();
        kits.Install(ann);
        ann.Do(static () => PlayRecorderManager.Instance.Init());

        Assert.False(kits.IsRecording);
    }

    [Fact]
    public void LeavingSchedulesEveryPendingReminderWithItsRemainingTime()
    {
        var (ann, kits) = (game.LogIn(), new NotingKits());
        kits.Install(ann);
        ann.Do(static () =>
        {
            NotificationManager.Instance.AddNotification(0, TimeSpan.FromHours(8), chestId: 3);
            NotificationManager.Instance.AddNotification(2, TimeSpan.FromHours(1));
            NotificationManager.Instance.AddNotification(11, TimeSpan.FromHours(72));
            // Uses id 11 a second time, which replaces the 72 hours by 24.
            NotificationManager.Instance.AddNotification(11, TimeSpan.FromHours(24));
        });
        ann.Host.SetPause(true);
        ann.Host.SetPause(false);
        // Coming back clears what leaving has scheduled, so reminders are only with the kit while
        // the game is paused.
        Assert.Empty(kits.Scheduled);

        game.MoveDate(TimeSpan.FromHours(2));
        ann.Host.SetPause(true);
        // Two hours have passed: 8 - 2 leaves 6 for id 0, and 24 - 2 leaves 22 for id 11. The one
        // hour of id 2 is over, so it is not scheduled.
        Assert.Equal([(0, 6), (11, 22)], kits.Scheduled.Select(static entry => (entry.Key, (int)Math.Round(entry.Value.TotalHours))));

        ann.Host.SetPause(false);
        // An idle chest brings up reminder 1 on leaving, though nobody added it, while
        // unscheduling chest 3 removes id 0, which was added for that chest.
        ann.Change(static player => player.playerChest![1] = new() { Key = 1, ActiveStatus = EChestActiveStatus.Cycle_Idle });
        ann.Do(static () => NotificationManager.Instance.UnscheduleChestNotification(3));
        ann.Host.SetPause(true);
        Assert.Equal([1, 11], kits.Scheduled.Keys);

        ann.Host.SetPause(false);
        // The reminders are still pending here, but with notifications switched off none of them
        // reaches the kit.
        ann.Do(static () => ClientDataController.Instance.clientLocalData.notification_on = false);
        ann.Host.SetPause(true);
        Assert.Empty(kits.Scheduled);
    }

    [Fact]
    public void TheGameStartsOnlyWithItsPermissionsAndItsExpansionFile()
    {
        var (ann, platform) = (game.AddPlayer(), new SimulatedPlatform());
        PlatformKits.Current.Permissions = platform;
        PlatformKits.Current.Expansion = platform;
        ann.Launch();
        var first = ann.WaitFor<PermissionManager>();
        Assert.True(ann.Host.IsShown("displayText"));

        // Granting the permissions changes nothing on the screen by itself; the click on the bar
        // lets the start go on to the download, whose progress is then shown.
        platform.ArePermissionsGranted = true;
        ann.Host.Click(ann.WaitFor<OneButtonBar>().btn.Object);
        ann.Host.Wait(0.5);
        ann.Host.FindText("90 s left");
        ann.Host.FindText("25.0 %");
        // The test reports the end of the download itself, through the manager found before the
        // permissions were granted. Only then does the name panel appear.
        ann.Do(() => first.downloadComplete(""));

        ann.WaitFor<NewPlayerEnterNameV2Panel>();
    }

    [Fact]
    public void ABindingChangesTheStoredLoginOnlyIfTheServerAgrees()
    {
        var ann = game.Launch();
        ann.Do(static () => PlatformKits.Current.SocialNet = new SimulatedPlatform());
        var settings = ann.Read(static () => ClientDataController.Instance.clientLocalData);

        ann.Do(SocialNetBindingPanel.Begin);
        ann.WaitFor<SocialNetBindingPanel>();
        ann.Host.Click("Bind");
        // The real server refuses this binding, so the stored login type has to remain Quick.
        Assert.StartsWith("Your account couldn't be linked", ann.WaitFor<OneButtonPopUpPanel>().showText.Content);
        Assert.Equal(LoginType.Quick, settings.storeLoginType);

        // The success is made by hand. The server's account is changed first, so the response
        // carries what is stored there, and it goes straight to the handler without a request.
        game.Server.Change(ann.Key, static player =>
        {
            player.playerDBEntity!.LoginMethod = LoginType.SocialNet;
            player.playerDBEntity.LongToken = "long";
        });
        var bound = new BindingWithSocialNetResponse(GameOPResultCode.Success, ann.Stored.playerDBEntity);
        ann.Do(() => ((BaseResponseHandler)new BindingWithSocialNetRequestAndResponseHandler(new LoginData())).Handle(bound));
        // The long token ends up among the device's credentials, under the key of the stored
        // player id.
        Assert.Equal((LoginType.SocialNet, "long"), (settings.storeLoginType, ann.Device.Credentials.Get("mStorePlayerID")));
        ann.Quit();
    }
}
