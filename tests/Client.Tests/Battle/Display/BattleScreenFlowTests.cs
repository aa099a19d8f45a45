/*
 * Runs a four-seat local battle with AI controllers and checks what the player's screen shows as
 * turns begin and the battle ends. The constructor builds the stage and starts the battle from a
 * fixed seed, so each test begins at the opening and steps the shared host until the part it needs
 * is there. Tests act on the battle through its models or queued inputs, then read the texts and
 * panels that result.
 */
using Engine;
using Morvia.Game.Entity;

namespace ZarnGame;

/// <summary>The start and the end of a real local battle, with the player's screen around the board.</summary>
public sealed class BattleScreenFlowTests : IDisposable
{
    /// <summary>
    /// Limit in frames for each wait: 1800.
    /// </summary>
    private const int MostFrames = 60 * 30;

    private readonly HeadlessHost host = new(960, 540);
    private readonly ClientLocalAIBattleController battle = new();

    public BattleScreenFlowTests()
    {
        LocalBattleScene.MakeStage(new SceneObject("Canvas", rect: true).AddComponent<Canvas>());
        RandomGenerator.RunWith(new SeededRandom(3), () => LocalBattleScene.Start(battle, new RandomSetup(Players: 4).Make()));
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void TheTurnsOwnManaFliesAndTheScreenLeavesAtTheEnd()
    {
        var panel = host.Find<BattleInputPanel1>();
        host.WaitUntil(() => panel.isNotPlayingTurnStart, "the first banner's end", MostFrames);
        host.Step(2);
        Assert.Equal($"+{ManaExcelManager.Instance.GetManaGained(1)}", host.Find<ValueDisplayer>().value.Content);
        host.Wait(3);

        // Seats 0 and 2 both ask to concede, which is to end the battle without playing it out.
        battle.EnqueuePlayerInputAction(new ConcedePIAction(0, EConcedeAction.WantToConcede));
        battle.EnqueuePlayerInputAction(new ConcedePIAction(2, EConcedeAction.WantToConcede));
        var screen = panel.animCallBack.GetComponent<CanvasGroup>()!;
        // Faded out is not enough: the screen must also stop catching hits, or it would still
        // cover the board for the mouse.
        host.WaitUntil(() => screen is { Alpha: 0, BlocksHits: false }, "a free view of the board", MostFrames);
    }

    [Fact]
    public void BonusesCountInTheManaOfThisTurnAndOfTheNext()
    {
        var panel = host.Find<BattleInputPanel1>();
        host.WaitUntil(() => panel.playerInfoRootPanel.playerInfoPanels.Count == 4, "the players' blocks", MostFrames);
        // The buff goes into both models, and before the first turn's start has played, so that
        // the first gain already counts it.
        foreach (var model in (BattleModel[])[battle.dataModel, battle.runtimeModel])
            model.players[0].buffCarrier.AddPlayerPassiveBuff(new AdditionalManaPerTurnBuff(new() { intParam = 5 }, 0));
        host.WaitUntil(() => panel.isNotPlayingTurnStart, "the first banner's end", MostFrames);
        host.Step(2);
        // The table's gain for turn 1 plus the buff's 5. The flying number and the text at the
        // hand must both show this sum.
        var mana = $"+{ManaExcelManager.Instance.GetManaGained(1) + 5}";
        Assert.Equal(mana, host.Find<ValueDisplayer>().value.Content);
        host.Wait(1);
        Assert.Equal(mana, panel.handPanelV3._manaGainText!.Content);
    }

    [Fact]
    public void NobodyWaitsForAnAbsentPlayerWhoIsOut()
    {
        var blocks = host.Find<BattleInputPanel1>().playerInfoRootPanel.playerInfoPanels;
        host.WaitUntil(() => blocks.Count == 4, "the players' blocks", MostFrames);
        // Seat 1 is dead before both seats are declared absent, so the message may name seat 2
        // alone.
        blocks[1].ownerPlayer.status = EPlayerStatus.Death;
        battle.SetAbsentPlayers([1, 2]);
        host.Wait(0.5);
        Assert.NotNull(host.FindText($"{battle.battleSetting.playerInfoList[2].playerAccountName} has lost the connection. "
            + "The battle goes on without them until they are back."));
    }

    [Fact]
    public void TheTurnsBannerDoesNotHideAnOpenQuestion()
    {
        var panel = host.Find<BattleInputPanel1>();
        // The popup opens before the turn's start is over, so the banner finds it already there.
        OverlapUIManager.Instance.PopupDirectly<InformationDetailPopup>();
        host.WaitUntil(() => panel.isNotPlayingTurnStart, "the turn's start", MostFrames);
        Assert.Null(OverlapUIManager.Instance.GetComponentInChildren<TurnStartEffect>());
    }
}
