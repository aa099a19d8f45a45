/*
 * Compares the step numbers drawn on the board with the slots that throws really lead to.
 * StepNumbers reads them from the sprites in the scene, so the tests see what the player sees.
 * Each test switches showDestination on and calls CreateStepNumbers itself, as the setting is
 * changed only after the battle has begun. The tests cover a rival's throw, a throw right behind a
 * card, and the time until a walk ends.
 */
using Engine;
using static ZarnGame.BattleFixture;

namespace ZarnGame;

/// <summary>The numbers on the slots, which tell where each throw leads.</summary>
public class DestinationTests
{
    private const int AboutFace = 5;
    private const int SwapSeats = 34;

    /// <summary>The numbers on the board are those of whoever will throw, and count what lies on their way.</summary>
    [Fact]
    public void WhoeverChoosesARivalsThrowSeesWhereItLeads()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, RemoteDice);
        ClientDataController.Instance.clientLocalData.showDestination = true;
        var rival = battle.runtimeModel.players[1];
        // Seven slots are asked for because the first will be blocked, which leaves six for the
        // faces of the die.
        var ahead = MapDistanceComputer.GetAllowPosition(
            battle.runtimeModel.mapData, rival.Place, rival.currentDirection, new(EDistanceRule.Front_NoSelf, 7));
        new CreateNPCAtPosDA(ahead[0].GetCoordinate(), new BananaNPC(new DamageData()), 0, 1).ExcuteOutside(battle.dataModel);
        battle.CreateStepNumbers();
        host.Wait(0.1);
        // The own numbers are kept to compare with after going back.
        var own = StepNumbers(battle);

        var panel = host.Find<BattleInputPanel1>();
        host.Click(panel.handPanelV3.currentHandCards.Values[0].Object);
        host.Wait(0.5);
        host.Click(PointOf(battle.GetDisplaySlot(rival.Place.x, rival.Place.y)!));
        host.WaitUntil(() => panel.bottomArea.currentState == EBattleBState.CardSpec_RemoteDice, "the choice of a number");
        host.Wait(0.5);
        // The slot with the banana isn't counted: ahead[1] carries Step_1 and ahead[6] carries
        // Step_6.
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
        var next = player.currentSlot!.neighborSlot[player.currentDirection];
        var use = InputFor(player.cardControl.hands[0], player, battle.GetDisplaySlot(next.x, next.y)!);
        // Only the swap needs the rival as its target; the other cards name the player themselves.
        use.targetPlayerIndex = card == SwapSeats ? 1 : 0;
        RollDicePIAction dice = new(0);
        // Card and throw enter the queue together, so nobody is asked in between and the numbers
        // can't rely on a new question to be redrawn.
        battle.EnqueuePlayerInputActionList([new UseCardPIAction(0, use), dice]);
        host.WaitUntil(() => battle.pastPIAQueue.Contains(dice), "the throw", MostFrames);
        host.Wait(0.1);

        // The walk is calculated but still waits to be shown, so the last move in the display
        // queue tells where it will end.
        var end = battle.displayActionQueue.OfType<MoveOneStepDA>().Last().toSlot.GetCoordinate();
        // Guards against a card that was refused, since the throw alone could also end on its
        // number.
        Assert.Equal(1, battle.runtimeModel.logger.GetIntLog(ELogType.CardsUsed, 0));
        Assert.Contains((end, $"Step_{dice.diceList.Sum()}"), StepNumbers(battle));
    }

    [Fact]
    public void TheNumbersOnTheSlotsStayUntilTheWalkIsOver()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Banana);
        ClientDataController.Instance.clientLocalData.showDestination = true;
        battle.CreateStepNumbers();
        host.Step();
        var numbers = StepNumbers(battle);
        var walker = battle.runtimeModel.players[0];
        var start = walker.Place;
        host.Click("btnDiceMain");
        host.WaitUntil(() => walker.Place != start, "the first step", MostFrames);
        // The model has already left its first slot, yet the numbers must be the same as before
        // the throw.
        Assert.Equal(numbers, StepNumbers(battle));
        host.WaitUntil(() => walker.remainStep == 0 && StepNumbers(battle).Count == 0, "the end of the walk", MostFrames);
    }

    /// <summary>
    /// Sorting is by name as text, which matches the order of the numbers only up to 9: Step_10
    /// would come before Step_2.
    /// </summary>
    private static List<(MapSlotCoordinate, string)> StepNumbers(ClientBattleControllerBase battle) =>
    [
        .. from slot in battle.slotBehaTable.Values.SelectMany(static row => row.Values)
           from part in slot.Object.GetComponentsInChildren<SpriteRenderer>()
           where part.Name.StartsWith("Step_", StringComparison.Ordinal)
           orderby part.Name
           select (new MapSlotCoordinate(slot.x, slot.y), part.Name),
    ];
}
