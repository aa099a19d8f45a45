/*
 * Plays sample records on a headless screen and compares the replay's battle with the record, or
 * with the state that plain playback reached. The constructor builds the stage that playback
 * needs, and a replay is then started through BattleBridgeController or ReplayScene. Replay and
 * Panel look up the current objects at each use, because a jump replaces the battle controller.
 * Tests wait for RestsAtADecision before they click or compare, since the state is still changing
 * until then.
 */
using Engine;
using Morvia.Game.EntityData;

namespace ZarnGame;

/// <summary>Records of random play, with all their cards and skills, on the real screen.</summary>
public sealed class ReplayPlaybackTests : IDisposable
{
    /// <summary>
    /// Comes to 36000 frames, a bound for waits that sit through a whole replay.
    /// </summary>
    private const int MostFrames = 60 * 60 * 10;

    private readonly HeadlessHost host = new(960, 540);

    public ReplayPlaybackTests() => LocalBattleScene.MakeStage(new SceneObject("Canvas", rect: true).AddComponent<Canvas>());

    private static ClientReplayBattleController Replay => (ClientReplayBattleController)ClientBattleControllerBase.Instance!;

    private static ReplayInputPanel Panel => OverlapUIManager.Instance.GetPanel<ReplayInputPanel>();

    /// <summary>
    /// Idle alone is not enough: the next input must also be one that isn't only sent by the
    /// server. Without a controller the pattern is simply false, so this can be polled at any time.
    /// </summary>
    private static bool RestsAtADecision => Replay is { IsIdle: true, NextInput.IsServerSendOnly: false };

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData(1, 2)]
    [InlineData(3, 4)]
    public void AReplayPlaysByItselfToTheRecordedEnd(int seed, int players)
    {
        var source = SampleReplays.Source(seed, players);
        Assert.True(BattleBridgeController.Instance.StartReplay(source));
        var replay = Replay;
        replay.SetSpeed(8);
        host.WaitUntil(() => host.IsShown("ReplayResultPopup/container/OK"), "the result is shown", MostFrames);

        // Makes sure that the sample uses skills, as the end would otherwise say nothing about
        // them.
        Assert.Contains(replay.pastPIAQueue, static input => input is UseActiveSkillPIAction);
        Assert.Equal(
            source.completeReplay.players.Values.Select(static row => (int)row.finalLife),
            replay.runtimeModel.players.Select(static player => player.currentLife));
        // The speed of 8 set above must not outlast the replay.
        Assert.Equal(1, Clock.TimeScale);
    }

    [Fact]
    public void PartyCardsShowTheirEffectsInAReplay()
    {
        HashSet<string> shown = [];
        BattleBridgeController.Instance.StartReplay(SampleReplays.Source(seed: 3, players: 4));
        Replay.SetSpeed(2);
        // Names are gathered at each check of the condition, since an effect may be gone again by
        // the time the result is shown.
        host.WaitUntil(() =>
        {
            var names = host.World.AllObjects().Select(static thing => thing.Name);
            shown.UnionWith(names.Where(static name => name.StartsWith("Played_Card", StringComparison.Ordinal)));
            return host.IsShown("ReplayResultPopup/container/OK");
        }, "the result is shown", MostFrames);

        // Everybody has the party's Remote Die and About Face, which share the effects of the arena's.
        Assert.Superset(new HashSet<string> { "Played_Card5", "Played_Card6" }, shown);
    }

    [Fact]
    public void EveryPlayersTurnInAPartyCanBeJumpedTo()
    {
        ReplayScene.Show(SampleReplays.Source(seed: 3, players: 4), turn: 2);
        // Goes forward to turn 3, on to another player in that turn, and then back to turn 2, so
        // both directions are covered.
        foreach (var (button, turn, player) in new[] { ("Turn3/Side2/button", 3, 2), ("Player3", 3, 3), ("Turn2/Side1/button", 2, 1) })
        {
            host.WaitUntil(static () => RestsAtADecision, "playback pauses");
            host.Click(button);
            host.WaitUntil(() => RestsAtADecision && (Panel.turnCount, Panel.playerCount) == (turn, player), "the jump is over");
            Assert.Equal(player, Replay.runtimeModel.currentPlayerIndex);
        }
    }

    [Theory]
    [InlineData(false, "Win")]
    [InlineData(true, "Draw")]
    public void TheFanfareSaysWhetherSomebodyHasWon(bool isDraw, string fanfare)
    {
        var source = SampleReplays.Source(seed: 1);
        // A record in which nobody has won counts as a draw.
        if (isDraw) foreach (var player in source.completeReplay.players.Values) player.isWin = false;
        BattleBridgeController.Instance.StartReplay(source);
        Panel.OnClick_FinishReplay();
        Assert.Contains(fanfare, AudioManager.Instance.Object.GetComponentsInChildren<AudioSource>().Select(static source => source.Clip?.Name));
    }

    [Fact]
    public void AJumpInTheMiddleOfAnAnimationShowsTheTurnAsPlayingHadReachedIt()
    {
        ReplayScene.Show(SampleReplays.Source(seed: 2), turn: 2);
        Replay.SetSpeed(4);
        host.WaitUntil(static () => RestsAtADecision, "turn 2 has begun");
        host.Click("Play");
        host.WaitUntil(static () => Panel is { turnCount: 3, playerCount: 1 }, "the right player's turn 3 begins", MostFrames);
        Panel.OnClick_AutoPlay();
        host.WaitUntil(static () => RestsAtADecision, "playback pauses");
        // The state reached by playing, against which the jump to the same turn is compared at the
        // end. It must not move during the wait that follows, or playback hasn't really paused.
        var played = Fighter.StateOf(Replay.runtimeModel);
        host.Wait(3);
        Assert.Equal(played, Fighter.StateOf(Replay.runtimeModel));

        // Interrupts the animation after 1, 8, 15 and so on up to 57 frames. The numbers are odd
        // and even in turn, so jumps forward to turn 4 and back to the previous turn alternate.
        for (var frames = 1; frames < 60; frames += 7)
        {
            host.Click("NextAction");
            host.Step(frames);
            // A jump makes a new controller. Waiting for a different one keeps the wait from
            // ending on the old battle, which may be at rest already.
            var before = Replay;
            host.Click(frames % 2 == 0 ? "PreviousTurn" : "Turn4/LeftSide/button");
            host.WaitUntil(() => Replay != before && RestsAtADecision && Panel.turnCount == Replay.runtimeModel.turnCount, "the jump is over");
        }
        host.Click("Turn3/RightSide/button");
        host.Wait(2);
        Assert.Equal(played, Fighter.StateOf(Replay.runtimeModel));
        // The pause and the speed of 4 were set before the jumps and must survive them.
        Assert.Equal((3, 1, false, 4), (Panel.turnCount, Panel.playerCount, Panel.isAutoPlay, Clock.TimeScale));
        // The hands on the screen must hold the model's cards in the same order, for each player.
        Assert.All(Replay.runtimeModel.players, static player =>
            Assert.Equal(player.cardControl.hands.Values, Panel.CardsOf(player.playerIndex).handPanel.currentCards.Select(static widget => widget.card)));
    }

    [Fact]
    public void AnnouncementsFromBeforeAJumpDoNotComeBack()
    {
        ReplayScene.Show(SampleReplays.Source(seed: 2), turn: 1);
        var rows = CutinManager.Instance.GetCutinPanel(useTop: true);
        // Jumps only when a row is up, as an empty list at the end would otherwise prove nothing.
        host.WaitUntil(() => RestsAtADecision && rows.cutInList.Count > 0, "turn 1 is announced");
        host.Click("Turn3/RightSide/button");
        host.WaitUntil(static () => RestsAtADecision, "the jump is over");
        host.Wait(GameDefinitions.Instance.CUTIN_SHOW_TIME * 2);
        Assert.Empty(rows.cutInList);
    }

    [Fact]
    public void AHeldCardIsExplainedUntilItIsLetGo()
    {
        ReplayScene.Show(SampleReplays.Source(seed: 2), turn: 1);
        host.WaitUntil(static () => RestsAtADecision, "turn 1 has begun");
        var widget = Panel.CardsOf(1).handPanel.currentCards.Last();
        // Presses without letting go; the explanation must be there while the card is held and
        // gone soon after the release.
        host.Press(HeadlessHost.MiddleOf(widget.Object));
        host.Step(2);
        var info = host.Find<BattlePopupInfoPanel>();
        Assert.Equal((true, widget.card!.cardBaseExcel!.cardName), (info.AnyPanelActivated, info.cardInfoPanel.nameText.Content));
        host.Release();
        host.Wait(0.5);
        Assert.False(info.AnyPanelActivated);
    }

    [Theory]
    [InlineData("unknown input")]
    [InlineData("no end")]
    [InlineData("no cards")]
    [InlineData("unknown hero")]
    public void ADamagedRecordIsRefusedBeforeTheScreenChanges(string damage)
    {
        var source = SampleReplays.Source(seed: 2);
        // Each case spoils one thing in the record: an input's class name, the last input, all
        // cards of player 1, or a hero's card ID.
        var record = source.completeReplay;
        if (damage == "unknown input") record.piaList[5].className = "Nonsense";
        if (damage == "no end") record.piaList.Remove(record.piaList.Keys.Last());
        if (damage == "no cards") record.cardDatas.RemoveAll(static card => card.recordPlayerIndex == 1);
        if (damage == "unknown hero") record.cardDatas.Find(static card => card.recordType == EBattleRecordCardType.Character)!.cardId = -7;

        Assert.False(BattleBridgeController.Instance.StartReplay(source));
        // No controller may exist after the refusal, which shows that the record was checked
        // before a battle was set up.
        Assert.Null(ClientBattleControllerBase.Instance);
        host.TakeErrors();
    }
}
