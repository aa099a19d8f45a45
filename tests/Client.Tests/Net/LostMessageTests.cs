/*
 * Tests what remains of a request when the link breaks just before the server executes it or while
 * its answer is on the way. Most tests install a CutWhen predicate that inspects passing messages
 * and returns true to break the link there, then let the client reconnect and check the server's
 * stored data, the client's data or the answers received. A predicate must stop returning true
 * once its message is lost, or the repeat would be lost as well. The remaining tests cut the link
 * directly, restart client or server, or let the server refuse a change.
 */
using Relay;

namespace ZarnGame;

/// <summary>The link breaks at a certain message: before the server has executed a request, or when its answer is on the way.</summary>
public sealed class LostMessageTests : IDisposable
{
    /// <summary>
    /// xUnit creates a new instance of the class for each test case, so no case sees the accounts
    /// or queue of another. The option applies to the whole class, but only the tests that call
    /// AddPlayer start as a new player; the others log in at a given account stage.
    /// </summary>
    private readonly TestGame game = new(configure: static options => options with { GuidesNewPlayers = true });

    /// <summary>Requests that lists, lessons and invitations wait for.</summary>
    private static readonly Dictionary<RelayOperationCode, Action<Action<ResponseBase>>> Askers = new()
    {
        [RelayOperationCode.TriggerShopSlotDiscountOperation] = static answered =>
            new TriggerShopSlotDiscountRequestAndResponseHandler("ForLuxuryPackage", answered).Send(),
        [RelayOperationCode.GetListReplayOperation] = static answered =>
            new GetListReplayRequestAndResponseHandler(new() { replayType = EReplayListType.Top, arenaLv = 3, limit = 1 }, answered).Send(),
        [RelayOperationCode.GetServerRecommendFriendData] = static answered => new GetServerRecommendFriendDataRequestAndResponseHandler(answered).Send(),
        [RelayOperationCode.JoinUnionOperation] = static answered =>
            new JoinUnionRequestAndResponseHandler(1, "", isInvited: true, inviterKey: "1", answered).Send(),
    };

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(PartKind.Request)]
    [InlineData(PartKind.Response)]
    public void ANewPlayerReachesTheFirstChestThoughTheLinkBreaksAtEachKindOfRequest(PartKind lost)
    {
        var ann = game.AddPlayer();
        HashSet<int> cut = [];
        // HashSet.Add returns true only for a code it doesn't hold yet, so the link breaks at the
        // first message of each operation code and the repeat passes. The kind is tested first;
        // otherwise requests would fill the set and no response would be cut.
        ann.Links.CutWhen = (kind, part) => kind == lost && cut.Add(part.Code);
        ann.Launch();
        ChooseName(ann);
        var pupil = new Pupil(ann);
        pupil.FollowUntil(() => pupil.Leaf == "FirstChest");
        // The last cut may have come just before the lesson's end, so the stored data is read only
        // after the client is back.
        ann.WaitUntilOnline();

        var stored = ann.Stored;
        // These two checks prove that the cuts really hit the name change and a lesson; without
        // them the test could pass with nothing lost.
        Assert.Contains((int)RelayOperationCode.ChangePlayerNameOperation, cut);
        Assert.Contains((int)RelayOperationCode.TutorialCheatOperation, cut);
        // Single fails on a second chest, and the exact sums below fail if a repeated request has
        // paid out twice.
        Assert.Equal(("Newton", "first"), (stored.playerDBEntity!.AccountName, stored.playerChest!.Values.Single().ChestTypeID));
        Assert.Equal((200, 30), (stored.playerDBEntity.AccountMoney, stored.playerDBEntity.AccountDiamond));
    }

    [Theory]
    [InlineData(RelayOperationCode.ChangePlayerNameOperation, PartKind.Response)]
    [InlineData(RelayOperationCode.StartMatchmakingOperation, PartKind.Request)]
    [InlineData(RelayOperationCode.StartMatchmakingOperation, PartKind.Response)]
    public void WhoeverClosesTheGameBehindTheNameScreenPlaysOnUnderThatName(RelayOperationCode code, PartKind lost)
    {
        var ann = game.AddPlayer();
        ann.Launch();
        ann.WaitFor<NewPlayerEnterNameV2Panel>();
        var isCut = false;
        // The assignment is the last operand, so it runs only when all conditions hold, and its
        // value true breaks the link. From then on !isCut is false and each later message passes.
        ann.Links.CutWhen = (kind, part) => !isCut && kind == lost && part.Code == (int)code && (isCut = true);
        ChooseName(ann);
        ann.WaitFor(() => isCut, $"{code} is lost");
        // The game closes as soon as the message is lost, before a reconnect can repeat it. What
        // the next launch shows must therefore come from what was stored or is asked again.
        ann.Restart();
        ann.Launch();

        ann.WaitFor(() => ann.IsOnline && ann.Read(static () => ClientBattleControllerBase.Instance is not null), "the first battle begins");
        Assert.Equal("Newton", ann.Data.playerDBEntity!.AccountName);
    }

    [Fact]
    public void TheFirstBattleBeginsUnderTheChosenNameThoughTheServerEndedWhileThePlayerWasQueued()
    {
        var ann = game.AddPlayer();
        ann.Launch();
        ann.WaitFor<NewPlayerEnterNameV2Panel>();
        var isQueued = false;
        ann.Links.CutWhen = (kind, part) =>
        {
            // Here the predicate only watches: it returns false, so nothing is cut. With |= a
            // later message of another kind can't reset the flag.
            isQueued |= kind == PartKind.Response && part.Code == (int)RelayOperationCode.StartMatchmakingOperation;
            return false;
        };
        var names = ChooseName(ann);
        // The answer has passed the link when isQueued turns true, but the client may still have
        // to handle it, hence the second condition.
        ann.WaitFor(() => isQueued && !ann.IsWaitingForAnswers, "the player is queued");
        ann.Do(names.inputField.Focus);
        // Once the name is confirmed, typing must no longer change the field, even with the focus
        // set on it again.
        ann.Host.Type("Too late");
        Assert.Equal("Newton", names.inputField.Value);
        game.RestartServer();

        ann.WaitFor(() => ann.Read(static () => ClientBattleControllerBase.Instance is not null), "the first battle begins");
    }

    [Theory]
    [InlineData(PartKind.Request)]
    [InlineData(PartKind.Response)]
    public void WhoeverWaitsForAnAnswerGetsItOnce(PartKind lost)
    {
        var ann = game.LogIn(AccountStage.WeekOld);
        foreach (var (code, ask) in Askers)
        {
            List<GameOPResultCode> answers = [];
            // Declared inside the loop, so each request has its own flag and loses one message,
            // though all share one player and one session.
            var isCut = false;
            ann.Links.CutWhen = (kind, part) => !isCut && kind == lost && part.Code == (int)code && (isCut = true);
            ann.Do(() => ask(answer => answers.Add(answer.ResultCode)));
            ann.WaitUntilOnline();

            Assert.True(isCut, $"{code} wasn't sent");
            // The pattern matches a list of exactly one element that isn't Disconnect_Disconnect.
            // No answer, two answers or a mere report of the lost link all fail.
            Assert.True(answers is [not GameOPResultCode.Disconnect_Disconnect], $"{code} got {string.Join(", ", answers)}");
        }
    }

    [Fact]
    public void ASearchThatThePlayerHasEndedDuringAReconnectIsNotSent()
    {
        var ann = game.LogIn(AccountStage.Veteran);
        ann.CutLink();
        // Both calls run in one go while the link is down, so the search has ended before the
        // waiting request could leave.
        ann.Do(() =>
        {
            new StartMatchmakingRequestAndResponseHandler(ann.Data.playerDeck!.Keys.Min(), EGameMode.PvP).Send();
            MatchSearch.End();
        });
        ann.WaitUntilOnline();

        Assert.False(game.Server.Get<MatchQueue>().Contains(ann.Key));
    }

    [Fact]
    public void WhoeverLosesTheirSearchToALostLinkIsToldSo()
    {
        var ann = game.LogIn(AccountStage.Veteran);
        ann.Do(() => new StartMatchmakingRequestAndResponseHandler(ann.Data.playerDeck!.Keys.Min(), EGameMode.PvP).Send());
        // The cut must come after the server has queued the player; earlier, the request would
        // merely wait and be sent after the reconnect.
        ann.WaitFor(() => game.Server.Get<MatchQueue>().Contains(ann.Key), "the search runs");
        ann.CutLink();
        ann.WaitUntilOnline();
        var message = ann.Read(static () => Localizer.GetLocalization("UIMatchMaking", "SearchEnded"));
        ann.WaitFor(() => ann.Host.World.FindComponent<LifeTimeMessagePanel>() is { IsShow: true } note && note.messageText.Content == message, "the message");
    }

    [Fact]
    public void ASwitchIsKeptThoughTheGameIsClosedAtOnceAndSoIsSilenceChosenBeforeTheLogin()
    {
        var ann = game.LogIn(AccountStage.WeekOld);
        ann.Read(static () => OverlapUIManager.Instance.PopupDirectly<OptionsPanel>())!.OnClick_Voice(false);
        // Nothing is awaited between the click and the restart, so the switch must already be
        // stored when the handler returns.
        ann.Restart();
        Assert.False(ann.Read(static () => ClientDataController.Instance.clientLocalData.voice_on));

        // The sound is switched after the return to the login and before the next one, so the
        // login must take over this choice and not overwrite it with the account's stored setting.
        ann.Do(static () =>
        {
            ConnectionController.Instance.BackToLogin();
            ClientDataController.Instance.clientLocalData.SwitchSoundAtLogin();
        });
        ann.LogIn();
        Assert.Equal((false, false), (ann.Stored.playerSetting!.music, ann.Read(static () => ClientDataController.Instance.clientLocalData.soundFx_on)));
    }

    [Fact]
    public void ARefusedFlagIsUndone()
    {
        var ann = game.LogIn();
        var tooLong = new string('x', 500);
        ann.Do(() => new SetPlayerFlagRequestAndResponseHandler(tooLong, "1").Send());

        Assert.False(ann.Data.HasFlag(tooLong));
    }

    /// <summary>
    /// Clicks the field first, because typed text goes to whatever has the focus. Returns the entry
    /// so that a caller can go on examining it after the confirmation.
    /// </summary>
    private static NameEntry ChooseName(TestPlayer player)
    {
        var names = player.WaitFor<NewPlayerEnterNameV2Panel>().NamePanel;
        player.Host.Click(names.inputField.Object);
        player.Host.Type("Newton");
        player.Host.Click(names.confirmBtn.Object);
        return names;
    }
}
