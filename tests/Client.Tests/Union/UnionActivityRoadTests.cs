/*
 * Plays the union's weekly activities from the member's side: the boss run, the war for land,
 * their replays and the rewards afterwards. Each test starts a game on a Monday at noon with one
 * launched player, ann, and reaches later phases by moving the game's clock. The helpers carry the
 * flow: OpenTab leads to an activity, Fight and Concede play a battle to its result, and
 * WatchReplay ends a replay. Click and Settle wait after each action, so that the checks see a
 * screen that has its answers. Some results are set directly on the server to save playing for
 * them.
 */
using Morvia.Game.Entity;
using Morvia.Game.EntityData;

namespace ZarnGame;

public sealed class UnionActivityRoadTests : IDisposable
{
    /// <summary>
    /// The weekday matters: on a Monday at noon the boss can be fought, while the war for land has
    /// not begun.
    /// </summary>
    private static readonly DateTime Monday = new(2026, 1, 5, 12, 0, 0);

    private readonly TestGame game = new(startedAt: Monday);
    private readonly TestPlayer ann;

    public UnionActivityRoadTests() => ann = game.Launch(AccountStage.Veteran);

    public void Dispose() => game.Dispose();

    [Fact]
    public void AMemberFightsABossGetsATicketAndIsOfferedTheRewardAfterARestart()
    {
        OpenTab("ShoppingTab");
        Click("Fight");
        Click("Start");
        // The server decides the battle in ann's favour once the fighter has been asked for a
        // move.
        Fight<GuildBossFightBattleResultPopup>(() => game.Server.WinBattleOf(ann.Key));
        Settle();
        var tab = ann.Host.Find<UnionShoppingEventSubPanel>();
        Assert.Equal("1", tab.txtEntryCount.Content);

        ann.Do(tab.OnClick_AddEntryCount);
        ann.Host.Click(ann.WaitFor<TwoButtonPopUpPanel>().btnR.Object);
        Settle();
        Assert.Equal("2", tab.txtEntryCount.Content);

        Click("Replays");
        ann.Host.Click(ann.Host.Find<SingleGuildMemberReplayPre_ShoppingEvent>().replayButton);
        WatchReplay<GuildBossFightBattleReplayResultPopup>();

        game.Restart();
        game.MoveDate(TimeSpan.FromDays(3));
        ann.Launch();
        var offer = ann.WaitFor<GuildEvent_LeaderboardRewardPopup>();
        // Over midnight. The new day loads the player anew as soon as the results are closed, while the claim is under way.
        game.MoveDate(TimeSpan.FromHours(12.1));
        ann.Host.Wait(1);
        ann.Do(offer.Onclick_Get);
        // Looks at each of 180 frames, three seconds in all, because a popup that opens again only
        // briefly would escape a single look at the end.
        for (var frame = 0; frame < 180; frame++)
        {
            ann.Host.Wait(1 / 60.0);
            Assert.False(offer.IsOpen);
        }
        // The claim has to be noted both in the client's data and in the stored copy, each with
        // exactly one record.
        foreach (var copy in (PlayerData[])[ann.Data, ann.Stored]) Assert.True(Assert.Single(copy.unionActivityLeaderboardRewardData!.Values).hasGotReward);
    }

    [Fact]
    public void OnlyAClaimTakesTheInputAway()
    {
        Assert.False(Blocks(new GetUnionActivityInfoRequestAndResponseHandler(UnionActivityDBEntity.CurrentRun, GetUnionActivityInfoType.GetInfo)));
        Assert.True(Blocks(new GetUnionActivityInfoRequestAndResponseHandler(UnionActivityDBEntity.CurrentRun, GetUnionActivityInfoType.GetReward)));
        Assert.False(Blocks(Stage(GetTerritoryStageLeaderboardType.GetInfo)));
        Assert.True(Blocks(Stage(GetTerritoryStageLeaderboardType.GetReward)));

        GetTerritoryStageLeaderboardRequestAndResponseHandler Stage(GetTerritoryStageLeaderboardType type) =>
            new(type, 0, ann.Key, 0, GetTerritoryStageRewardType.Both);

        bool Blocks(BaseResponseHandler handler)
        {
            // Earlier requests have to be answered first, or a bar that belongs to one of them
            // could be taken for this handler's.
            ann.WaitForAnswers();
            return ann.Read(() =>
            {
                // Sending and looking happen in one go on the client, before an answer could take
                // the bar away again.
                handler.Send();
                return OverlapUIManager.Instance.IsPanelExistAndShow<TransparentBar>(EUIPanelType.Bar);
            });
        }
    }

    [Fact]
    public void FromABossTheWayLeadsBackToTheUnionAndTheLobby()
    {
        OpenTab("ShoppingTab");
        Click("Fight");
        foreach (var next in (string[])[nameof(GuildEventMatchMakingPanel), nameof(UnionPanel), nameof(MainPanel)])
        {
            // The top panel is read before each step back, so the list gives the order in which
            // the panels are left.
            Assert.Equal(next, ann.Read(OverlapUIManager.Instance.GetTopUI));
            ann.Host.PressBack();
            Settle();
        }
    }

    [Fact]
    public void WhileTheBoardLoadsNoOtherRunCanBeChosen()
    {
        // Opening the board and asking for the next run happen in the same call, while the board
        // still waits for its data.
        ann.Do(static () => OverlapUIManager.Instance.PopupDirectly<GuildEvent_LeaderBoardPopup>()!.OnClick_NextEvent());
        Assert.False(ann.Read(static () => OverlapUIManager.Instance.IsShowingMessage));
    }

    [Fact]
    public void ATabOpensWhenItsCountdownToTheNextRunEnds()
    {
        OpenTab("ShoppingTab");
        LookOnWhileARunBegins(new DateTime(2026, 1, 12, 5, 0, 0));
        Assert.True(ann.Host.IsShown("Fight"));
    }

    [Fact]
    public void AMembersMenuKnowsThatTheyHaveLeftTheGame()
    {
        var mate = game.Server.LogIn(AccountStage.Veteran);
        OpenTab("ShoppingTab");
        var row = ann.Host.Find<UnionShoppingEventSubPanel>().Object.GetComponentsInChildren<GuildEvent_ShopEventSubPanelItem>()
            .First(row => row.txtName.Content == mate.Player.AccountName);
        // The row was filled while the mate was online. After the cut the server needs a step to
        // notice, and the menu must then show the new state.
        mate.Links.Cut();
        game.Server.Step();
        Settle();

        ann.Do(row.OnClick_MemberBrief);
        Assert.Equal(PeerCurrentStatus.Offline, ann.WaitFor<ClickPlayerSubPanel>().storeSmallData!.tinyData!.playerStatus);
    }

    [Fact]
    public void ARewardThatWentByMailWhenTheNextRunBeganIsNotOffered()
    {
        OpenTab("ShoppingTab");
        Click("Fight");
        Click("Start");
        Fight<GuildBossFightBattleResultPopup>(() => game.Server.WinBattleOf(ann.Key));
        ann.Host.PressBack();
        Settle();
        Assert.Single(ann.Data.unionActivityLeaderboardRewardData!);

        // A week later the next run is under way, so the reward still open in the data a moment
        // ago must be gone without a popup.
        game.MoveDate(TimeSpan.FromDays(7));
        ann.Host.Wait(3);
        Assert.Empty(ann.Data.unionActivityLeaderboardRewardData ?? []);
        Assert.False(ann.Read(static () => OverlapUIManager.Instance.currentPopup is GuildEvent_LeaderboardRewardPopup));
    }

    [Fact]
    public void AMemberFightsForALandAndClaimsItsRewardAfterARestart()
    {
        OpenTab("TerritoryTab");
        // On Monday there is no war, so the tab shows its notice until the clock is moved to
        // Thursday morning.
        Assert.True(ann.Host.Find<UnionTerritoryFightSubPanel>().noEvent.Active);
        LookOnWhileARunBegins(new DateTime(2026, 1, 8, 5, 0, 0));
        Click("ToMap");
        Click("Island");
        Click("Fight");
        // The Territory_ScoreArea is looked for while the battle is on, since it is part of the
        // fight's screen and not of the result.
        Concede<TerritoryFightBattleResultPopup>(whileFighting: () => ann.Host.Find<Territory_ScoreArea>());
        Settle();
        Assert.Equal(nameof(TerritoryFightPanel), ann.Read(OverlapUIManager.Instance.GetTopUI));

        ann.Host.PressBack();
        Settle();
        Click("Replays");
        ann.Do(ann.Host.Find<TerritoryReplayPanel>().OnClick_Watch);
        WatchReplay<TerritoryReplayResultPopup>();

        // Ann conceded her own battle, so a result with points is entered on the server to give
        // her a reward to claim.
        WinLand(ann.Key);
        game.Restart();
        game.MoveDate(TimeSpan.FromDays(3));
        ann.Launch();
        ann.WaitFor<MainPanel>();
        OpenTab("TerritoryTab");
        var money = ann.Data.playerDBEntity!.AccountMoney;
        Click("Claim");
        // The expected sum is worked out from the reward pool of the war's first stage, the one
        // that WinLand fights for.
        var reward = game.Server.AmountOf(RewardType.money, () => game.Server.Get<TerritoryWar>().Current!.War!.StageEntities.Values.First().rewardPool);
        Assert.Equal(money + reward, ann.Data.playerDBEntity!.AccountMoney);
    }

    [Fact]
    public void NobodyIsRemovedDuringAWarAndWhoeverHasFoughtStaysUntilItsEnd()
    {
        game.MoveDate(TimeSpan.FromDays(3));
        var (fighter, idler) = (game.Server.LogIn(AccountStage.Veteran), game.Server.LogIn(AccountStage.Veteran));
        // Ann needs a title that lets her remove members, or the refusals below would say nothing
        // about the war.
        game.Server.Run(() => game.Server.Get<Unions>().Of(game.Server.Server.Accounts[ann.Key])!.Member(ann.Key)!.Title = UnionTitle.Co_leader);
        WinLand(ann.Key);
        WinLand(fighter.Key);
        Settle();

        OpenTab("Tabs/Info");
        Click("Leave");
        Assert.Null(ann.Read(static () => OverlapUIManager.Instance.currentPopup));
        // Seen from Thursday noon, 2 days and 8 hours lead to Saturday at 20:00.
        ann.Host.FindText("You have fought in the union event, so you can leave when it ends, in 2d 8h.");
        Assert.Equal(GameOPResultCode.UnionActivityIsHold_CannotLeaveUnion, fighter.Refusal(new LeaveUnionRequest()));
        // The idler has not fought, and still can't be removed while the war is on.
        Remove(idler);
        ann.Host.FindText("A union event is on. Members can be removed when it ends.");
        Assert.True(ann.Data.playerUnion!.unionMembers.ContainsKey(idler.Key));

        // Two and a half days after Thursday noon it is midnight after Saturday, four hours past
        // the end of the war.
        game.MoveDate(TimeSpan.FromDays(2.5));
        Remove(idler);
        Assert.False(ann.Data.playerUnion!.unionMembers.ContainsKey(idler.Key));
        Click("Leave");
        var question = ann.WaitFor<TwoButtonPopUpPanel>();
        // The warning about unclaimed rewards appears because ann has fought; leaving is possible
        // all the same.
        Assert.Contains("Rewards of union events that you haven't claimed will come by mail.", question.showText.Content);
        ann.Host.Click(question.btnR.Object);
        Settle();
        Assert.False(ann.Data.playerUnion!.hasUnionData);

        void Remove(TestClient member)
        {
            ann.Do(() => ConnectionController.Instance.SendKickMemberRequest(member.Key));
            Settle();
        }
    }

    /// <summary>The night before has loaded the player anew.</summary>
    private void LookOnWhileARunBegins(DateTime start)
    {
        // Stops ten seconds before the start and then passes it by two, so the open tab has to
        // change by itself. Up to the start neither way into an activity may be shown.
        game.MoveDate(start.AddSeconds(-10) - game.Server.Now);
        Settle();
        Assert.False(ann.Host.IsShown("Fight") || ann.Host.IsShown("ToMap"));
        game.MoveDate(TimeSpan.FromSeconds(12));
        Settle();
    }

    /// <summary>
    /// Enters a battle of 3000 points for the player's union at the first stage, without playing
    /// it. A war must be under way, since Current is used unchecked.
    /// </summary>
    private void WinLand(string playerKey) => game.Server.Run(() =>
    {
        var war = game.Server.Get<TerritoryWar>();
        war.AddBattle(war.Current!, game.Server.Get<Unions>().PeekOf(playerKey)!, game.Server.Server.Accounts[playerKey], war.Current!.StageKeyAt(0), 3000);
    });

    private void OpenTab(string name)
    {
        ann.Do(static () => LobbyFeatures.Open("union"));
        ann.WaitFor<UnionPanel>();
        Click(name);
    }

    /// <summary>
    /// Runs the given check in the middle of the battle and only then gives up, because the
    /// battle's screen is gone afterwards.
    /// </summary>
    private void Concede<TResult>(Action whileFighting) where TResult : BattleResultPopup => Fight<TResult>(() =>
    {
        whileFighting();
        ann.Do(static () => OverlapUIManager.Instance.GetPanel<BattleInputPanel1>().OnClick_Concede(EConcedeAction.WantToConcede));
    });

    /// <summary>
    /// Plays until the player is asked for a move, ends the battle in the given way and plays on
    /// until the result shows. The result must be of exactly the type TResult, not of one derived
    /// from it.
    /// </summary>
    private void Fight<TResult>(Action end) where TResult : BattleResultPopup
    {
        var fighter = new Fighter(ann);
        Fighter.PlayUntil(() => fighter.IsAsked, fighter);
        end();
        Fighter.PlayUntil(() => fighter.SeesResult, fighter);
        Assert.IsType<TResult>(fighter.Result);
        Click("OK");
    }

    private void WatchReplay<TResult>() where TResult : ReplayResultPopup
    {
        ann.Host.WaitUntil(static () => OverlapUIManager.Instance.currentPanel is ReplayInputPanel { IsShow: true }, "the replay runs", 3000);
        ann.Do(static () => OverlapUIManager.Instance.GetPanel<ReplayInputPanel>().OnClick_FinishReplay());
        var result = ann.WaitFor<TResult>();
        // The popup is there before its button is, so a click at once would find nothing to press.
        ann.Host.WaitUntil(() => result.OKBtn.Active, "the result stands");
        Click("OK");
    }

    private void Click(string name)
    {
        ann.Host.Click(name);
        Settle();
    }

    /// <summary>
    /// The first wait lets a click take effect and send its request; the second, after the answers,
    /// lets the screen follow them.
    /// </summary>
    private void Settle()
    {
        ann.Host.Wait(0.6);
        ann.WaitForAnswers();
        ann.Host.Wait(0.2);
    }
}
