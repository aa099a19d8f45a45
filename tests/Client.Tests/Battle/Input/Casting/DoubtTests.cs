/*
 * Plays battles in a headless host by clicks, to check that a doubtful card is first met with a
 * warning and goes through only when the player insists. Most of the work is preparation: the
 * state that makes the card deadly or useless is written to both dataModel and runtimeModel, and
 * where the hand must show the change it is refreshed before the first card is picked up. The
 * tests then read the warning with FindText and the step of the input from
 * bottomArea.currentState. Where the card must really have been played, they wait for CardsUsed in
 * the log of runtimeModel to reach 1.
 */
using Engine;
using static ZarnGame.BattleFixture;

namespace ZarnGame;

/// <summary>A card that would do nothing, or kill its own player, is questioned once.</summary>
public class DoubtTests
{
    private const int WildFire = 76;
    private const int DonkeyKick = 202;

    [Fact]
    public void WhoeverWouldKillThemselvesIsWarnedOnce()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Missile);
        battle.SetSimplifiedMode(EBattelControlSimplifiedMode.TotalSimplified);
        MakeRich(battle);
        var own = battle.runtimeModel.players[0];
        // Only the coordinate is kept, not the slot, because PutBesideTheDying looks the place up
        // again in each model.
        var beside = battle.dataModel.mapData.getSlot(own.Place)!.neighborSlot.Values.First().GetCoordinate();
        PutBesideTheDying(battle, beside, static () => new BasicBombNPC(cardId: 1, cardLevel: 1));
        var panel = host.Find<BattleInputPanel1>();
        panel.RefreshUI(EUIType.Hand);
        host.Wait(0.5);
        host.Click(panel.handPanelV3.currentHandCards.Values[0].Object);
        // The point is worked out once and used for both clicks, so the second is a plain
        // repetition of the first.
        var place = PointOf(battle.GetDisplaySlot(own.Place.x, own.Place.y)!);
        host.Click(place);
        host.Wait(0.5);
        host.FindText("You would not survive that. Click again to play it anyway.");
        // The first click must leave the card in hand and still waiting for its target; the second
        // one is seen by the state moving on.
        Assert.Equal(EBattleBState.CardDistance, panel.bottomArea.currentState);
        host.Click(place);
        host.Wait(0.3);
        Assert.NotEqual(EBattleBState.CardDistance, panel.bottomArea.currentState);
    }

    [Fact]
    public void TheWarningKnowsTheWalkThatACardBringsAbout()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, RemoteDice);
        battle.SetSimplifiedMode(EBattelControlSimplifiedMode.TotalSimplified);
        var own = battle.runtimeModel.players[0];
        // Index 1 is the second slot of the walk, so a throw of 3 passes the trap and a throw of 1
        // stops before it. With 1 life left, the first is deadly and the second isn't.
        var ahead = MapDistanceComputer.GetAllowPosition(battle.runtimeModel.mapData, own.Place, own.currentDirection, new(EDistanceRule.Front_NoSelf, 2));
        PutBesideTheDying(battle, ahead[1].GetCoordinate(), static () => new TrapFireModifyNPC(new(EDamageSourceType.TrapFire) { originValue = 300 }, 3));
        var panel = host.Find<BattleInputPanel1>();
        host.Click(panel.handPanelV3.currentHandCards.Values[0].Object);
        host.Wait(0.5);
        host.Click(PointOf(battle.GetDisplaySlot(own.Place.x, own.Place.y)!));
        host.Wait(1);

        Choose(3);
        host.FindText("You would not survive that. Click again to play it anyway.");
        Assert.Equal(EBattleBState.CardSpec_RemoteDice, panel.bottomArea.currentState);
        // Another number after the warning is a new choice, not a confirmation. A single click is
        // enough for it, as this walk doesn't reach the trap.
        Choose(1);
        Assert.Equal(EBattleBState.PlayerIdle, panel.bottomArea.currentState);

        // Steps count from 1 and the buttons from 0, so Choose(3) clicks steps[2]. The wait at the
        // end lets the asserts after a call see the state that the click led to.
        void Choose(int steps)
        {
            host.Click(host.Find<StepControlPanelGai>().steps[steps - 1]);
            host.Wait(1);
        }
    }

    /// <summary>Quests and scores count every card, whatever it does.</summary>
    [Fact]
    public void ACardThatWouldDoNothingIsPlayedByASecondClick()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Missile);
        battle.SetSimplifiedMode(EBattelControlSimplifiedMode.TotalSimplified);
        MakeRich(battle);
        var panel = host.Find<BattleInputPanel1>();
        panel.RefreshUI(EUIType.Hand);
        host.Wait(0.5);
        host.Click(panel.handPanelV3.currentHandCards.Values[0].Object);
        // Looks for a slot that the card's own check accepts but CanAimAt turns down; only there
        // is the click allowed and yet doubtful. The search has to come after the card is picked
        // up, because CheckAim reads the current card.
        var empty = battle.slotBehaTable.Values.SelectMany(static row => row.Values).First(slot =>
            CheckAim(panel, slot).IsGeneralSuccsess() && !CanAimAt(panel, slot));
        host.Click(PointOf(empty));
        host.FindText("That would do nothing there. Click again to play it anyway.");
        Assert.Equal(EBattleBState.CardDistance, panel.bottomArea.currentState);
        host.Wait(0.5);
        host.Click(PointOf(empty));
        host.WaitUntil(() => battle.runtimeModel.logger.GetIntLog(ELogType.CardsUsed, 0) == 1, "the card is played", MostFrames);
    }

    [Fact]
    public void ARivalToWhomACardDoesNothingIsHitByASecondClick()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, WildFire);
        MakeRich(battle);
        // Set after MakeRich, so that the zero stands whatever mana was dealt out before.
        foreach (var model in (BattleModel[])[battle.dataModel, battle.runtimeModel]) model.players[1].currentMana = 0;
        var panel = host.Find<BattleInputPanel1>();
        panel.RefreshUI(EUIType.Hand);
        host.Wait(0.5);
        host.Click(panel.handPanelV3.currentHandCards.Values[0].Object);
        host.Wait(0.5);
        host.FindText("Nobody within reach would be affected.");
        // The state is checked before each click. In the second round this proves that the first
        // click on the pointless rival only raised the doubt and left the choice open; the card
        // may go only after the second.
        for (var click = 0; click < 2; click++)
        {
            Assert.Equal(EBattleBState.ChooseCharacterOverHead, panel.bottomArea.currentState);
            // The button is looked up afresh in each round, and only one marked as pointless will
            // do, so the test can't pass by hitting a player whom the card would affect.
            host.Click(host.World.AllObjects().First(static thing =>
                thing.ActiveInHierarchy && thing.GetComponent<BattlePlayerSelectOptionGaiForOverHead>() is { IsPointless: true }));
            host.Wait(0.5);
        }
        host.WaitUntil(() => battle.runtimeModel.logger.GetIntLog(ELogType.CardsUsed, 0) == 1, "the card is played", MostFrames);
    }

    /// <summary>
    /// No target is clicked for these cards. Picking one up brings the question with btnUse, which
    /// carries the warning itself, so one confirmation plays the card.
    /// </summary>
    [Theory]
    [InlineData(DonkeyKick)]
    [InlineData(TwoGoodBoys)]
    public void AnAttackOnNobodyIsPlayedAfterAWarning(int card)
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, card);
        battle.SetSimplifiedMode(EBattelControlSimplifiedMode.TotalSimplified);
        var panel = host.Find<BattleInputPanel1>();
        MakeRich(battle);
        panel.RefreshUI(EUIType.Hand);
        host.Wait(0.5);
        var attack = panel.handPanelV3.currentHandCards.Values[0];
        host.Click(attack.Object);
        host.WaitUntil(() => host.IsShown("btnUse"), "the question");
        host.FindText($"{attack.card!.GetName()} would do nothing now. Play it anyway?");
        Confirm(host);
        host.WaitUntil(() => battle.runtimeModel.logger.GetIntLog(ELogType.CardsUsed, 0) == 1, "the card is played", MostFrames);
    }

    /// <summary>
    /// Asks the current card whether it may be used with an input aimed at the slot. A card must be
    /// picked up and the panel must have its executor, or the call fails on null.
    /// </summary>
    private static GameOPResultCode CheckAim(BattleInputPanel1 panel, MapSlotBehavior slot) =>
        panel.bottomArea.currentCard!.checkUsingForKestrade(panel.inputExecutor!.controller, InputAt(panel, slot));

    /// <summary>
    /// Leaves player 0 with 1 life in both models and puts an NPC owned by that player on the given
    /// slot. The factory runs once per model, so each model gets an NPC of its own, tied to its own
    /// player object. The place must exist on the map.
    /// </summary>
    private static void PutBesideTheDying(ClientBattleControllerBase battle, MapSlotCoordinate place, Func<NPCBase> make)
    {
        foreach (var model in new[] { battle.dataModel, battle.runtimeModel })
        {
            model.players[0].currentLife = 1;
            var npc = make();
            npc.ownerPlayer = model.players[0];
            model.mapData.getSlot(place)!.slotNPC = npc;
        }
    }
}
