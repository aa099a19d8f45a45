/*
 * Lets a logged-in client watch the battle of a computer player whom the constructor makes its
 * friend on the server. Enter opens the battle through the friend's menu, and the tests then leave
 * it, cut the link, stop the server or ask for a battle that can't be watched. A return to the
 * battle is recognised by a new controller instance, so the old one is remembered before the link
 * breaks.
 */
namespace ZarnGame;

/// <summary>A real client watches the battle of a computer friend.</summary>
public sealed class WatchingTests : IDisposable
{
    /// <summary>
    /// This makes 54000 frames, fifteen minutes at sixty frames a second, since a whole battle may
    /// have to be played out.
    /// </summary>
    private const int MostFrames = 60 * 60 * 15;

    private readonly TestGame game = new();
    private readonly TestPlayer ann;
    private readonly SmallPlayerData friend;

    public WatchingTests()
    {
        ann = game.LogIn();
        var computers = game.Server.Get<ComputerPlayers>();
        var key = game.Server.Run(() => computers.AccountOf(computers.Profiles[0]).Key);
        friend = new(new() { PlayerKey = key }, PeerCurrentStatus.InBattle, null, null);
        // The friendship has to exist before the list is sent, or the list would lack the
        // computer.
        game.Server.Run(() =>
        {
            game.Server.Get<Friendships>().Add(ann.Key, key);
            game.Server.Get<Friendships>().SendList(ann.Key);
        });
        ann.Do(static () => OverlapUIManager.Instance.ShowPanel<MainPanel>());
    }

    /// <summary>
    /// It is read anew at each use, because entering again replaces the controller; it is null
    /// outside a battle.
    /// </summary>
    private ClientBattleControllerBase? Battle => ann.Read(static () => ClientBattleControllerBase.Instance);

    public void Dispose() => game.Dispose();

    [Fact]
    public void ABattleIsEnteredLeftAndEnteredAgainAndSurvivesACutLinkUntilItsResult()
    {
        Enter();
        // A card lies face up exactly if its player has already played it, so a spectator sees no
        // card that is still secret.
        Assert.All(Battle!.runtimeModel.players, player => Assert.All(
            ann.Host.Find<InspectInputPanel>().CardsOf(player.playerIndex).handPanel.currentCards.Cast<InspectBattleCard>(),
            card => Assert.Equal(player.HasPlayedCardFromDeckIndex.Contains(card.card!.cardBaseExcel!.id), card.face.Active)));
        ann.Host.Wait(4);
        ann.Host.PressBack();
        var question = ann.WaitFor<TwoButtonScalablePopUpPanel>();
        ann.Host.Click(question.btnR.Object);
        ann.Host.WaitUntil(() => question.isDeleting, "the question closes");
        ann.Host.PressBack();
        ann.WaitFor<MainPanel>();
        // The wait gives a late answer time to pull the player back into the battle or leave the
        // black cover up; neither may happen.
        ann.Host.Wait(5);
        Assert.Null(Battle);
        Assert.False(ann.Read(static () => OverlapUIManager.Instance.IsPanelExistAndShow<BlackPanel>(EUIPanelType.Popup)));

        Enter();
        // The controller from before the cut has to be kept, as a mere check for a battle would
        // pass at once with the old one.
        var cutOff = Battle;
        ann.CutLink();
        ann.Host.WaitUntil(() => Battle is ClientInspectBattleController again && again != cutOff, "the room is entered again");
        var viewer = new Fighter(ann);
        var (feed, announced) = (ann.Read(static () => CutinManager.Instance.GetCutinPanel(useTop: true)), new HashSet<string>());
        // The condition runs again and again while waiting, so it also collects announcements that
        // are gone by the end and catches a victory bar that shows briefly.
        ann.Host.WaitUntil(() =>
        {
            announced.UnionWith(feed.cutInList.Select(static row => row.contentText.Content));
            Assert.False(viewer.Result is { postBar.IsShow: true }, "A spectator is told of a victory or defeat");
            return viewer.SeesResult;
        }, "the result is shown", MostFrames);
        // Without this, the next check would pass on an empty set.
        Assert.NotEmpty(announced);
        Assert.DoesNotContain(announced, static line => line.StartsWith("You", StringComparison.Ordinal));
        Assert.Equal(2, viewer.Result!.playerELOChangeForInspect!.Count);
        Assert.NotNull(ann.Host.FindText($"{viewer.Result.selfInfo.playerNameText.Content} wins!"));
        viewer.LeaveResult();
        Assert.Null(Battle);
    }

    [Fact]
    public void WhoWatchedComesBackToTheBattleAfterTheServerWasAway()
    {
        Enter();
        var before = Battle;
        // Unlike a cut link, this stops the server itself, and the client has to find its way back
        // after forty seconds.
        game.Server.Stop();
        ann.Host.Wait(40);
        game.Server.Start();
        ann.WaitUntilOnline();
        ann.Host.WaitUntil(() => Battle is ClientInspectBattleController again && again != before, "the battle is entered again");
    }

    [Fact]
    public void ARefusalLeavesTheLobbyAndTheConnectionAsTheyWere()
    {
        // The key belongs to no battle, so the server refuses. The message must appear, and six
        // seconds later the player must still be online in the lobby.
        ann.Do(static () => new GetInspectRoomRequestAndResponseHandler("stranger").Send());
        Assert.NotNull(ann.Host.FindText(ann.Read(static () => GameOPResultCode.BattleRoom_CannotInspect.getDisplayString())));
        ann.Host.Wait(6);
        Assert.True(ann.IsOnline && ann.Host.IsShown("MainPanel/container"));
    }

    /// <summary>
    /// It returns once the spectator's panel is there, so callers can read Battle straight
    /// afterwards. The player must be in the lobby.
    /// </summary>
    private void Enter()
    {
        ann.Do(() => ClickPlayerSubPanel.Open(SubPanelManager.Instance.GetButtons(friend, SubMenuButtonType.WatchBattle)));
        ann.Host.Click(ann.WaitFor<ClickPlayerSubPanel>().GetButtonObject(SubMenuButtonType.WatchBattle)!);
        ann.WaitFor<InspectInputPanel>();
    }
}
