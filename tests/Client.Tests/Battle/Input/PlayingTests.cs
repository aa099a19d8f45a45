/*
 * Plays local battles through clicks, drags and keys in a HeadlessHost and checks what the panel
 * shows and what the battle makes of it. StartBattle seeds the random generator, gives the player
 * a deck of one card and returns once that player is asked. A battle keeps two models, dataModel
 * and runtimeModel, so tests that arrange mana, places or cards usually write to both and then
 * refresh the hand. The helpers at the end turn the state of the battle into conditions such as
 * IsAsked and slots into screen points.
 */
using System.Numerics;
using Engine;

namespace ZarnGame;

/// <summary>A person plays with the mouse, as in the game.</summary>
public class PlayingTests
{
    /// <summary>
    /// These numbers are card ids. StartBattle fills the whole deck with one of them, so a test
    /// knows which card it will find at any place of the hand.
    /// </summary>
    private const int AboutFace = 5;
    private const int Banana = 9;
    private const int Missile = 2;
    private const int WildFire = 76;
    private const int MasterBuilder = 83;
    private const int Pickpocket = 80;
    private const int PocketAngel = 14;
    private const int RemoteDice = 6;
    private const int DestinyDice = 62;
    private const int SwapSeats = 34;
    private const int WreckingBall = 38;
    private const int BottleRocket = 211;
    private const int TwoGoodBoys = 56;
    private const int DonkeyKick = 202;

    /// <summary>At forks, and when something can be built.</summary>
    private static readonly string[] Buttons = ["btnUp", "btnDown", "btnLeft", "btnRight", "btnNo"];

    /// <summary>
    /// 3600 frames, for waits that may span a walk, the showing of a card or the turns of rivals.
    /// </summary>
    private const int MostFrames = 60 * 60;

    /// <summary>
    /// A throw that was taken moves the battle out of AcceptInputAction or passes the turn on, and
    /// either makes IsAsked false.
    /// </summary>
    [Fact]
    public void AThrowOfTheDiceEndsTheOwnAction()
    {
        using var host = new HeadlessHost();
        StartBattle(host, Banana);
        host.Click("btnDiceMain");
        host.WaitUntil(() => !IsAsked(), "the throw");
    }

    /// <summary>In the fourth round the hero's skill gets ready first.</summary>
    [Fact]
    public void DiceThatLightUpCanBeThrownAtOnce()
    {
        using var host = new HeadlessHost(960, 540);
        var battle = StartBattle(host, Banana);
        var panel = host.Find<BattleInputPanel1>();
        for (var round = 1; round <= 4; round++)
        {
            // Waits for the button and not for the model, since the button is what a player goes
            // by. The click follows with no pause, so dice that light up too early would lose it.
            host.WaitUntil(() => panel.bottomArea.diceArea.btnDiceMain.interactable, $"the dice light up in round {round}", MostFrames);
            // The counter starts at 1 and has to grow by one from each own turn to the next.
            Assert.Equal(round, battle.runtimeModel.turnCount);
            host.Click("btnDiceMain");
            host.Wait(0.2);
            // A button that is still lit after 0.2 seconds means that the click was lost.
            Assert.False(panel.bottomArea.diceArea.btnDiceMain.interactable, $"The throw of round {round} wasn't taken");
            // The second condition is needed at forks: the turn doesn't pass on there until
            // somebody answers.
            host.WaitUntil(() => battle.runtimeModel.currentPlayerIndex != 0 || Buttons.Any(host.IsShown), "the walk's end", MostFrames);
            // One walk can ask several times, so this goes on until no button is left. If btnUp
            // and btnLeft are both shown, btnUp is taken, as it comes first in Buttons. The pause
            // of a second gives the next question time to come up.
            while (Buttons.FirstOrDefault(host.IsShown) is { } button)
            {
                host.Click(button);
                host.Wait(1);
            }
        }
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void WhoeverOnlyThrowsGetsToTheEnd(int seed)
    {
        using var host = new HeadlessHost(960, 540);
        var battle = StartBattle(host, Banana, seed);
        // Counts passes of the loop, which sets the rhythm of the clicks and also the limit.
        var frames = 0;
        while (battle.runtimeModel.modelState != EBattleModelState.Finish)
        {
            // Buttons are looked for in passes 0, 30, 60 and the dice in 15, 45, 75. That leaves
            // time for a click to take effect before the other kind is tried.
            if (frames % 30 == 0 && Buttons.FirstOrDefault(host.IsShown) is { } button) host.Click(button);
            else if (frames % 30 == 15 && IsAsked()) host.Click("btnDiceMain");
            else host.Step();
            // 36000 passes are the limit. Without it a battle that waits for something no click
            // here can answer would keep the test running for ever.
            Assert.True(++frames < 60 * 60 * 10, $"The battle stands still in turn {battle.runtimeModel.turnCount}");
        }
        // The finished battle must not leave a window behind that still wants a confirmation.
        host.WaitUntil(() => !host.IsShown("btnConfirm"), "an end without questions");
    }

    [Fact]
    public void ACardIsChosenAimedAndPlayed()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Banana);
        var panel = host.Find<BattleInputPanel1>();
        var card = panel.handPanelV3.currentHandCards.Values[0];
        // Worked out before the card is played, while its cost can still be set against the full
        // mana.
        var manaLeft = panel.inputExecutor!.ownPlayer.currentMana - card.card!.GetCost();

        host.Click(card.Object);
        Assert.Equal(EBattleBState.CardDistance, panel.bottomArea.currentState);
        // Takes the first slot that the open card accepts, so the test needs no knowledge of the
        // map. The card has to be chosen before this, because CanAimAt reads the panel's current
        // card and its input.
        var target = battle.slotBehaTable.Values.SelectMany(static row => row.Values).First(slot => CanAimAt(panel, slot));
        host.Click(PointOf(target));
        Assert.Equal(EBattleBState.CardArea, panel.bottomArea.currentState);
        Confirm(host);

        // The slot is looked up in the runtimeModel at each check, because target is only its
        // counterpart on the board.
        host.WaitUntil(() => battle.runtimeModel.mapData.getSlot(target.x, target.y)!.slotNPC is BananaNPC, "the banana");
        Assert.Equal(manaLeft, panel.inputExecutor.ownPlayer.currentMana);
        // A card doesn't use up the turn: the same player is asked again, with no card open.
        host.WaitUntil(IsAsked, "the next question", MostFrames);
        Assert.Equal(EBattleBState.PlayerIdle, panel.bottomArea.currentState);
    }

    [Theory]
    [InlineData(Banana)]
    [InlineData(RemoteDice)]
    public void OnlyASecondClickBesideTheTargetsGivesTheCardUp(int card)
    {
        using var host = new HeadlessHost();
        StartBattle(host, card);
        var panel = host.Find<BattleInputPanel1>();
        // A point that is no target for either card, so a click there counts as a miss.
        var sky = host.At(1650, 500);
        host.Click(panel.handPanelV3.currentHandCards.Values[0].Object);
        host.Wait(1);
        // The state is only remembered, not named, because the two cards don't have to open in the
        // same one.
        var aiming = panel.bottomArea.currentState;
        Assert.NotEqual(EBattleBState.PlayerIdle, aiming);

        host.Click(sky);
        host.Wait(1);
        // The first miss is forgiven: the card stays open just as it was.
        Assert.Equal(aiming, panel.bottomArea.currentState);

        host.Click(sky);
        host.Wait(1);
        Assert.Equal(EBattleBState.PlayerIdle, panel.bottomArea.currentState);
    }

    [Fact]
    public void ARivalJustOutOfReachIsRefusedWithTheWayToHitThem()
    {
        // Has to agree with the range of the card Missile, since the search below builds its rings
        // from this number.
        const int MissileReach = 7;
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Missile);
        MakeRich(battle);
        var panel = host.Find<BattleInputPanel1>();
        var own = panel.inputExecutor!.ownPlayer.Place;
        // Finds a slot eight steps away with a neighbour seven steps away. From (10, 10), for
        // example, (14, 14) is 4 + 4 = 8 steps off and (13, 14) is 7, so the missile misses the
        // rival but could land beside them.
        var place = battle.dataModel.mapData.GetAllSlots().First(slot =>
            StepsTo(slot) == MissileReach + 1 && slot.neighborSlot.Values.Any(neighbor => StepsTo(neighbor) == MissileReach));
        // Each model gets its own slot object, looked up by coordinates, so that the two models
        // don't come to share one.
        foreach (var model in new[] { battle.dataModel, battle.runtimeModel }) model.players[1].currentSlot = model.mapData.getSlot(place.x, place.y);
        // Mana and places were changed without the panel's knowledge, so the hand is told to look
        // at them again before the click.
        panel.RefreshUI(EUIType.Hand);
        host.Wait(0.5);
        host.Click(panel.handPanelV3.currentHandCards.Values[0].Object);
        host.Click(PointOf(battle.GetDisplaySlot(place.x, place.y)!));
        // A long pause on purpose: the hint belongs to the open card and must still stand there
        // after five seconds.
        host.Wait(5);
        Assert.Equal(
            (EBattleBState.CardDistance, Localizer.GetLocalization("BattleScreen", "HitFromBeside")),
            (panel.bottomArea.currentState, host.Find<BattleCardControlArea>().cardView.promptText.Content));

        // Steps go along the two axes, so the distance is the sum of both differences.
        int StepsTo(MapGridSlot slot) => Math.Abs(slot.x - own.x) + Math.Abs(slot.y - own.y);
    }

    /// <summary>
    /// The first click on a deadly target only brings the warning and leaves the card open; the
    /// second click on the same place carries it out.
    /// </summary>
    [Fact]
    public void WhoeverWouldKillThemselvesIsWarnedOnce()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Missile);
        // In this mode the click on a slot decides by itself, without the Confirm that follows the
        // aiming in other tests.
        battle.SetSimplifiedMode(EBattelControlSimplifiedMode.TotalSimplified);
        MakeRich(battle);
        var own = battle.runtimeModel.players[0];
        var beside = battle.dataModel.mapData.getSlot(own.Place)!.neighborSlot.Values.First().GetCoordinate();
        // With one life left and a bomb on the neighbouring slot, a missile on the own slot is
        // deadly.
        PutBesideTheDying(battle, beside, static () => new BasicBombNPC(cardId: 1, cardLevel: 1));
        var panel = host.Find<BattleInputPanel1>();
        panel.RefreshUI(EUIType.Hand);
        host.Wait(0.5);
        host.Click(panel.handPanelV3.currentHandCards.Values[0].Object);
        var place = PointOf(battle.GetDisplaySlot(own.Place.x, own.Place.y)!);
        host.Click(place);
        host.Wait(0.3);
        host.FindText("You would not survive that. Click again to play it anyway.");
        Assert.Equal(EBattleBState.CardDistance, panel.bottomArea.currentState);
        host.Click(place);
        host.Wait(0.3);
        Assert.NotEqual(EBattleBState.CardDistance, panel.bottomArea.currentState);
    }

    /// <summary>
    /// Here the danger lies in the walk and not in the card itself: RemoteDice sets the number, and
    /// only some numbers lead over the trap.
    /// </summary>
    [Fact]
    public void TheWarningKnowsTheWalkThatACardBringsAbout()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, RemoteDice);
        battle.SetSimplifiedMode(EBattelControlSimplifiedMode.TotalSimplified);
        var own = battle.runtimeModel.players[0];
        // Gives the slots ahead up to two steps, without the player's own. ahead[0] is one step
        // away and ahead[1] two.
        var ahead = MapDistanceComputer.GetAllowPosition(battle.runtimeModel.mapData, own.Place, own.currentDirection, new(EDistanceRule.Front_NoSelf, 2));
        // A trap on the second slot does 300 damage to a player with one life. A 3 leads across
        // it, a 1 stops short of it.
        PutBesideTheDying(battle, ahead[1].GetCoordinate(), static () => new TrapFireModifyNPC(new(EDamageSourceType.TrapFire) { originValue = 300 }, 3));
        var panel = host.Find<BattleInputPanel1>();
        host.Click(panel.handPanelV3.currentHandCards.Values[0].Object);
        host.Wait(0.5);
        host.Click(PointOf(battle.GetDisplaySlot(own.Place.x, own.Place.y)!));
        host.Wait(1);

        Choose(3);
        host.FindText("You would not survive that. Click again to play it anyway.");
        Assert.Equal(EBattleBState.CardSpec_RemoteDice, panel.bottomArea.currentState);
        // A 1 is harmless, so it needs no second click, even though the 3 has just been warned
        // about.
        Choose(1);
        Assert.Equal(EBattleBState.PlayerIdle, panel.bottomArea.currentState);

        void Choose(int steps)
        {
            // The array starts at zero: the number 3 is steps[2].
            host.Click(host.Find<StepControlPanelGai>().steps[steps - 1]);
            host.Wait(1);
        }
    }

    /// <summary>
    /// Leaves player 0 with one life and puts an NPC of theirs on the given slot, in both models.
    /// make runs once for each model, so that each has an NPC of its own and a change to one
    /// doesn't show up in the other.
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

    /// <summary>
    /// With nobody on the slot there is no one to hit from beside, so the plain message about the
    /// distance has to come instead of that hint.
    /// </summary>
    [Fact]
    public void AnEmptySlotOutOfReachIsJustTooFar()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Missile);
        MakeRich(battle);
        var panel = host.Find<BattleInputPanel1>();
        var (map, own) = (battle.dataModel.mapData, panel.inputExecutor!.ownPlayer.Place);
        // Read from the card itself, so the test follows if the card's range changes.
        var reach = panel.handPanelV3.currentHandCards.Values[0].card!.GetDistance().range;
        // The rival stands in reach, so there are lit slots, and the missile's blast reaches beyond them.
        var rival = map.GetAllSlots().First(slot => own.DistanceTo(slot.GetCoordinate()) == reach);
        foreach (var model in new[] { battle.dataModel, battle.runtimeModel }) model.players[1].currentSlot = model.mapData.getSlot(rival.x, rival.y);
        // The rival stands exactly at the limit, so a neighbour that is farther away lies just
        // outside it. The search relies on the rival's slot having one.
        var empty = rival.neighborSlot.Values.First(slot => own.DistanceTo(slot.GetCoordinate()) > reach);
        panel.RefreshUI(EUIType.Hand);
        host.Wait(0.5);
        host.Click(panel.handPanelV3.currentHandCards.Values[0].Object);
        host.Click(PointOf(battle.GetDisplaySlot(empty.x, empty.y)!));
        host.Wait(0.5);
        Assert.Equal(
            GameOPResultCode.BattleCard_DistanceNotViable.getDisplayString(), host.Find<LifeTimeMessageWithPositionPanel>().messageText.Content);
    }

    [Theory]
    [InlineData(Banana)]
    [InlineData(RemoteDice)]
    [InlineData(Pickpocket)]
    public void ADoubleClickOnTheDiceClosesACardAndTheNextClickThrows(int card)
    {
        using var host = new HeadlessHost();
        StartBattle(host, card);
        var panel = host.Find<BattleInputPanel1>();
        var dice = HeadlessHost.MiddleOf(panel.bottomArea.diceArea.btnDiceMain.Object);
        host.Click(panel.handPanelV3.currentHandCards.Values[0].Object);
        host.Wait(0.5);
        Assert.NotEqual(EBattleBState.PlayerIdle, panel.bottomArea.currentState);

        // Both clicks hit the dice within a moment while a card is open. They have to be used up
        // by closing it; if the second went through, it would throw the dice unasked.
        host.Click(dice);
        host.Wait(0.1);
        host.Click(dice);
        host.Wait(0.5);
        Assert.Equal((EBattleBState.PlayerIdle, true), (panel.bottomArea.currentState, IsAsked()));
        // The clicks must not have opened a window either.
        Assert.Null(OverlapUIManager.Instance.currentPopup);
        // With the card closed and a pause behind it, the same click is now meant for the dice.
        host.Click(dice);
        host.WaitUntil(() => !IsAsked(), "the throw");
    }

    /// <summary>
    /// Two players on one slot can't be told apart by a click on it, so the panel has to ask. The
    /// rest of a double click must not answer that question.
    /// </summary>
    [Fact]
    public void ADoubleClickOnTwoPlayersOnlyAsksWhichOne()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, RemoteDice);
        // Inside one model both players may share a slot object; the loop keeps the models apart.
        foreach (var model in new[] { battle.dataModel, battle.runtimeModel }) model.players[1].currentSlot = model.players[0].currentSlot;
        var panel = host.Find<BattleInputPanel1>();
        host.Click(panel.handPanelV3.currentHandCards.Values[0].Object);
        host.Wait(0.5);
        // In front of their feet.
        var slot = PointOf(battle.GetDisplaySlot(battle.runtimeModel.players[0].Place.x, battle.runtimeModel.players[0].Place.y)!) - new Vector2(0, 20);
        host.Click(slot);
        var question = host.Find<PlayerSelectPanelGai>();
        // This click and the next come right after the question has opened, so neither may count,
        // not even the one on its button.
        host.Click(slot);
        host.Click(question.useBtn.Object);
        host.Wait(1);
        // After a second the question is still open and the card still seeks its player; only the
        // next click on the button is an answer.
        Assert.Equal((true, EBattleBState.ChooseCharacterOverHead), (question.IsOpen, panel.bottomArea.currentState));
        host.Click(question.useBtn.Object);
        host.WaitUntil(() => panel.bottomArea.currentState == EBattleBState.CardSpec_RemoteDice, "the choice of a number");
    }

    /// <summary>
    /// Unlike a click on a shared slot, one on a figure says which player is meant, so no question
    /// comes in between.
    /// </summary>
    [Fact]
    public void AClickOnOneOfTwoFiguresMeansThatPlayer()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, RemoteDice);
        var slot = battle.GetDisplaySlot(battle.runtimeModel.players[0].Place.x, battle.runtimeModel.players[0].Place.y)!;
        foreach (var model in new[] { battle.dataModel, battle.runtimeModel }) model.players[1].currentSlot = model.players[0].currentSlot;
        // The loop above changed only the models. The figure has to be moved by hand, or it would
        // still stand on its old slot.
        battle.GetCharacter(1)!.SetToZarnGamePosition(slot.x, slot.y);
        var panel = host.Find<BattleInputPanel1>();
        host.Click(panel.handPanelV3.currentHandCards.Values[0].Object);
        host.Wait(1);
        // Starts from the head and goes 30 down, so the click lands on the rival's body and not on
        // the slot.
        host.Click(ScreenPoints.FromWorld(battle.GetCharacter(1)!.headPos.Position, Camera.Main) - new Vector2(0, 30));
        host.WaitUntil(() => panel.bottomArea.currentState == EBattleBState.CardSpec_RemoteDice, "the choice of a number");
        Assert.Equal(1, panel.bottomArea.usingCardInput!.targetPlayerIndex);
    }

    /// <summary>The numbers on the board are those of whoever will throw, and count what lies on their way.</summary>
    [Fact]
    public void WhoeverChoosesARivalsThrowSeesWhereItLeads()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, RemoteDice);
        ClientDataController.Instance.clientLocalData.showDestination = true;
        var rival = battle.runtimeModel.players[1];
        // Seven slots are needed for six numbers, since the banana shifts each of them by one.
        var ahead = MapDistanceComputer.GetAllowPosition(
            battle.runtimeModel.mapData, rival.Place, rival.currentDirection, new(EDistanceRule.Front_NoSelf, 7));
        // The banana lies on the first slot ahead of the rival and carries whoever steps on it one
        // slot farther.
        new CreateNPCAtPosDA(ahead[0].GetCoordinate(), new BananaNPC(new DamageData()), 0, 1).ExcuteOutside(battle.dataModel);
        battle.CreateStepNumbers();
        host.Wait(0.1);
        // The player's own numbers, kept to check that they return once the card is given up.
        var own = StepNumbers(battle);

        var panel = host.Find<BattleInputPanel1>();
        host.Click(panel.handPanelV3.currentHandCards.Values[0].Object);
        host.Wait(0.5);
        host.Click(PointOf(battle.GetDisplaySlot(rival.Place.x, rival.Place.y)!));
        host.WaitUntil(() => panel.bottomArea.currentState == EBattleBState.CardSpec_RemoteDice, "the choice of a number");
        host.Wait(0.5);
        // Because of the banana a 1 leads to ahead[1] and a 6 to ahead[6]. Leaving out ahead[0]
        // and taking six gives just these slots, paired with Step_1 to Step_6.
        Assert.Equal(ahead.Skip(1).Take(6).Select(static (slot, i) => (slot.GetCoordinate(), $"Step_{i + 1}")), StepNumbers(battle));

        host.PressBack();
        host.Wait(0.5);
        Assert.Equal(own, StepNumbers(battle));
    }

    /// <summary>Rivals play on while this device still shows their cards, so their throw is often there before anybody is asked again.</summary>
    [Theory]
    [InlineData(AboutFace)]
    [InlineData(Banana)]
    [InlineData(SwapSeats)]
    public void AThrowThatFollowsACardAtOnceEndsOnItsNumber(int card)
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, card);
        MakeRich(battle);
        ClientDataController.Instance.clientLocalData.showDestination = true;
        battle.CreateStepNumbers();
        var player = battle.runtimeModel.players[0];
        // The next slot in the direction of the walk, so a card that changes the board changes the
        // way of the throw that follows.
        var next = player.currentSlot!.neighborSlot[player.currentDirection];
        var use = InputFor(player.cardControl.hands[0], player, battle.GetDisplaySlot(next.x, next.y)!);
        // SwapSeats needs the rival as its target; the other cards are aimed at the player.
        use.targetPlayerIndex = card == SwapSeats ? 1 : 0;
        RollDicePIAction dice = new(0);
        // Both actions are queued in one go, so the throw is already waiting while the card is
        // still being shown.
        battle.EnqueuePlayerInputActionList([new UseCardPIAction(0, use), dice]);
        host.WaitUntil(() => battle.pastPIAQueue.Contains(dice), "the throw", MostFrames);
        host.Wait(0.1);

        // The last step in the queue tells where the walk ends. A throw of 4 must therefore have
        // Step_4 on that slot, counted from where and in which direction the card left the player.
        var end = battle.displayActionQueue.OfType<MoveOneStepDA>().Last().toSlot.GetCoordinate();
        // Makes sure that the card was really played: if it were refused, the throw alone could
        // still end on its number.
        Assert.Equal(1, battle.runtimeModel.logger.GetIntLog(ELogType.CardsUsed, 0));
        Assert.Contains((end, $"Step_{dice.diceList.Sum()}"), StepNumbers(battle));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ACardClickedWhileTheLastOneIsShownOpensAfterItButNotOverTheOptions(bool opensOptions)
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, TwoGoodBoys);
        battle.SetSimplifiedMode(EBattelControlSimplifiedMode.TotalSimplified);
        MakeRich(battle);
        var panel = host.Find<BattleInputPanel1>();
        panel.RefreshUI(EUIType.Hand);
        host.Wait(0.5);
        // ToList keeps the cards as they are now, so cards[2] still means the same one after the
        // first has left the hand.
        var cards = panel.handPanelV3.currentHandCards.Values.ToList();
        host.Click(cards[0].Object);
        host.WaitUntil(() => host.IsShown("btnUse"), "the question");
        Confirm(host);
        host.WaitUntil(() => !IsAsked(), "the card is shown");
        host.Wait(0.5);
        // Clicked while the battle isn't asking. The panel has to remember the card and open it
        // later.
        host.Click(cards[2].Object);
        if (opensOptions) host.PressBack();
        // Confirms that the click came early; otherwise the test would only show a card that opens
        // normally.
        Assert.False(IsAsked());
        host.WaitUntil(IsAsked, "the next question", MostFrames);
        host.Wait(0.2);
        // Whoever has opened the options in the meantime no longer wants the card, so it must not
        // open on top of them.
        Assert.Equal(opensOptions ? null : cards[2], panel.currentUsingCard);
    }

    /// <summary>
    /// The press begins in somebody else's turn and ends in the own one. After a second it counts
    /// as reading and the card stays closed; after 0.1 seconds the release still makes it a click,
    /// and the card opens.
    /// </summary>
    [Theory]
    [InlineData(1, EBattleBState.PlayerIdle)]
    [InlineData(0.1, EBattleBState.CardDistance)]
    public void ACardThatIsHeldWhenTheOwnTurnBeginsIsOnlyRead(double seconds, EBattleBState expected)
    {
        using var host = new HeadlessHost();
        StartBattle(host, Banana);
        var panel = host.Find<BattleInputPanel1>();
        // Puts only the panel into the state of a rival's turn, while the battle itself goes on
        // waiting for this player.
        panel.SetStateWithType(EBattlePanelState.OtherPlayer);
        host.Press(HeadlessHost.MiddleOf(panel.handPanelV3.currentHandCards.Values[0].Object));
        host.Wait(seconds);
        // The own turn begins here while the button is still down.
        panel.EnterOwnAction();
        host.Release();
        Assert.Equal(expected, panel.bottomArea.currentState);
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(0.1, true)]
    public void TheNextCardAsksForPatienceOnlyIfItIsClicked(double seconds, bool expected)
    {
        using var host = new HeadlessHost();
        StartBattle(host, Banana);
        var panel = host.Find<BattleInputPanel1>();
        panel.SetStateWithType(EBattlePanelState.OtherPlayer);
        // The card on top of the deck can't be played yet. A click on it brings a message, while
        // holding it is only a look at it.
        host.Press(HeadlessHost.MiddleOf(panel.handPanelV3.deckTopCard.Object));
        host.Wait(seconds);
        panel.EnterOwnAction();
        host.Release();
        host.Wait(0.1);
        // The panel for messages may not exist if none has come up; the pattern treats that like a
        // hidden one.
        Assert.Equal(expected, host.World.FindComponent<LifeTimeMessagePanel>() is { IsShow: true });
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
        // Looks for a slot that the rules allow but that would be pointless: CheckAim succeeds
        // there, and CanAimAt still says no.
        var empty = battle.slotBehaTable.Values.SelectMany(static row => row.Values).First(slot =>
            CheckAim(panel, slot).IsGeneralSuccsess() && !CanAimAt(panel, slot));
        host.Click(PointOf(empty));
        host.FindText("That would do nothing there. Click again to play it anyway.");
        Assert.Equal(EBattleBState.CardDistance, panel.bottomArea.currentState);
        // The pause sets the second click apart from the first, so that it counts as a decision.
        host.Wait(0.5);
        host.Click(PointOf(empty));
        // The count of used cards is the proof here, because the card leaves nothing else behind
        // that could be checked.
        host.WaitUntil(() => battle.runtimeModel.logger.GetIntLog(ELogType.CardsUsed, 0) == 1, "the card is played", MostFrames);
    }

    [Fact]
    public void ACardThatHasComeBackSaysThatItWasPlayedInThisTurn()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Missile);
        MakeRich(battle);
        var panel = host.Find<BattleInputPanel1>();
        var card = panel.handPanelV3.currentHandCards.Values[0];
        // Marks the card as used in the current turn. It needn't be played for that: the refusal
        // goes by this number.
        card.card!.roundOfLastUse = battle.dataModel.turnCount;
        host.Click(card.Object);
        host.FindText("Each card can be played once a turn.");
        Assert.Equal(EBattleBState.PlayerIdle, panel.bottomArea.currentState);
    }

    [Fact]
    public void ARivalToWhomACardDoesNothingIsHitByASecondClick()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, WildFire);
        MakeRich(battle);
        // Without mana the rival has nothing that the card could act on, and the option over their
        // head is marked as pointless.
        foreach (var model in (BattleModel[])[battle.dataModel, battle.runtimeModel]) model.players[1].currentMana = 0;
        var panel = host.Find<BattleInputPanel1>();
        panel.RefreshUI(EUIType.Hand);
        host.Wait(0.5);
        host.Click(panel.handPanelV3.currentHandCards.Values[0].Object);
        host.Wait(0.5);
        host.FindText("Nobody within reach would be affected.");
        // The state is checked before each click, so the first click must leave the choice open
        // and only the second may play the card.
        for (var click = 0; click < 2; click++)
        {
            Assert.Equal(EBattleBState.ChooseCharacterOverHead, panel.bottomArea.currentState);
            // The option is searched for anew in each pass and has to be active, so a hidden one
            // from an earlier choice isn't clicked.
            host.Click(host.World.AllObjects().First(static thing =>
                thing.ActiveInHierarchy && thing.GetComponent<BattlePlayerSelectOptionGaiForOverHead>() is { IsPointless: true }));
            host.Wait(0.5);
        }
        host.WaitUntil(() => battle.runtimeModel.logger.GetIntLog(ELogType.CardsUsed, 0) == 1, "the card is played", MostFrames);
    }

    /// <summary>
    /// These cards go straight to the question with btnUse and aren't aimed at a slot. The warning
    /// therefore stands in the question itself, and one yes is enough.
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

    [Theory]
    [InlineData(BottleRocket)]
    [InlineData(TwoGoodBoys)]
    public void ACardIsRecommendedOnlyWithATargetWithinReach(int card)
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, card);
        var hand = host.Find<BattleInputPanel1>().handPanelV3;
        var players = battle.dataModel.players;
        // Rules out missing mana as the reason for the refusal in the next check, which leaves
        // only the distance.
        MakeRich(battle);
        Assert.False(hand.HaveRecommandUseHandCard());

        // Puts everybody on the slot of player 0, so that a target is within reach of either card.
        foreach (var player in players) player.currentSlot = players[0].currentSlot;
        Assert.True(hand.HaveRecommandUseHandCard());
    }

    [Fact]
    public void ABulbAdvisesWhoeverAsks()
    {
        using var host = new HeadlessHost();
        StartBattle(host, Banana).battleSetting.gameMode = EGameMode.Local;
        var assistant = host.Find<BattleInputPanel1>().battleAssistantButton;
        assistant.CheckShowAssistant();
        Assert.Contains(GameDefinitions.Instance.CONSULT_FIRST_SEEN_TUTORIAL_FLAG_ID, ClientDataController.Instance.clientLocalData.tempFlagTable.Keys);
        assistant.GenerateTips();
        // Working out the tips must not open the bubble; it stays closed until somebody clicks the
        // assistant.
        Assert.False(assistant.textUiView.IsVisible);
        host.Click(assistant.Object);
        host.WaitUntil(() => assistant.textUiView.IsVisible, "advice");
        Assert.NotEmpty(assistant.tipText.Content);

        // It has nothing to say while a target is sought.
        var panel = host.Find<BattleInputPanel1>();
        host.Click(panel.handPanelV3.currentHandCards.Values[0].Object);
        host.WaitUntil(() => !assistant.textUiView.Object.Active, "the end of the advice");
        // Gives the card up again, after which the assistant may speak.
        panel.bottomArea.OnClick_CardControlArea_Prev();
        host.Wait(1);
        host.Click(assistant.Object);
        host.WaitUntil(() => assistant.textUiView.IsVisible, "new advice");

        // A throw ends the advice as well, since it was meant for the choice before it.
        host.Click("btnDiceMain");
        host.WaitUntil(() => !assistant.textUiView.Object.Active, "the end of the advice");
    }

    [Fact]
    public void ACardForOneselfOnlyWantsAYes()
    {
        using var host = new HeadlessHost();
        StartBattle(host, Pickpocket);
        var panel = host.Find<BattleInputPanel1>();
        // Read before the click: a drop below this value is the sign that the card was played.
        var mana = panel.inputExecutor!.ownPlayer.currentMana;
        host.Click(panel.handPanelV3.currentHandCards.Values[0].Object);
        ChooseSomebody(host);
        host.WaitUntil(() => panel.inputExecutor.ownPlayer.currentMana < mana, "the card");
    }

    [Fact]
    public void ASkillThatBecomesReadyGlowsInTheHand()
    {
        using var host = new HeadlessHost();
        // The seed settles the random setup, and the test relies on one in which the player has an
        // active skill.
        StartBattle(host, Banana, seed: 7);
        var panel = host.Find<BattleInputPanel1>();
        var player = panel.inputExecutor!.ownPlayer;
        player.activeSkillCard.IsSkillUsable = true;
        player.activeSkillCard.turnLeft = 0;
        // Plays the display step of the cooldown directly, without waiting for the turns that
        // would make the skill ready.
        panel.SkillCardAnimation(new SkillCooldownDA(player.playerIndex, currentTurn: 1), null);
        host.WaitUntil(() => panel.handPanelV3.activeSkillCard._usableFrame is { ActiveInHierarchy: true }, "the glow");
    }

    [Fact]
    public void TheSkillIsUsedOnceAndTheBoardTakesClicksAfterIt()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Banana, seed: 7);
        var panel = host.Find<BattleInputPanel1>();
        var player = panel.inputExecutor!.ownPlayer;
        // The skill is made ready in both models: the panel offers what one of them shows, and the
        // battle has to accept the use as well.
        foreach (var model in (BattleModel[])[battle.dataModel, battle.runtimeModel])
        {
            var skill = model.getPlayer(player.playerIndex)!.activeSkillCard!;
            skill.IsSkillUsable = true;
            skill.turnLeft = 0;
        }
        panel.RefreshUI(EUIType.Skill | EUIType.Hand | EUIType.FitHand);
        host.Wait(2.5);
        host.Click(panel.handPanelV3.activeSkillCard.Object);
        ChooseSomebody(host);
        // The use is over when the skill is no longer usable, which also shows that it can't be
        // used a second time.
        host.WaitUntil(() => player.activeSkillCard is { IsSkillUsable: false }, "the skill");
        host.WaitUntil(IsAsked, "the next question", MostFrames);

        // The skill's cut-in must not keep the board from taking clicks.
        host.Wait(2);
        host.Click(panel.handPanelV3.currentHandCards.Values[0].Object);
        host.Click(PointOf(battle.slotBehaTable.Values.SelectMany(static row => row.Values).First(slot => CanAimAt(panel, slot))));
        Assert.Equal(EBattleBState.CardArea, panel.bottomArea.currentState);
    }

    /// <summary>
    /// Enough mana is given first, so that the missing target is the only thing left to complain
    /// about.
    /// </summary>
    [Fact]
    public void ACardThatFindsNoTargetSaysSo()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, WreckingBall);
        var panel = host.Find<BattleInputPanel1>();
        var own = panel.inputExecutor!.ownPlayer.playerIndex;
        battle.dataModel.players[own].currentMana = battle.runtimeModel.players[own].currentMana = 500;
        panel.RefreshUI(EUIType.Hand);
        host.Wait(0.5);
        host.Click(panel.handPanelV3.currentHandCards.Values[0].Object);
        Assert.Equal(Localizer.GetLocalization("BattleScreen", "NoWonder"), host.Find<BattleCardControlArea>().cardView.promptText.Content);
    }

    [Fact]
    public void OnlyWondersThatTheCardFitsLightUpAndCanBeChosen()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, WreckingBall);
        var panel = host.Find<BattleInputPanel1>();
        var (own, team) = (panel.inputExecutor!.ownPlayer.playerIndex, panel.inputExecutor.ownPlayer.info.belongRace);
        // Three sites are enough for the three cases: an own wonder, a rival one of level 1 and a
        // rival one of level 2.
        var views = battle.wonderBehaTable.Values.Take(3).ToList();
        foreach (var model in (BattleModel[])[battle.dataModel, battle.runtimeModel])
        {
            model.players[own].currentMana = 500;
            // Zip pairs each site with an owner and a level. team + 1 only has to differ from the
            // player's own team.
            foreach (var (view, (owner, level)) in views.Zip([(team, 2), (team + 1, 1), (team + 1, 2)]))
            {
                var wonder = model.mapData.GetWonderObject(view.wonder!.index)!;
                wonder.SetWonder(EWonderType.MissileBase, skinId: null);
                wonder.ownRace = owner;
                wonder.level = level;
                // The view is set once for each model and ends up with the wonder of the
                // runtimeModel, which comes last.
                view.SetData(wonder);
            }
        }
        panel.RefreshUI(EUIType.Hand);
        host.Wait(0.5);
        host.Click(panel.handPanelV3.currentHandCards.Values[0].Object);
        Assert.Equal(EBattleBState.CardDistance, panel.bottomArea.currentState);
        // Blinking marks what can be chosen. Only the third site blinks: the first belongs to the
        // player, and the second has too low a level.
        Assert.Equal([false, false, true], views.Select(static view => view.baseRenderer!.OwnMaterial.GetFloat("_BlinkStrength") > 0));

        // A click on the rival wonder of level 1 must leave the card where it was, still looking
        // for a target.
        host.Click(PointOf(views[1]));
        Assert.Equal(EBattleBState.CardDistance, panel.bottomArea.currentState);
        host.Click(PointOf(views[2]));
        Assert.Equal(EBattleBState.CardArea, panel.bottomArea.currentState);
    }

    [Fact]
    public void GoingBackBringsTheHandAgain()
    {
        using var host = new HeadlessHost();
        StartBattle(host, Banana);
        var panel = host.Find<BattleInputPanel1>();
        var card = panel.handPanelV3.currentHandCards.Values[0];
        host.Click(card.Object);
        // The chosen card leaves the hand while it is aimed, which is what going back has to undo.
        Assert.False(card.Object.ActiveInHierarchy);
        // Lets TimeToReact pass, so that the click on btnCancel isn't taken for one that came too
        // early.
        host.Wait(UIBase.TimeToReact);
        host.Click("btnCancel");
        host.WaitUntil(() => panel.bottomArea.currentState == EBattleBState.PlayerIdle, "the way back");
        Assert.True(card.Object.ActiveInHierarchy);
        Assert.False(card.isKestrandeSelect);
    }

    /// <summary>What is pressed in the card's old place doesn't reach the board, whether or not anything covers it yet.</summary>
    [Theory]
    [InlineData(Banana, 0)]
    [InlineData(Banana, 0.1)]
    [InlineData(PocketAngel, 0)]
    [InlineData(PocketAngel, 0.1)]
    public void ADoubleClickOnACardOnlyOpensIt(int card, double seconds)
    {
        using var host = new HeadlessHost();
        StartBattle(host, card);
        var panel = host.Find<BattleInputPanel1>();
        // A point and not the card: the card moves away after the first click, and the second has
        // to fall on the place it left.
        var place = HeadlessHost.MiddleOf(panel.handPanelV3.currentHandCards.Values[2].Object);
        host.Click(place);
        host.Wait(seconds);
        // Taken before the second press, because the test is about what that press changes.
        var state = panel.bottomArea.currentState;
        host.Press(place);
        // Checked while the button is down: the press has to count as one on the interface even if
        // nothing is drawn there yet.
        Assert.True(OverlapUIManager.isClickOnUI());
        host.Release();
        host.Wait(0.5);
        Assert.Equal(state, panel.bottomArea.currentState);
        // Guards against an empty success: the first click must have opened the card.
        Assert.NotEqual(EBattleBState.PlayerIdle, state);
        Assert.False(host.World.FindComponent<LifeTimeMessagePanel>() is { IsShow: true });
    }

    [Fact]
    public void ACardFromTheBoardIsPlayedWithoutMana()
    {
        const int BackyardMissile = 2;
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Banana);
        var panel = host.Find<BattleInputPanel1>();
        var player = panel.inputExecutor!.ownPlayer;
        foreach (var model in (BattleModel[])[battle.dataModel, battle.runtimeModel])
        {
            var own = model.getPlayer(player.playerIndex)!;
            // A single mana, which has to be there at the end as well; a card from the slot deck
            // that cost anything would show.
            own.currentMana = 1;
            // The card data is made by each model for itself, so the two decks don't share a card.
            own.InsertOneCardIntoSlotDeck(model.GetCardDataByID(BackyardMissile, 1));
        }
        panel.RefreshUI(EUIType.Hand);
        host.Wait(0.5);
        host.Click(panel.handPanelV3.slotDeckHandCard.slotDeckTopCard.Object);
        host.Click(PointOf(battle.slotBehaTable.Values.SelectMany(static row => row.Values).First(slot => CanAimAt(panel, slot))));
        Confirm(host);
        // The slot deck held only this card, so it is empty as soon as the missile has been
        // played.
        host.WaitUntil(() => player.slotDeck.deck.Count == 0, "the missile");
        Assert.Equal(1, player.currentMana);
    }

    [Fact]
    public void ACoveredCardFromTheBoardSaysThatAnotherComesFirst()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Banana);
        var panel = host.Find<BattleInputPanel1>();
        // Two cards are needed, so that one lies over the other and only its edge can be reached.
        foreach (var model in (BattleModel[])[battle.dataModel, battle.runtimeModel])
            foreach (var card in (int[])[Missile, Banana]) model.players[0].InsertOneCardIntoSlotDeck(model.GetCardDataByID(card, 1));
        panel.RefreshUI(EUIType.Hand);
        host.Wait(0.5);
        // Its left edge looks out.
        host.Click(HeadlessHost.MiddleOf(panel.handPanelV3.slotDeckHandCard.slotDeckTopCard.Object) - new Vector2(88, 0));
        host.Wait(0.3);
        host.FindText("Another card comes first.");
        // The pointer comes from there to the card that can be played.
        host.Click(panel.handPanelV3.slotDeckHandCard.slotDeckTopCard.Object);
        Assert.Equal(panel.handPanelV3.slotDeckHandCard.slotDeckTopCard, panel.currentUsingCard);
    }

    /// <summary>Also one that can't be played now: it would lock up those below it.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ACardFromTheBoardCanBeThrownAway(bool isSecretKept)
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Banana);
        var panel = host.Find<BattleInputPanel1>();
        var player = panel.inputExecutor!.ownPlayer;
        foreach (var model in (BattleModel[])[battle.dataModel, battle.runtimeModel])
        {
            var own = model.getPlayer(player.playerIndex)!;
            own.InsertOneCardIntoSlotDeck(model.GetCardDataByID(Pickpocket, 1));
            // With this buff the player already keeps the secret of the card, so the card can't be
            // played but must still be sellable.
            if (isSecretKept) own.buffCarrier.AddPlayerPassiveBuff(new PickpocketSecretBuff(1, 1));
        }
        panel.RefreshUI(EUIType.Hand);
        host.Wait(0.5);
        host.Click(panel.handPanelV3.slotDeckHandCard.slotDeckTopCard.Object);
        if (isSecretKept)
        {
            host.Wait(0.5);
            // Trying to use the card brings only the message and leaves it open, so btnTrashCard
            // can still be reached.
            host.Click(PointOf(battle.GetDisplaySlot(player.Place.x, player.Place.y)!));
            host.FindText("You keep this secret already.");
        }
        host.Click("btnTrashCard");
        host.Wait(0.5);
        host.Click("btnR");
        host.WaitUntil(() => player.slotDeck.deck.Count == 0, "the sale");
        // The model has lost the card already, but the hand may follow later, so its view is
        // awaited separately.
        host.WaitUntil(() => !panel.handPanelV3.slotDeckHandCard.ShouldShow(), "the hand without it");
        Assert.Equal(EBattleBState.PlayerIdle, panel.bottomArea.currentState);
    }

    [Fact]
    public void InALessonACardIsDraggedOntoTheBoard()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Banana);
        var panel = host.Find<BattleInputPanel1>();
        // In this state cards are dragged to their target and not only clicked.
        panel.SetStateWithType(EBattlePanelState.TutorialAction);
        var executor = panel.inputExecutor!;
        var card = panel.handPanelV3.currentHandCards.Values[0];
        var home = HeadlessHost.MiddleOf(card.Object);

        // Moves the card by 40 and 30, a distance of 50, which is too short to count as playing
        // it.
        host.Drag(home, home + new Vector2(40, 30));
        host.Wait(1);
        // The card slides back, so its place is compared with a tolerance of 2 and not for
        // equality.
        Assert.True(Vector2.Distance(home, HeadlessHost.MiddleOf(card.Object)) < 2, "A card that isn't taken far goes back");

        // Takes the slots that the card's own distance allows from here and keeps the first that
        // the card's check accepts. No card is open during a drag, so the input is built by
        // InputFor.
        var target = MapDistanceComputer.GetAllowPosition(battle.dataModel.mapData, executor.ownPlayer.Place,
            executor.ownPlayer.currentDirection, card.card!.GetDistance())
            .Select(slot => battle.GetDisplaySlot(slot.x, slot.y)!)
            .First(slot => card.card.checkUsing(battle, InputFor(card.card, executor.ownPlayer, slot)).IsGeneralSuccsess());
        host.Drag(home, PointOf(target));
        host.WaitUntil(() => battle.dataModel.mapData.getSlot(target.x, target.y)!.slotNPC is BananaNPC, "the banana");
    }

    [Fact]
    public void InALessonACardForOneselfIsLetGoAnywhere()
    {
        using var host = new HeadlessHost();
        StartBattle(host, Pickpocket);
        var panel = host.Find<BattleInputPanel1>();
        panel.SetStateWithType(EBattlePanelState.TutorialAction);
        var player = panel.inputExecutor!.ownPlayer;
        var mana = player.currentMana;
        // The point needn't be a target: the card only concerns the player, so it is enough to let
        // it go outside the hand.
        host.Drag(HeadlessHost.MiddleOf(panel.handPanelV3.currentHandCards.Values[0].Object), host.At(200, 700));
        host.WaitUntil(() => player.currentMana < mana, "the card");
    }

    [Theory]
    [InlineData(EBattlePanelState.Action)]
    [InlineData(EBattlePanelState.TutorialAction)]
    public void ACardThatIsDraggedWhenTheWindowLosesTheFocusGoesBack(EBattlePanelState state)
    {
        using var host = new HeadlessHost();
        StartBattle(host, Pickpocket);
        var panel = host.Find<BattleInputPanel1>();
        panel.SetStateWithType(state);
        var player = panel.inputExecutor!.ownPlayer;
        var mana = player.currentMana;
        var card = panel.handPanelV3.currentHandCards.Values[0];
        var home = HeadlessHost.MiddleOf(card.Object);
        host.Press(home);
        // The card is moved in two steps, so that it is already on its way when the focus goes.
        host.MoveTo(host.At(200, 600));
        host.MoveTo(host.At(200, 700));
        // The button is never released in this test. Losing the focus has to end the drag by
        // itself, without playing the card.
        host.SetFocus(false);
        host.SetFocus(true);
        host.Wait(1);
        // Unchanged mana shows that the card wasn't played, and PlayerIdle that it wasn't left
        // open either.
        Assert.Equal((EBattleBState.PlayerIdle, mana), (panel.bottomArea.currentState, player.currentMana));
        Assert.True(Vector2.Distance(home, HeadlessHost.MiddleOf(card.Object)) < 2);
    }

    [Fact]
    public void WhatADraggedCardStillNeedsIsAskedFor()
    {
        using var host = new HeadlessHost();
        StartBattle(host, RemoteDice);
        var panel = host.Find<BattleInputPanel1>();
        panel.SetStateWithType(EBattlePanelState.TutorialAction);
        var player = panel.inputExecutor!.ownPlayer;
        var mana = player.currentMana;
        // Letting go only settles that the card shall be played. It still needs a player and a
        // number, and it asks for them one after the other.
        host.Drag(HeadlessHost.MiddleOf(panel.handPanelV3.currentHandCards.Values[0].Object), host.At(200, 700));
        Assert.Equal(EBattleBState.ChooseCharacterOverHead, panel.bottomArea.currentState);
        host.Click(PointOf(ClientBattleControllerBase.Instance!.GetDisplaySlot(player.Place.x, player.Place.y)!));
        host.Wait(0.5);
        Assert.Equal(EBattleBState.CardSpec_RemoteDice, panel.bottomArea.currentState);
        // Nothing is paid until the last question is answered.
        Assert.Equal(mana, player.currentMana);
    }

    /// <summary>
    /// The target is clear, as the card concerns only the player, so the choice of a player is
    /// skipped and the number comes at once.
    /// </summary>
    [Fact]
    public void ADraggedCardForOneselfAsksForItsFaceOfTheDie()
    {
        using var host = new HeadlessHost();
        StartBattle(host, DestinyDice);
        var panel = host.Find<BattleInputPanel1>();
        panel.SetStateWithType(EBattlePanelState.TutorialAction);
        host.Drag(HeadlessHost.MiddleOf(panel.handPanelV3.currentHandCards.Values[0].Object), host.At(200, 700));
        Assert.Equal(EBattleBState.CardSpec_RemoteDice, panel.bottomArea.currentState);
    }

    [Fact]
    public void ARefusedThrowCanBeRepeated()
    {
        using var host = new HeadlessHost();
        StartBattle(host, Banana);
        var panel = host.Find<BattleInputPanel1>();
        var seat = panel.inputExecutor!;
        // The handler that really passes actions on; it is put back before the second throw.
        var local = seat.handler;
        // The base handler sends nothing, like a server that has not answered yet.
        seat.handler = new PlayerInputHandlerBase(seat);
        host.Click("btnDiceMain");
        host.WaitUntil(() => panel.currentState is KestrandeBlockInputState, "the blocked input");

        seat.handler = local;
        // Delivers the refusal by hand. It names a throw of this seat, and the panel has to
        // unblock and offer the dice again.
        seat.CallBackWhenUsePlayerInputFail(GameOPResultCode.BattlePIA_ErrorState, new RollDicePIAction(seat.ownPlayer.playerIndex));
        host.Wait(0.5);
        host.Click("btnDiceMain");
        host.WaitUntil(() => !IsAsked(), "the throw");
    }

    [Fact]
    public void TheWindowForWondersShowsItsTimeAndSaysWhenThatIsOver()
    {
        const int Seconds = 12;
        using var host = new HeadlessHost();
        StartBattle(host, Banana);
        var panel = host.Find<BattleInputPanel1>();
        var seat = panel.inputExecutor!;
        // The time is set before the question comes up, so the window finds a running clock when
        // it opens.
        panel.OnRefreshTurnTime(seat.ownPlayer.playerIndex, Seconds);
        panel.OnWaitingBuildWonder(seat, new SelectBuildWonderDA(0, 1, [EWonderType.MissileBase], originLevel: 0, canCancel: true));
        var window = host.Find<BattleWonderBuildPanel>();
        host.Wait(0.5);
        // After half a second 11.5 of the 12 seconds are left, and the text shows the whole ones:
        // 11.
        Assert.Equal($"{Seconds - 1}", window.turnTimeObject.turnTimeText.Content);

        // Nothing built, and forced by the server: the two flags together stand for time that has
        // run out, unlike a player's own no.
        panel.OnPlayerInputSuccessCallBack(new ConstructWonderPIAction { isNotBuild = true, isServerForceAction = true });
        host.Wait(0.5);
        Assert.False(window.IsOpen);
        host.FindText("Time is up. Nothing was built, and your mana is still yours.");
    }

    /// <summary>Each question comes up on the board, where players click while their hero walks.</summary>
    [Theory]
    [InlineData("btnNo", 960, 318)]
    [InlineData("buyButton", 1092, 362)]
    [InlineData("btnUp", 1147, 796)]
    [InlineData("cards_parent/card_pre", 636, 520)]
    public void OnlyAClickAfterAPauseAnswersWhatIsAskedAfterAWalk(string button, float x, float y)
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Banana);
        // Makes the question that brings up the given button. The last case is the discard, whose
        // cards have a path for a name.
        DisplayActionBase question = button switch
        {
            "btnNo" => new SelectBuildWonderDA(0, 1, [EWonderType.MissileBase], originLevel: 0, canCancel: true),
            "buyButton" => new SelectBuyIngredientDA(0, EGuildBossFightIngredientType.Fork, 1, 10) { manaEnogh = true },
            "btnUp" => new SelectDirectionDA(0, 0, [EDirection.Up, EDirection.Left]),
            _ => new SelectDiscardDA(0, 0),
        };
        // x and y are where the button will appear, so the clicks before and after the question
        // fall on the spot that would answer it.
        host.KeepClicking(host.At(x, y), 2);
        battle.playerInputs[0].handler!.HandleAction(new TestPIAction(0, [question], foolDirectDamageSecret: false));
        host.KeepClicking(host.At(x, y), 6);
        Assert.True(host.IsShown(button));

        host.Wait(0.5);
        host.Click(host.At(x, y));
        host.WaitUntil(() => !host.IsShown(button), "the answer");
    }

    [Fact]
    public void ACardThatIsLetGoUnderTheOptionsStaysInTheHand()
    {
        using var host = new HeadlessHost();
        StartBattle(host, Banana);
        var panel = host.Find<BattleInputPanel1>();
        var card = HeadlessHost.MiddleOf(panel.handPanelV3.currentHandCards.Values[1].Object);
        host.Press(card);
        // Lifts the card out of its place but doesn't let go, so it is still held when the options
        // open.
        host.MoveTo(card + new Vector2(0, -100));
        host.PressBack();
        host.Wait(0.5);
        Assert.True(host.Find<BattleOptionPanel>().IsOpen);
        // The release falls under the options. It must neither play the card nor open it.
        host.Release();
        host.Wait(0.5);
        Assert.Null(panel.currentUsingCard);

        // Closes the options and clicks the same place. The card opens, so it has really gone back
        // and isn't stuck in the drag.
        host.PressBack();
        host.Wait(0.5);
        host.Click(card);
        Assert.NotNull(panel.currentUsingCard);
    }

    [Fact]
    public void WhoeverCantPayForAWonderLearnsItsPrice()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Banana);
        // Only the runtimeModel is changed; the message has to name this amount.
        battle.runtimeModel.players[0].currentMana = 3;
        var declined = new BuildWonderDA(0, 1, EWonderType.Empty, targetLevel: 0, isNotBuild: true, false, "", manaNotEnoughToBuild: true) { builderIndex = 0 };
        // Runs a copy of the handler from the table directly, with a callback that does nothing,
        // since no queue waits for it to finish.
        battle.handlerTable[typeof(BuildWonderDA)].Clone().ExecuteDA(declined, battle, static _ => { });
        host.Wait(0.5);
        host.FindText($"Building or raising a wonder costs {WonderActionGetter.Instance.GetCostOfLevelUpWonder(1)} mana. You have 3.");
    }

    [Fact]
    public void ARefusedAnswerIsAskedForAgain()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Banana);
        var seat = host.Find<BattleInputPanel1>().inputExecutor!;
        battle.dataModel.modelState = EBattleModelState.AcceptDirectionAction;
        // Lets the panel ask for a direction while the battle has only its state changed, which
        // sets up the refusal below.
        battle.SetToAcceptDirectionMode(seat.ownPlayer, seat.ownPlayer, [EDirection.Up]);
        host.Wait(0.5);
        // The battle has no such question open, so it refuses the answer.
        host.Click("btnUp");
        host.Wait(1);
        Assert.True(host.IsShown("btnUp"));
        // Not only the arrow has to be back: the seat must also be ready to take the next answer.
        Assert.Equal(EBattleModelState.AcceptDirectionAction, seat.controllerState);
    }

    [Fact]
    public void WhoeverGivesUpAndConfirmsItHasLost()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Banana);
        AskToGiveUp(host);
        // Going back answers the question with no, and the battle goes on.
        host.PressBack();
        host.Wait(1);
        Assert.NotEqual(EBattleModelState.Finish, battle.runtimeModel.modelState);

        // The settings are still open under the closed question, so the button can be pressed
        // again without opening them.
        host.Click("btn_Concede");
        host.Wait(0.5);
        host.Click("btnR");
        host.WaitUntil(() => battle.runtimeModel.modelState == EBattleModelState.Finish, "the end", MostFrames);
    }

    [Fact]
    public void WhoeverGivesUpWhileSomethingIsShownHasLostAfterIt()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Banana);
        // Throws without a click, so that something is being shown when the player gives up.
        host.Find<BattleInputPanel1>().inputExecutor!.RollDice();
        host.WaitUntil(static () => !IsAsked(), "the throw");
        // Taking back a concession that was never made must not speed anything up.
        host.Find<BattleInputPanel1>().OnClick_Concede(EConcedeAction.CancelConcede);
        Assert.Equal(1, Clock.TimeScale);
        AskToGiveUp(host);
        host.Click("btnR");
        // The concession can only take effect after what is being shown, so the battle hurries
        // through the rest.
        host.WaitUntil(static () => Clock.TimeScale > 1, "the hurry");
        host.WaitUntil(() => battle.runtimeModel.modelState == EBattleModelState.Finish, "the end", MostFrames);
        // The loss shows in a life of 0, and the clock has to run at its normal speed again.
        Assert.Equal((0, 1), (battle.runtimeModel.players[0].currentLife, Clock.TimeScale));
    }

    [Fact]
    public void ARefusedConcessionEndsTheHurry()
    {
        using var host = new HeadlessHost();
        // Stands in for the hurry that a concession starts, without having to make one.
        StartBattle(host, Banana).SetSpeed(4);
        host.Find<BattleInputPanel1>().OnPlayerInputFailCallBack(GameOPResultCode.Battle_UnknownError, new ConcedePIAction(0, EConcedeAction.WantToConcede));
        Assert.Equal(1, Clock.TimeScale);
    }

    /// <summary>
    /// A refusal normally lets the player act again. During the walk the turn's throw is already
    /// spent, so the dice must stay locked.
    /// </summary>
    [Fact]
    public void ARefusedConcessionDuringTheOwnWalkBringsNoSecondThrow()
    {
        using var host = new HeadlessHost();
        StartBattle(host, Banana);
        var panel = host.Find<BattleInputPanel1>();
        host.Click("btnDiceMain");
        host.Wait(1);
        panel.OnPlayerInputFailCallBack(GameOPResultCode.BattlePIA_CannotConcedeTooFast, new ConcedePIAction(0, EConcedeAction.CancelConcede));
        Assert.False(panel.bottomArea.diceArea.btnDiceMain.interactable);
    }

    [Fact]
    public void WhoeverGivesUpInTheirOwnTurnHasNoThrowLeft()
    {
        using var host = new HeadlessHost();
        // Four players, because with two the battle would end at once and there would be no next
        // turn to wait for.
        var battle = StartBattle(host, Banana, players: 4);
        var panel = host.Find<BattleInputPanel1>();
        panel.OnClick_Concede(EConcedeAction.WantToConcede);
        // Checked without any pause: the dice have to be locked as soon as the player gives up.
        Assert.False(panel.bottomArea.diceArea.btnDiceMain.interactable);
        host.WaitUntil(() => battle.runtimeModel.currentPlayerIndex == 1, "the next player's turn", MostFrames);
        Assert.Equal(EPlayerStatus.Alive, battle.runtimeModel.players[0].status);
    }

    /// <summary>A card may ask for it before the throw.</summary>
    [Fact]
    public void WhileAWayIsChosenNothingCanBeThrownAndWhoeverGivesUpTakesTheArrowsAlong()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Banana, players: 4);
        var panel = host.Find<BattleInputPanel1>();
        Ask();
        host.Click("btnUp");
        // The answer gives the turn back: this question came before the throw, so the dice have to
        // light up again.
        host.WaitUntil(() => panel.bottomArea.diceArea.btnDiceMain.interactable, "the dice light up again");
        Ask();
        panel.OnClick_Concede(EConcedeAction.WantToConcede);
        host.WaitUntil(() => battle.runtimeModel.currentPlayerIndex == 1, "the next player's turn", MostFrames);
        Assert.False(host.IsShown("btnUp"));

        // Brings up the arrows as a card would and checks that the dice are locked meanwhile. The
        // pause at the end is needed because an answer that comes too early doesn't count.
        void Ask()
        {
            SelectDirectionDA question = new(0, 0, [EDirection.Up, EDirection.Left]);
            battle.playerInputs[0].handler!.HandleAction(new TestPIAction(0, [question], foolDirectDamageSecret: false));
            host.WaitUntil(() => host.IsShown("btnUp"), "the arrows");
            Assert.False(panel.bottomArea.diceArea.btnDiceMain.interactable);
            host.Wait(0.5);
        }
    }

    [Fact]
    public void TheNumbersOnTheSlotsStayUntilTheWalkIsOver()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Banana);
        ClientDataController.Instance.clientLocalData.showDestination = true;
        battle.CreateStepNumbers();
        host.Step();
        // Taken before the throw, to be compared after the first step.
        var numbers = StepNumbers(battle);
        var walker = battle.runtimeModel.players[0];
        var start = walker.Place;
        host.Click("btnDiceMain");
        // Place has changed but the walk isn't over, and at this moment the old numbers must still
        // be there and not be counted from the new slot.
        host.WaitUntil(() => walker.Place != start, "the first step", MostFrames);
        Assert.Equal(numbers, StepNumbers(battle));
        host.WaitUntil(() => walker.remainStep == 0 && StepNumbers(battle).Count == 0, "the end of the walk", MostFrames);
    }

    [Fact]
    public void ABattleThatEndsTakesTheQuestionAboutGivingUpAlong()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Banana);
        AskToGiveUp(host);
        Assert.IsType<TwoButtonPopUpPanel>(OverlapUIManager.Instance.currentPopup);
        // The rival gives up while the player's own question is open. The battle ends without an
        // answer to it, and the window has to close by itself.
        battle.ExecutePlayerInputActionSurrender(new ConcedePIAction(1, EConcedeAction.WantToConcede));
        host.WaitUntil(() => battle.runtimeModel.modelState == EBattleModelState.Finish, "the end", MostFrames);
        host.Wait(1);
        Assert.False(OverlapUIManager.Instance.GetPopup<TwoButtonPopUpPanel>().IsOpen);
    }

    [Fact]
    public void ABoldWordOfAnAimedCardIsExplainedToAPointerThatRestsOnIt()
    {
        using var host = new HeadlessHost();
        MakeRich(StartBattle(host, MasterBuilder));
        var panel = host.Find<BattleInputPanel1>();
        panel.RefreshUI(EUIType.Hand);
        host.Wait(0.5);
        host.Click(panel.handPanelV3.currentHandCards.Values[0].Object);
        host.Wait(1);
        var text = host.Find<UICardInfoClickableText>().Text!;
        // Tries the screen in a grid of 192 by 108 points, 10 apart, row by row. The search is
        // needed because the place of the bold word depends on how the text is laid out.
        var places = from y in Enumerable.Range(0, 108) from x in Enumerable.Range(0, 192) select new Vector2(x, y) * 10;
        host.MoveTo(places.First(place => text.LinkAt(place) is not null));
        host.WaitUntil(IsExplained, "the explanation");
        // Moves the pointer to (0, 0), away from the word, which has to end the explanation.
        host.MoveTo(default);
        host.WaitUntil(() => !IsExplained(), "its end");

        // An explanation that is hidden but still in the scene doesn't count.
        bool IsExplained() => host.World.AllObjects().Any(static thing => thing.ActiveInHierarchy && thing.GetComponent<UITapTextDetail>() is not null);
    }

    [Fact]
    public void AnOpenHistoryDoesntLieOverTheRewards()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Banana);
        var history = BattleHistoryPopup.Shown!;
        history.OnClick_OnOff();
        // The press closes the history and is used up by that: no window with options may open
        // from it.
        host.PressBack();
        Assert.False(history.nowShow);
        Assert.Null(OverlapUIManager.Instance.currentPopup);
        history.OnClick_OnOff();
        Assert.True(history.nowShow);
        battle.ExecutePlayerInputActionSurrender(new ConcedePIAction(1, EConcedeAction.WantToConcede));
        host.WaitUntil(() => host.IsShown("Buttons/OK"), "the result", MostFrames);
        // The result closes what OnClick_OnOff had opened, but the history itself stays available.
        Assert.Equal((true, false), (history.IsShow, history.nowShow));
    }

    [Fact]
    public void TheOwnClockGoesOnAfterACardHasBuiltAWonder()
    {
        using var host = new HeadlessHost();
        // A turn time has to be set here, because StartBattle passes none by default and the timer
        // is what the test looks at.
        var battle = StartBattle(host, Banana, time: new() { timeRuleClassName = nameof(BattleSetting_FixedValueTurnTime), basicTurnTime = 60 });
        var site = battle.dataModel.mapData.runtimeWonderObjects.Values.First();
        // Has a wonder built through the player's handler, as a card would, so that it is the own
        // turn before and after it.
        battle.playerInputs[0].handler!.HandleAction(new TestPIAction(
            0,
            [new BuildWonderDA(0, site.index, EWonderType.MissileBase, 1, isNotBuild: false, isServerForceAction: false, "", manaNotEnoughToBuild: false)],
            foolDirectDamageSecret: false));
        host.WaitUntil(() => site.wonderType == EWonderType.MissileBase, "the wonder");
        host.Wait(3);
        Assert.True(IsAsked());
        // Being asked isn't enough: the timer has to be visible again too.
        Assert.True(host.Find<BattleInputPanel1>().bottomArea.diceArea.selfTimer.timerObject.ActiveInHierarchy);
    }

    [Fact]
    public void AnOfferBeforeTheThrowTakesNothingFromTheTurnsTime()
    {
        const int TurnTime = 60;
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Banana, time: new() { timeRuleClassName = nameof(BattleSetting_FixedValueTurnTime), basicTurnTime = TurnTime });
        var site = battle.dataModel.mapData.runtimeWonderObjects.Values.First();
        MakeRich(battle);
        SelectBuildWonderDA offer = new(0, site.index, [EWonderType.MissileBase, EWonderType.TacticCenter], originLevel: 0, canCancel: true);
        battle.playerInputs[0].handler!.HandleAction(new TestPIAction(0, [offer], foolDirectDamageSecret: false));
        host.WaitUntil(() => host.IsShown("btnNo"), "the offer");
        // Time spent on the offer, which must not be missing from the turn that follows.
        host.Wait(5);
        host.Click("btnNo");
        host.WaitUntil(IsAsked, "the turn");
        // The turn has to begin with 50 to 60 of its 60 seconds.
        Assert.InRange(battle.GetActionTime(), TurnTime - 10, TurnTime);
        // After another 30 seconds the panel must still be in the own action, so no leftover clock
        // of the offer may have ended the turn.
        host.Wait(TurnTime / 2);
        Assert.IsType<KestrandeActionState>(host.Find<BattleInputPanel1>().currentState);
    }

    [Fact]
    public void OnlyTheDrawnCardIsShownBeforeItTakesItsPlaceInTheHand()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, PocketAngel);
        var hand = host.Find<BattleInputPanel1>().handPanelV3;
        for (var round = 0; round < 3; round++)
        {
            // Repeated in each round, because every card played costs mana.
            MakeRich(battle);
            var before = hand.currentHandCards.Keys.ToList();
            host.Click(hand.currentHandCards.Values[0].Object);
            ChooseSomebody(host);
            host.WaitUntil(() => hand.currentHandCards.Keys.Except(before).Any(), "the drawn card");
            // Single also checks that exactly one card was drawn; the keys from before the click
            // tell it from the old ones.
            var drawn = hand.currentHandCards[hand.currentHandCards.Keys.Except(before).Single()];
            var known = hand.currentHandCards.Values.Where(card => card != drawn).ToList();
            // The height of the old cards before the animation is the mark that none of them may
            // pass.
            var highest = known.Max(static card => card.Transform.LocalPosition.Y);
            var largest = 0f;
            // Goes frame by frame, because a card that leaps up for a moment would be missed by a
            // look at the end. The drawn card's largest scale is kept on the way.
            for (var frame = 0; frame < 120; frame++)
            {
                host.Step();
                largest = Math.Max(largest, drawn.Transform.LocalScale.X);
                Assert.All(known, card => Assert.True(card.Transform.LocalPosition.Y <= highest + 1, "An old card leaps out of the hand"));
            }
            // The drawn card has to grow above 1.2 to count as shown, and afterwards return to
            // exactly the scale it started with.
            Assert.True(largest > 1.2f, "The drawn card isn't shown");
            Assert.Equal(drawn.startingScale, drawn.Transform.LocalScale);
            host.WaitUntil(IsAsked, "the next question", MostFrames);
        }
    }

    /// <summary>
    /// Reads the numbers from the sprites on the board and not from the model, so it tells what a
    /// player sees. Sorting by name makes two results comparable as lists; with no numbers on the
    /// board the list is empty.
    /// </summary>
    private static List<(MapSlotCoordinate, string)> StepNumbers(ClientBattleControllerBase battle) =>
    [
        .. from slot in battle.slotBehaTable.Values.SelectMany(static row => row.Values)
           from part in slot.Object.GetComponentsInChildren<SpriteRenderer>()
           where part.Name.StartsWith("Step_", StringComparison.Ordinal)
           orderby part.Name
           select (new MapSlotCoordinate(slot.x, slot.y), part.Name),
    ];

    /// <summary>
    /// Gives player 0 more than enough mana in both models, so that no test fails over the price of
    /// a card. The panel isn't told: tests that need the hand to show it call RefreshUI afterwards.
    /// </summary>
    private static void MakeRich(ClientBattleControllerBase battle)
    {
        foreach (var model in (BattleModel[])[battle.dataModel, battle.runtimeModel]) model.players[0].currentMana = 500;
    }

    /// <summary>Presses a button over a head.</summary>
    private static void AskToGiveUp(HeadlessHost host)
    {
        // Goes through the settings to the question about giving up and leaves it open: btnR then
        // says yes, going back says no.
        host.Find<BattleInputPanel1>().OnClick_Setting();
        host.Wait(0.5);
        host.Click("btn_Concede");
        host.Wait(0.5);
    }

    /// <summary>
    /// Clicks the first option over a head that is visible and not disabled. A card for oneself has
    /// to offer at least the player's own; with none to be found, First throws and the test fails.
    /// </summary>
    private static void ChooseSomebody(HeadlessHost host)
    {
        host.Wait(0.5);
        host.Click(host.World.AllObjects().First(static thing =>
            thing.ActiveInHierarchy && thing.GetComponent<BattlePlayerSelectOptionGaiForOverHead>() is { IsDisable: false }));
    }

    private static void Confirm(HeadlessHost host)
    {
        host.WaitUntil(() => host.IsShown("btnUse"), "the question");
        // The pause sets this click apart from the one that brought the question up.
        host.Wait(0.3);
        host.Click("btnUse");
    }

    /// <summary>Waits until the player at this device is asked. All his cards are the same.</summary>
    internal static ClientBattleControllerBase StartBattle(
        HeadlessHost host, int cardId, int seed = 1, BattleSetting_TurnTimeSetting? time = null, int players = 2)
    {
        // The stage has to exist before the battle starts, since the battle puts its views into
        // it.
        LocalBattleScene.MakeStage(new SceneObject("Canvas", rect: true).AddComponent<Canvas>());
        // The setup and the start both run with the seeded generator, so the same seed gives the
        // same players and the same first turn.
        RandomGenerator.RunWith(new SeededRandom(seed), () =>
        {
            var setting = new RandomSetup(Players: players).Make();
            setting.startRule = new();
            setting.turnTimeSetting = time;
            // Only seat 0 gets this deck; eight copies of one card make the order of drawing
            // irrelevant.
            setting.playerInfoList[0].SetFakeDeckData([.. Enumerable.Repeat(cardId, 8)]);
            BattleBridgeController.Instance.StartLocalBattle(new ClientLocalBattleController(), setting, localSeat: 0);
        });
        // Returns only in the own turn, so a test can click at once.
        host.WaitUntil(IsAsked, "the own turn", MostFrames);
        host.Wait(2);
        return ClientBattleControllerBase.Instance!;
    }

    /// <summary>
    /// True while the battle waits for an action and it is this device's turn. Without a battle, or
    /// without an own player, it is false, so it can be polled at any time.
    /// </summary>
    private static bool IsAsked() => ClientBattleControllerBase.Instance is { runtimeModel.modelState: EBattleModelState.AcceptInputAction } battle
        && battle.GetSelfPlayerBase()?.playerIndex == battle.runtimeModel.currentPlayerIndex;

    /// <summary>
    /// Asks the open card whether the slot is worth aiming at, which is stricter than being
    /// allowed: see CheckAim. Needs an open card, as both read the panel's current card and input.
    /// </summary>
    private static bool CanAimAt(BattleInputPanel1 panel, MapSlotBehavior slot) =>
        panel.bottomArea.currentCard!.IsGoodAim(panel.inputExecutor!.controller, InputAt(panel, slot));

    /// <summary>
    /// Asks only whether the rules allow the open card there, even if it would do nothing.
    /// </summary>
    private static GameOPResultCode CheckAim(BattleInputPanel1 panel, MapSlotBehavior slot) =>
        panel.bottomArea.currentCard!.checkUsingForKestrade(panel.inputExecutor!.controller, InputAt(panel, slot));

    /// <summary>
    /// Works on a clone, so trying out one slot after another doesn't change the input that the
    /// panel is going to play.
    /// </summary>
    private static UsingCardInput InputAt(BattleInputPanel1 panel, MapSlotBehavior slot)
    {
        var input = panel.bottomArea.usingCardInput!.Clone();
        input.targetSlot = new(slot.x, slot.y);
        return input;
    }

    /// <summary>
    /// Builds an input from nothing, for a card that isn't open in the panel. The caller adds a
    /// target player if the card needs one.
    /// </summary>
    private static UsingCardInput InputFor(AbstractZarnCardBase card, PlayerBase player, MapSlotBehavior slot) =>
        new() { controlIndex = card.controlIndex, isFromDeck = true, casterIndex = player.playerIndex, targetSlot = new(slot.x, slot.y) };

    /// <summary>
    /// Gives the screen point of something on the board, for clicks. It aims 1.5 above the origin
    /// in the world and drops the depth.
    /// </summary>
    private static Vector2 PointOf(Component place)
    {
        var point = Camera.Main!.WorldToScreen(place.Transform.Position + new Vector3(0, 1.5f, 0));
        return new(point.X, point.Y);
    }
}
