/*
 * Tests friendly battles from the invitation through the waiting room and the battle to the room
 * or the lobby again, with clients that share one test server. xUnit builds a new instance for
 * every test, so the constructor gives each one a fresh game in which Ann and Ben are already
 * friends. The helpers build on one another: Invite sends Ann's request, Meet has Ben accept it,
 * Fight starts the battle from the room, and Concede ends it quickly. Hosts advance through Wait,
 * WaitFor and PlayUntil, so an assertion about a message or panel has to follow one of these.
 */
using Engine;
using Morvia.Game.Entity;
using Morvia.Game.EntityData;
using Relay;

namespace ZarnGame;

/// <summary>Two friends, each with a client of their own, fight each other.</summary>
public sealed class FriendlyBattleTests : IDisposable
{
    private readonly TestGame game = new();
    private readonly TestPlayer ann;
    private readonly TestPlayer ben;

    /// <summary>
    /// The friendship is stored before the lists are sent, as the lists are what tell the two
    /// clients of each other. Tests rely on this when they look a friend up directly, as in
    /// ben.Data.friendStatus![ann.Key].
    /// </summary>
    public FriendlyBattleTests()
    {
        ann = game.LogIn(AccountStage.WeekOld);
        ben = game.LogIn(AccountStage.WeekOld);
        game.Server.Run(() =>
        {
            game.Server.Get<Friendships>().Add(ann.Key, ben.Key);
            foreach (var player in (TestPlayer[])[ann, ben]) game.Server.Get<Friendships>().SendList(player.Key);
        });
        foreach (var player in (TestPlayer[])[ann, ben]) player.Do(static () => OverlapUIManager.Instance.ShowPanel<MainPanel>());
        ann.WaitFor<MainPanel>();
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void ABattleWithAFriendGoesBeforeTheStoryAndTheRoomEndsForBoth()
    {
        // A hundred wins and the removed tutorial record leave Ben with a story battle due. The
        // assertion after this confirms it; without that battle the test could not show that the
        // friendly one goes first.
        ben.Change(static data =>
        {
            data.playerDBEntity!.WinCount = 100;
            data.campaignDBEntity?.Remove(GameDefinitions.Instance.ARENA2_LADY_VOSTRA_TUTORIAL_BATTLE_ID);
        });
        Assert.True(ben.Read(() => ben.Data.TryGetMainStoryBattle(out _)));
        Meet();
        var (first, second) = Fight();
        // Equal room ids prove that the two play each other, and that Ben was not sent into his
        // story battle.
        Assert.Equal(first.Battle!.battleSetting.roomId, second.Battle!.battleSetting.roomId);

        // Ann gives up and goes to the lobby at once; Ben hears of it when he comes back to the waiting room.
        Concede(first);
        Fighter.PlayUntil(() => first.SeesResult && second.SeesResult, first, second);
        // The first back takes Ann from the result to the waiting room, the second from there to
        // the lobby. Ben is still at his result, so it is his own back that brings him to the
        // message and then the main panel.
        ann.Host.PressBack();
        ann.WaitFor<DoubleNewMatchMakingPanel>();
        ann.Host.PressBack();
        ann.WaitFor<MainPanel>();
        ben.Host.PressBack();
        ben.WaitFor<OneButtonPopUpPanel>();
        Assert.NotNull(ben.Host.FindText(ben.Read(static () => GameOPResultCode.WaitingRoomPeerLeaveRoom.getDisplayString())));
        Assert.IsType<MainPanel>(ben.Read(static () => OverlapUIManager.Instance.currentPanel));
    }

    /// <summary>
    /// The shop stands for any ordinary screen: invitation and message both show there at once.
    /// During a training battle the invitation still shows, while the message is held back until
    /// the battle is broken off.
    /// </summary>
    [Fact]
    public void InvitationsAreSeenOnAnyScreenAndMessagesWaitForTheEndOfABattle()
    {
        ben.Do(static () => OverlapUIManager.Instance.ShowPanel<ShopPanel>());
        ben.WaitFor<ShopPanel>();
        Invite();
        Write("Hello");
        Assert.True(ben.Host.IsShown("Accept"));
        Assert.NotNull(ben.Host.FindText("Hello"));
        // The invitation covers no coins: a click on them explains them.
        ben.Host.Click("cashObject");
        ben.WaitFor<DescriptionPopup>();
        ben.Host.PressBack();
        // Ann's back withdraws the invitation, so Ben's strip goes and he reads that the inviter
        // has cancelled.
        ann.Host.PressBack();
        ben.Host.Wait(0.5);
        Assert.False(ben.Host.IsShown("Accept"));
        Assert.NotNull(ben.Host.FindText(ben.Read(static () => GameOPResultCode.InviterCancel.getDisplayString())));

        Train();
        ann.Host.Wait(6);
        Invite();
        Write("Still there?");
        ben.Host.Wait(1);
        // The pair is compared as a whole: the invitation must be up (true) while the message bar
        // stays hidden (false).
        Assert.Equal((true, false), (ben.Host.IsShown("Accept"), ben.Host.IsShown("MessageBar/container")));
        ben.Host.Click("Decline");
        Expect(GameOPResultCode.InviteeReject, ann);
        ben.Do(static () => BattleBridgeController.Instance.BreakOff());
        ben.Host.Wait(1);
        Assert.NotNull(ben.Host.FindText("Still there?"));
    }

    [Fact]
    public void AnInvitationThatHasJustAppearedTakesNoClick()
    {
        Invite();
        // The strip comes back at once.
        ben.Read(static () => OverlapUIManager.Instance.HideBar<BattleInviteBar>());
        // One step brings the strip back but leaves it in its first moment, so the Decline that
        // follows must be ignored and Accept stay visible. Half a second later the same click
        // counts.
        ben.Host.Step();
        ben.Host.Click("Decline");
        ben.Host.Wait(0.5);
        Assert.True(ben.Host.IsShown("Accept"));
        ben.Host.Click("Decline");
        ben.Host.Wait(0.5);
        Assert.False(ben.Host.IsShown("Accept"));
    }

    [Fact]
    public void AnInvitationThatArrivesOnTheLoadingScreenWaitsForTheLobby()
    {
        var cleo = game.Launch(AccountStage.WeekOld);
        game.Server.Run(() => game.Server.Get<Friendships>().Add(ann.Key, cleo.Key));
        // Logging out is the way onto the loading screen here. Cleo comes back to the main panel
        // by herself afterwards, so the invitation has to arrive within this short stretch.
        cleo.Do(static () => ConnectionController.Instance.SendLogoutRequest(clearPlayerPrefLoginData: false, isForceReload: false));
        cleo.WaitFor<LoadingPanel>();
        // Sent directly, because Invite addresses Ben and waits for his answers.
        ann.Do(() => ConnectionController.Instance.SendFriendFightRequest(cleo.Key, fair: false));
        cleo.Host.Wait(0.2);
        Assert.IsType<LoadingPanel>(cleo.Read(static () => OverlapUIManager.Instance.currentPanel));
        // While the loading screen is up, the event is kept in storeFriendFightEvent and no strip
        // is drawn. It must survive until the lobby, where Accept becomes clickable.
        Assert.NotNull(cleo.Read(static () => ConnectionController.Instance.storeFriendFightEvent));
        Assert.False(cleo.Host.IsShown("Accept"));

        cleo.WaitFor<MainPanel>();
        cleo.Host.Click("Accept");
        cleo.WaitFor<DoubleNewMatchMakingPanel>();
    }

    /// <summary>
    /// Training leaves Ben in a local battle. Reaching the waiting room shows that accepting ended
    /// it, and the fight afterwards shows that nothing of it stands in the way of the next battle.
    /// </summary>
    [Fact]
    public void AnInvitationEndsTrainingWhenItIsAccepted()
    {
        Train();
        Meet();
        Fight();
    }

    /// <summary>
    /// False accepts while the replay is still running, true after its result popup has opened;
    /// both have to lead to the waiting room.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AnInvitationEndsAReplayWhenItIsAccepted(bool isAtResult)
    {
        ben.Do(static () => BattleBridgeController.Instance.StartReplay(SampleReplays.Source(seed: 1, players: 2)));
        var replay = ben.WaitFor<ReplayInputPanel>();
        ben.Host.Wait(1);
        if (isAtResult)
        {
            ben.Do(replay.OnClick_FinishReplay);
            ben.WaitFor<ReplayResultPopup>();
        }
        Invite();
        ben.Host.Click("Accept");
        ben.WaitFor<DoubleNewMatchMakingPanel>();
        ann.WaitFor<DoubleNewMatchMakingPanel>();
        Fight();
    }

    /// <summary>
    /// Ben neither accepts nor declines. His search for another battle must answer for him, so that
    /// Ann is told he is fighting and his strip disappears.
    /// </summary>
    [Fact]
    public void WhoeverStartsAnotherBattleFreesTheirInviter()
    {
        Invite();
        new Fighter(ben).Search();
        Expect(GameOPResultCode.InviteeInFight, ann);
        Assert.False(ben.Host.IsShown("Accept"));
    }

    [Fact]
    public void AnOpenChatSaysThatTheFriendshipIsOver()
    {
        ben.Do(() => PrivateChatPanel.Open(ben.Data.friendStatus![ann.Key]));
        ben.WaitFor<PrivateChatPanel>();
        ann.Do(() => new DeleteFriendRequestAndResponseHandler(ben.Key).Send());
        ben.Host.Wait(0.5);
        Assert.NotNull(ben.Host.FindText($"{ann.Data.playerDBEntity!.AccountName} is no longer in your list of friends."));

        // Neither Enter nor an emoji sends what the server would refuse, and the text stays.
        var sent = 0;
        // The hook returns false for every part, so it cuts nothing and merely counts requests
        // that carry the code of SendMessageRequest. The count has to stay 0 through Enter and the
        // click on the emojis.
        ben.Links.CutWhen = (kind, part) =>
        {
            if (kind == PartKind.Request && part.Code == new SendMessageRequest().Code) sent++;
            return false;
        };
        ben.Host.Click("Message");
        ben.Host.Type("Why?");
        ben.Host.PressKey(Key.Enter);
        ben.Host.Click("Emojis");
        ben.Host.Wait(0.5);
        Assert.NotNull(ben.Host.FindText("Why?"));
        // The chat on top also shows that the click on "Emojis" has opened no popup over it.
        Assert.Equal((0, nameof(PrivateChatPanel)), (sent, ben.Read(static () => OverlapUIManager.Instance.GetTopUI())));
    }

    [Fact]
    public void WhoeverStaysInTheRoomIsFreedWhenTheOtherGoesElsewhere()
    {
        ann.Do(static () => OverlapUIManager.Instance.ShowPanel<DoubleNewMatchMakingPanel>());
        ann.WaitFor<DoubleNewMatchMakingPanel>();
        // Ann already stands in the matchmaking panel when she invites, so the room has to take
        // over a panel that is open.
        Meet();
        // Editing the deck keeps the room, so Ben stays where he is; going on to the shop gives it
        // up and sends him to the lobby.
        ann.Do(() => ann.Host.Find<DoubleNewMatchMakingPanel>().OnClick_EditDeck());
        ann.WaitFor<NewCardDeckPanel>();
        ann.Host.Wait(1);
        Assert.IsType<DoubleNewMatchMakingPanel>(ben.Read(static () => OverlapUIManager.Instance.currentPanel));
        ann.Do(static () => OverlapUIManager.Instance.ShowPanel<ShopPanel>());
        ben.WaitFor<OneButtonPopUpPanel>();
        Assert.IsType<MainPanel>(ben.Read(static () => OverlapUIManager.Instance.currentPanel));

        ann.WaitFor<ShopPanel>();
        ann.Host.PressBack();
        ann.WaitFor<NewCardDeckPanel>();
        ann.Host.Wait(1);
        ann.Host.PressBack();
        ann.WaitFor<MainPanel>();
        ann.Host.Wait(1);
        // Ann left of her own accord, so on her way back through the deck page no message about
        // the room may meet her.
        Assert.Null(ann.Read(static () => OverlapUIManager.Instance.currentPopup));
    }

    [Fact]
    public void WhoeverWaitsInTheRoomReadsThatTheFriendIsReady()
    {
        Meet();
        Assert.NotNull(ben.Host.FindText(LineOf("Opponents")));
        ann.Host.Click("Start");
        ben.Host.Wait(1);
        Assert.NotNull(ben.Host.FindText(LineOf("OpponentIsReady")));

        // The spaces become no-break spaces because the lookup must match the line as the panel
        // shows it, with the name already filled in.
        string LineOf(string id) =>
            ben.Read(() => string.Format(Localizer.GetLocalization("UIMatchMaking", id), ann.Data.playerDBEntity!.AccountName).Replace(' ', '\u00A0'));
    }

    [Fact]
    public void TheWaitingRoomOutlastsAShortLossOfTheLinkButNotANewStart()
    {
        Meet();
        ann.Host.Click("Start");
        ann.Host.Wait(1);
        // Ann is ready before the link breaks. The battle can start after Ben's later click alone,
        // so both the room and her readiness must have outlasted the cut and the waits around it.
        ben.CutLink();
        ann.Host.Wait(10);
        ben.WaitUntilOnline();
        ann.Host.Wait(30);
        ben.Host.Click("Start");
        var (first, second) = (new Fighter(ann), new Fighter(ben));
        Fighter.PlayUntil(() => first.IsAsked && second.Turn > 0, first, second);
        Concede(first);
        Fighter.PlayUntil(() => first.SeesResult && second.SeesResult, first, second);
        ann.Host.PressBack();
        ann.WaitFor<DoubleNewMatchMakingPanel>();

        // A restarted program, unlike a broken link, does not come back to the room. Ann is freed
        // within the wait and the WaitFor after it.
        ben.Restart();
        ann.Host.Wait(25);
        ann.WaitFor<OneButtonPopUpPanel>();
        Assert.NotNull(ann.Host.FindText(ann.Read(static () => GameOPResultCode.WaitingRoomPeerLeaveRoom.getDisplayString())));
    }

    [Fact]
    public void AfterTheServerWasAwayBothHearThatTheirRoomIsGone()
    {
        Meet();
        game.Server.Stop();
        // Forty seconds without a server bring both clients to the offer to go back to the login.
        // The room does not outlive the stop, so after reconnecting each is told that it no longer
        // exists and lands in the lobby.
        ann.Host.Wait(40);
        Assert.True(ann.Host.IsShown("BackToLogin") && ben.Host.IsShown("BackToLogin"));
        game.Server.Start();
        foreach (var player in (TestPlayer[])[ann, ben])
        {
            player.WaitUntilOnline();
            player.WaitFor<OneButtonPopUpPanel>();
            Assert.NotNull(player.Host.FindText(player.Read(static () => GameOPResultCode.WaitingRoomNotExist.getDisplayString())));
            Assert.IsType<MainPanel>(player.Read(static () => OverlapUIManager.Instance.currentPanel));
        }
    }

    [Fact]
    public void TheWaitingRoomOutlastsWhateverTheirBattleOutlasts()
    {
        Meet();
        var (first, second) = Fight();

        // A short loss of the link.
        ben.CutLink();
        ben.WaitUntilOnline();
        Fighter.PlayUntil(() => first.IsAsked, first, second);

        // The server and one of the programs begin anew.
        game.Server.Restart();
        // The server and Ben's program both start anew in the middle of the battle. Ben's existing
        // Fighter is attached again by ResumeAfterLogin, and play has to go on before anyone
        // concedes.
        ben.Restart();
        ann.WaitUntilOnline();
        second.ResumeAfterLogin();
        Fighter.PlayUntil(() => first.IsAsked && second.Turn > 0, first, second);

        Concede(first);
        Fighter.PlayUntil(() => first.SeesResult && second.SeesResult, first, second);
        foreach (var player in (TestPlayer[])[ann, ben])
        {
            player.Host.PressBack();
            player.WaitFor<DoubleNewMatchMakingPanel>();
        }
        // A second battle without a new invitation proves that the room itself has survived, and
        // not just its panel.
        Fight();
    }

    [Fact]
    public void WhoeverStaysAwayFromTheBattleFreesTheOtherAfterIt()
    {
        Meet();
        var (first, _) = Fight();
        ben.Quit();
        Concede(first);
        Fighter.PlayUntil(() => first.SeesResult, first);
        ann.Host.PressBack();
        ann.WaitFor<DoubleNewMatchMakingPanel>();
        // Ann returns to the room without Ben, who has quit. She must be told within this minute
        // that he has left.
        ann.Host.Wait(60);
        Assert.NotNull(ann.Host.FindText(ann.Read(static () => GameOPResultCode.WaitingRoomPeerLeaveRoom.getDisplayString())));
    }

    [Fact]
    public void AFriendWhoseLinkBreaksNoLongerThinksAndTheRivalIsTold()
    {
        Meet();
        var (first, second) = Fight();
        Fighter.PlayUntil(() => second.IsAsked, first, second);
        // Seats index the info panels on Ann's screen as well, so Ben's own player index finds the
        // bubble that Ann sees for him.
        var seat = second.Battle!.GetSelfPlayerBase()!.playerIndex;
        var bubble = ((BattlePlayerInfoPanel)ann.Host.Find<BattleInputPanel1>().playerInfoRootPanel.playerInfoPanels[seat]).dialogPopup.Object;
        ann.WaitFor(() => bubble.Active, "Ben thinks");
        // The link is marked offline before it is cut; in the other order Ben's client could
        // reconnect at once.
        ben.Links.IsOffline = true;
        ben.CutLink();
        ann.Host.Wait(3.5);
        Assert.StartsWith("Offline", bubble.GetComponentInChildren<ThinkingDialog>()!.thinkingText.Content);
        var name = ben.Data.playerDBEntity!.AccountName;
        Assert.NotNull(ann.Host.FindText($"{name} has lost the connection. The battle goes on without them until they are back."));
    }

    [Fact]
    public void WhoeverComesBackToABattleSeesThatTheRivalHasGone()
    {
        Meet();
        var (first, second) = Fight();
        Fighter.PlayUntil(() => second.IsAsked, first, second);
        ben.Links.IsOffline = true;
        ben.CutLink();
        ann.Host.Wait(3.5);
        // The panel is remembered so that NotSame can prove a rebuilt battle screen. Otherwise the
        // "Offline" text might be left over from before Ann's own reconnection.
        var before = ann.Host.Find<BattleInputPanel1>();
        ann.CutLink();
        ann.WaitUntilOnline();
        ann.Host.Wait(12);
        Assert.NotSame(before, ann.Host.Find<BattleInputPanel1>());
        Assert.StartsWith("Offline", ann.Host.Find<ThinkingDialog>().thinkingText.Content);
    }

    [Fact]
    public void AFriendWhoComesToWatchSeesTheSameTimeInTheResultAndThenThatTheBattleIsOver()
    {
        var cleo = game.LogIn();
        game.Server.Run(() => game.Server.Get<Friendships>().Add(cleo.Key, ben.Key));
        cleo.Do(static () => OverlapUIManager.Instance.ShowPanel<MainPanel>());
        Meet();
        var (first, second) = Fight();
        Fighter.PlayUntil(() => first.Turn == 3, first, second);

        cleo.Do(static () => OverlapUIManager.Instance.PopupDirectly<FriendPanel>());
        cleo.WaitFor<FriendPanel>();
        Assert.NotNull(cleo.Host.FindText("In battle"));
        cleo.Do(() => new GetInspectRoomRequestAndResponseHandler(ben.Key).Send());
        cleo.WaitFor<InspectInputPanel>();
        var viewer = new Fighter(cleo);
        Fighter.PlayUntil(() => first.IsAsked, first, second);
        Concede(first);
        // The viewer's result is awaited too, but only the two players are handed over to be
        // played.
        Fighter.PlayUntil(() => first.SeesResult && second.SeesResult && viewer.SeesResult, first, second);
        var played = first.TimeShown;
        Assert.True(played > 20);
        // The times are compared with a tolerance of 1.0, and the check above rules out that both
        // agree merely because they show next to nothing.
        Assert.Equal(played, viewer.TimeShown, 1.0);
        viewer.LeaveResult();
        Assert.NotNull(cleo.Host.FindText("At the result"));
        foreach (var player in (TestPlayer[])[ann, ben]) player.Host.PressBack();
        ann.Host.Wait(1);
    }

    [Fact]
    public void AnInvitationEndsForBothWhenItIsDeclinedOrForgotten()
    {
        Invite();
        ben.Host.Click("Decline");
        Expect(GameOPResultCode.InviteeReject, ann);
        Assert.False(ben.Host.IsShown("Accept"));

        ann.Host.PressBack();
        Invite();
        Assert.True(ben.Host.IsShown("Accept"));
        // Nobody answers for a minute. The inviter then reads the same message as after a refusal,
        // and the invitee the one for a withdrawn invitation.
        ann.Host.Wait(60);
        Expect(GameOPResultCode.InviteeReject, ann);
        Expect(GameOPResultCode.InviterCancel, ben);
        Assert.False(ben.Host.IsShown("Accept"));
    }

    [Fact]
    public void AnInvitationEndsForBothWithTheServerOrTheLinkOfWhoeverHasInvited()
    {
        Invite();
        game.RestartServer();
        Expect(GameOPResultCode.InviterCancel, ann);
        Assert.False(ben.Host.IsShown("Accept"));

        // Ben accepts, but Ann never hears of it.
        ann.Host.PressBack();
        Invite();
        HashSet<int> lost = [];
        // HashSet.Add returns true for the first waiting room event and false for later ones, so
        // the link is cut at that one event. The set doubles as proof that the cut took place.
        ann.Links.CutWhen = (kind, part) => kind == PartKind.Event && part.Code == new FriendFightWaitingRoomEvent().Code && lost.Add(part.Code);
        ben.Host.Click("Accept");
        ben.WaitFor<OneButtonPopUpPanel>();
        Assert.NotEmpty(lost);
        Expect(GameOPResultCode.WaitingRoomPeerLeaveRoom, ben);
        Expect(GameOPResultCode.InviterCancel, ann);
    }

    [Fact]
    public void AFriendWhoAcceptsDuringAReplayWaitsForItsEndAlsoOverALostLink()
    {
        Invite();
        ann.Do(static () => BattleBridgeController.Instance.StartReplay(SampleReplays.Source(seed: 1, players: 2)));
        ann.WaitFor<ReplayInputPanel>();
        ben.Host.Click("Accept");
        ben.WaitFor<DoubleNewMatchMakingPanel>();
        // Ben's acceptance came while Ann watched a replay. The cut shows that it is not lost with
        // the link: leaving the replay still leads her into the room.
        ann.CutLink();
        ann.WaitUntilOnline();
        ann.Do(static () => BattleBridgeController.Instance.Leave());
        ann.WaitFor<DoubleNewMatchMakingPanel>();
        Fight();
    }

    /// <summary>
    /// Looks the reason up on the player's own client, since the shown text comes from there, after
    /// giving the message half a second to appear.
    /// </summary>
    private static void Expect(GameOPResultCode reason, TestPlayer player)
    {
        player.Host.Wait(0.5);
        Assert.NotNull(player.Host.FindText(player.Read(() => reason.getDisplayString())));
    }

    /// <summary>Both press "Battle" in the waiting room.</summary>
    private (Fighter First, Fighter Second) Fight()
    {
        foreach (var player in (TestPlayer[])[ann, ben]) player.Host.Click("Start");
        var (first, second) = (new Fighter(ann), new Fighter(ben));
        // Play goes on until Ann has a decision to make and Ben has seen a turn, so callers get a
        // battle that runs on both sides and can be conceded.
        Fighter.PlayUntil(() => first.IsAsked && second.Turn > 0, first, second);
        return (first, second);
    }

    private static void Concede(Fighter fighter)
    {
        // Needs a fighter whose battle has begun, as Battle and the seat's handler are taken to be
        // present.
        var seat = fighter.Battle!.GetSelfPlayerBase()!.playerIndex;
        fighter.Player.Do(() => fighter.Battle.playerInputs[seat].handler!.Concede(seat, EConcedeAction.WantToConcede, out _));
    }

    private void Train()
    {
        // A local battle on Ben's client with his first deck. It involves Ann in nothing, which
        // lets tests invite him while he is busy.
        ben.Do(() => BattleBridgeController.Instance.Start1v1Battle_Local(ben.Data.playerDeck!.Keys.First(), predetermineSide: 0));
        ben.Host.Wait(1);
    }

    private void Invite()
    {
        ann.Do(() => ConnectionController.Instance.SendFriendFightRequest(ben.Key, fair: false));
        // The request goes out from Ann, but it is Ben's side that has to catch up. The extra half
        // second carries the strip past the moment in which it takes no click.
        ben.WaitForAnswers();
        ben.Host.Wait(0.5);
    }

    private void Write(string text)
    {
        ann.Do(() => new SendMessageRequestAndResponseHandler([ben.Key], MessageChannel.Private, text).Send());
        ben.WaitForAnswers();
        ben.Host.Wait(0.5);
    }

    /// <summary>Ann invites, and Ben accepts.</summary>
    private void Meet()
    {
        Invite();
        ben.Host.Click("Accept");
        ben.WaitFor<DoubleNewMatchMakingPanel>();
        ann.WaitFor<DoubleNewMatchMakingPanel>();
    }
}
