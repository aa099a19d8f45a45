/*
 * Plays knockout cup seasons from the client's side, by clicking on named objects and moving the
 * date, and checks panels, messages and player data. xUnit builds a new instance for each test, so
 * each one starts with its own game and with ann logged in at the lobby. The minutes given to GoTo
 * count from the start of the first season, and the steps of a test depend on their order, since a
 * later minute decides the matches before it. Where a test needs a paid place, RestartWithPaidRank
 * writes it on the server, and the lobby must be opened again afterwards.
 */
using Engine;
using Morvia.Game.Entity;

namespace ZarnGame;

public sealed class KnockoutRoadTests : IDisposable
{
    /// <summary>
    /// The other options stay as TestGame sets them; only the tables are exchanged.
    /// </summary>
    private readonly TestGame game = new(configure: static options => options with { Tables = KnockoutCups.Tables });
    private readonly TestPlayer ann;

    public KnockoutRoadTests()
    {
        ann = game.LogIn(AccountStage.WeekOld);
        OpenLobby();
    }

    public void Dispose() => game.Dispose();

    private void OpenLobby()
    {
        ann.Do(static () => OverlapUIManager.Instance.ShowPanel<MainPanel>());
        ann.WaitFor<MainPanel>();
    }

    private void Click(string name)
    {
        ann.Host.Click(name);
        ann.Host.Wait(0.6);
    }

    private void Back()
    {
        ann.Host.PressBack();
        ann.Host.Wait(0.6);
    }

    /// <param name="minute">Since the start of the first season.</param>
    private void GoTo(double minute)
    {
        // MoveDate takes a shift, not a date, so the target is turned into the distance from the
        // server's present date: at minute 61, GoTo(65.5) moves it by 4.5 minutes.
        game.MoveDate(TestServer.DefaultStart.AddMinutes(minute) - game.Server.Now);
        ann.Host.Wait(0.2);
    }

    /// <summary>
    /// Needs a current season in which ann holds a slot, or the lookup gives null and throws. The
    /// slot is changed before the restart, so that the client meets an uncollected fourth place
    /// when the lobby is next opened.
    /// </summary>
    private void RestartWithPaidRank()
    {
        game.Server.Run(() =>
        {
            var slot = game.Server.Get<KnockoutSeasons>().Current()!.Bracket.GetParticipateDataByKey(ann.Key)!;
            slot.finalRank = 4;
            slot.isRewardGain = false;
        });
        game.Restart();
    }

    /// <summary>
    /// In both cases a second press begins soon after the first click. With true, the paused client
    /// handles the answer only while that press is held; with false, it can do so before. Neither
    /// may undo the sign-up.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void GoingOnClickingSignsUpAndAClickAfterAPauseOutAgain(bool isAnsweredDuringTheSecondPress)
    {
        Click("KnockoutButton");
        // The place is kept because the hurried clicks must land on the same spot whatever the
        // panel shows there by then.
        var place = HeadlessHost.MiddleOf(ann.Host.Find("SignUp"));
        var client = ann.Read(static () => MPClientWrapperBase.Instance!.GetMasterClient!);
        client.IsServicePaused = isAnsweredDuringTheSecondPress;
        ann.Host.Click(place);
        ann.Host.Wait(0.1);
        ann.Host.Press(place);
        client.IsServicePaused = false;
        ann.Host.Wait(0.1);
        ann.Host.Release();
        ann.Host.Wait(0.3);
        ann.Host.KeepClicking(place, 3);
        Assert.True(ann.Data.knockoutData!.playerSignUpData!.isSignUp);
        // This pause sets the next click apart from the series, so it counts as a wish to sign
        // out.
        ann.Host.Wait(0.2);

        Click("SignUp");
        Assert.False(ann.Data.knockoutData!.playerSignUpData!.isSignUp);
    }

    [Fact]
    public void APlayerSignsUpFightsWatchesAndCollectsTheRewardAfterARestart()
    {
        Click("KnockoutButton");
        Click("SignUp");
        Back();
        GoTo(61);
        ann.WaitFor<KnockoutAnimLoginPopUp>();
        Click("OK");
        Assert.True(ann.Host.IsShown("Match_statePanel"));

        Click("KnockoutButton");
        Assert.False(ann.Host.IsShown("MyMatch"));
        // The schedule stays open while the date moves, so it has to bring up MyMatch by itself.
        GoTo(65.5);
        Assert.True(ann.Host.IsShown("MyMatch"));
        Back();

        // Once it waits, one click leads there from the notice, and from the lobby's button.
        ann.WaitFor<KnockoutAnimLoginPopUp>();
        Click("OK");
        ann.WaitFor<Knockout_FightPanel>();
        Back();
        ann.WaitFor<Knockout_SchedulePanel>();
        Back();
        // An ordinary PvP match is asked for while the cup match waits; the expected outcome is a
        // popup that points to the cup.
        ann.Do(() => new StartMatchmakingRequestAndResponseHandler(ann.Data.playerDeck!.Keys.First(), EGameMode.PvP).Send());
        Assert.StartsWith("Your cup match is waiting", ann.WaitFor<TwoButtonPopUpPanel>().showText.Content);
        Back();
        Click("KnockoutButton");
        ann.WaitFor<Knockout_FightPanel>();
        Click("Start");
        var fighter = new Fighter(ann);
        // The battle must have got as far as asking the fighter for a move before the date passes
        // the deadline.
        Fighter.PlayUntil(() => fighter.IsAsked, fighter);

        // The fight panel's deadline passes during the battle.
        GoTo(76);
        Click("Btn_option");
        Click("btn_Concede");
        Click("btnR");
        Fighter.PlayUntil(() => fighter.SeesResult, fighter);
        Click("OK");
        ann.WaitFor<Knockout_SchedulePanel>();
        // Conceding in the first round leaves ann in the lowest place of eight.
        Assert.Equal(8, ann.Data.knockoutData!.GetSelfParticipateData()!.finalRank);

        GoTo(85.5);
        Click("Match2_1/Box");
        ann.WaitFor<Knockout_WatchPanel>();
        Click("Watch");
        ann.WaitFor<InspectInputPanel>();
        // The server judges the running battle, found by its left player, so the watched match
        // ends without being played out. Match2_1 on screen and getFight(2, 1) are the same match.
        game.Server.Run(() => game.Server.Get<BattleRooms>().RunningBattleOf(ann.Data.knockoutData.getFight(2, 1)!.leftPlayerKey)!.Judge());
        ann.Host.WaitUntil(() => ann.Data.knockoutData.getFight(2, 1)!.status > 0, "the watched match is decided", 1200);
        ann.Do(static () => BattleBridgeController.Instance.QuickLeaveWatchingMode());
        ann.WaitFor<Knockout_SchedulePanel>();

        GoTo(126);
        ann.WaitFor<Knockout_RewardPanel>();
        ann.Host.FindText("Next sign-up: " + ann.Read(static () => KnockoutUI.DateText(TestServer.DefaultStart.AddMinutes(180))));
        Assert.Equal(8, ann.Host.Find<KnockoutRewardList>().Object.GetComponentsInChildren<KnockoutRewardPopupItem>().Count);
        Back();
        ann.WaitFor<MainPanel>();

        // The quarter-finals pay nothing, so the player gets a better place.
        RestartWithPaidRank();
        // Read before the lobby opens, so the later comparison shows exactly the prize for rank 4
        // being added.
        var money = ann.Data.playerDBEntity!.AccountMoney;
        OpenLobby();
        GoTo(128);
        ann.WaitFor<SingleBattle_LeaderboardRewardPopup>();
        ann.Host.Wait(0.5);
        Click("Collect");
        Assert.Equal(money + game.Server.PrizeOf(RewardType.money, "KnockoutV1", rank: 4), ann.Data.playerDBEntity.AccountMoney);

        // The lobby asks for the next season once it has shown the reward.
        GoTo(181);
        ann.Host.WaitUntil(() => ann.Host.IsShown("KnockoutButton"), "the next season is known");
        Click("KnockoutButton");
        Click("SignUp");
        // Asks the server's data rather than the client's copy, which proves that the sign-up
        // arrived.
        Assert.True(game.Server.PlayerDataOf(ann.Key).knockoutData!.playerSignUpData!.isSignUp);
    }

    /// <summary>
    /// Ann doesn't sign up here, so the matches, replays and champion belong to others.
    /// </summary>
    [Fact]
    public void DecidedMatchesLeadToTheirPlayersAndReplays()
    {
        GoTo(126);
        ann.Do(static () => OverlapUIManager.Instance.Popup<NewReplayListPopup>());
        Assert.True(ann.WaitFor<NewReplayListPopup>().tabs[NewReplayListPopup.REPLAY_TAB_KNOCKOUT].Object.Active);
        Back();
        Click("KnockoutResults");
        Click("Buttons/Rewards");
        Assert.All(ann.Host.Find<KnockoutRewardPopUp>().Object.GetComponentsInChildren<KnockoutRewardPopupItem>(),
            static row => Assert.NotEmpty(row.Object.GetComponentsInChildren<MissionRewardItem>()));
        Back();
        ann.Host.Click("Buttons/Replays");
        var list = ann.WaitFor<NewReplayListPopup>();
        ann.Do(list.OnClick_ArenaLeft);
        // The list is moved to the left until a single replay remains, which is the final.
        ann.Host.WaitUntil(() => list.currentReplayCount == 1, "the final is listed");
        Back();

        Click("Buttons/Bracket");
        Click("Match3_0/Champion");
        ann.Host.Click(ann.WaitFor<ClickPlayerSubPanel>().GetButtonObject(SubMenuButtonType.Knockout_FightInfo)!);
        // Single also fails if no slot, or more than one, has rank 1.
        var champion = ann.Data.knockoutData!.participateTable.Values.Single(static slot => slot.finalRank == 1).smallData!.tinyData!.playerName;
        Assert.Contains(champion, ann.WaitFor<KO_OneReplayInfoPopup>().txtAdditionalData.Content);
        Back();
        Click("Entrant0/Box");
        ann.WaitFor<PlayerInfoPanel>();
    }

    [Fact]
    public void TheBracketKeepsUpAfterALostLinkAndTheChampionsDeckIsCopiedOnceAllItsCardsAreOwned()
    {
        GoTo(106);
        Click("KnockoutButton");
        ann.CutLink();
        ann.WaitUntilOnline();
        ann.Host.Wait(1);

        // Only the server's date moves, so nothing but its event can bring the result.
        game.Server.MoveDate(TimeSpan.FromMinutes(9));
        ann.Host.Wait(0.5);
        Assert.True(ann.Host.IsShown("Match3_0/Champion"));
        ann.Host.FindText("Waiting for the results");

        GoTo(126);
        ann.WaitFor<Knockout_RewardPanel>();
        var ended = game.Server.PlayerDataOf(ann.Key).knockoutData!;
        // The character card takes index 0, so cards[1] below is the first of the champion's other
        // cards.
        List<int> cards = [ended.championCharacterCard!.cardId, .. ended.championCards.Select(static card => card.cardId)];
        ann.Change(data =>
        {
            // TryAdd leaves cards that ann already has as they are. Setting one to level 0
            // afterwards makes exactly one count as missing, hence the 1 in the expected text.
            cards.ForEach(id => data.playerCard!.TryAdd(id, new() { PlayerKey = ann.Key, CardID = id, CardLevel = 1 }));
            data.playerCard![cards[1]].CardLevel = 0;
        });
        Click("CopyDeck");
        Assert.NotNull(ann.Host.FindText(ann.Read(static () => ReplayTexts.Get("CantCopyDeck", 1))));
        Back();
        ann.Change(data => data.playerCard![cards[1]].CardLevel = 1);
        Click("CopyDeck");
        Click("btnR");
        ann.WaitFor<NewCardDeckPanel>();
    }

    [Fact]
    public void AMatchThatWasForfeitedElsewhereIsToldOnceInTheLobby()
    {
        Click("KnockoutButton");
        Click("SignUp");
        Back();
        // Ann is on the deck panel when her match passes its deadline, so the message has to wait
        // for the lobby.
        ann.Do(static () => OverlapUIManager.Instance.ShowPanel<NewCardDeckPanel>());
        GoTo(77);
        OpenLobby();
        ann.WaitFor(IsTold, "the player is told");

        // The first message must have gone, or the check after minute 100 couldn't tell it from a
        // second one.
        ann.WaitFor(() => !IsTold(), "the message has gone");
        GoTo(100);
        ann.Host.Wait(3);
        Assert.False(IsTold());

        RestartWithPaidRank();
        OpenLobby();
        ann.WaitFor<SingleBattle_LeaderboardRewardPopup>();
        // After a restart the message is expected again, together with the reward popup.
        Assert.True(IsTold());

        // The panel is looked up only while a message shows; the text then tells this message from
        // others.
        bool IsTold() => ann.Read(static () => OverlapUIManager.Instance.IsShowingMessage)
            && ann.Host.World.FindComponent<LifeTimeMessagePanel>()!.messageText.Content.Contains("forfeited", StringComparison.Ordinal);
    }

    [Fact]
    public void ANoticeThatWasOpenWhileTheLinkBrokeIsNotShownAgain()
    {
        Click("KnockoutButton");
        Click("SignUp");
        Back();
        GoTo(61);
        ann.WaitFor<KnockoutAnimLoginPopUp>();
        ann.CutLink();
        ann.WaitUntilOnline();
        ann.Host.Wait(1);
        Click("OK");
        // Leaves time for a second notice to turn up before the check that no popup is open.
        ann.Host.Wait(1);
        Assert.Null(ann.Read(static () => OverlapUIManager.Instance.currentPopup));
    }

    [Fact]
    public void WhoeverWaitsInVainForTheirRivalIsToldThatTheyGoThrough()
    {
        // Seven rivals and ann make eight entrants. ToList logs all of them in before the first
        // sign-up is sent; without it, logins and sign-ups would alternate.
        foreach (var rival in Enumerable.Range(0, 7).Select(_ => game.Server.LogIn()).ToList())
            rival.Do(new KnockoutSignUpRequest(ann.Data.knockoutData!.seasonData!.key, isSignIn: true));
        Click("KnockoutButton");
        Click("SignUp");
        Back();
        GoTo(74);
        ann.WaitFor<KnockoutAnimLoginPopUp>();
        Click("OK");
        ann.WaitFor<Knockout_FightPanel>();
        Click("Start");
        // Ann has pressed Start at minute 74 but her rival hasn't, so passing minute 75 sends her
        // on to the semi-final.
        GoTo(75.2);
        ann.WaitFor<Knockout_SchedulePanel>();
        var message = ann.Host.World.FindComponent<LifeTimeMessagePanel>()!.messageText.Content;
        Assert.StartsWith("You are through!\nSemi-final at ", message, StringComparison.Ordinal);
    }

    [Fact]
    public void ARewardThatHasGoneIntoTheMailIsNoLongerOffered()
    {
        Click("KnockoutButton");
        Click("SignUp");
        Back();
        GoTo(66);
        ann.Do(static () => OverlapUIManager.Instance.ShowPanel<Knockout_SchedulePanel>());
        GoTo(130);
        ann.WaitFor<Knockout_RewardPanel>();
        Assert.Equal(8, ann.Data.knockoutData!.GetSelfParticipateData()!.finalRank);

        // Minute 185 lies after the next sign-up opens at 180, with the reward panel still open
        // from the season before.
        GoTo(185);
        Back();
        ann.WaitFor<MainPanel>();
        ann.Host.Wait(1);
        Assert.Null(ann.Read(static () => OverlapUIManager.Instance.currentPopup));
    }
}
