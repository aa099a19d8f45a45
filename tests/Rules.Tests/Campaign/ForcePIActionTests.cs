/*
 * Tests the filter that lets only the prescribed input through in a tutorial step. A ForcePIAction
 * describes the step, and Check compares it with the player's input and answers with a result
 * code.
 */
namespace ZarnGame;

public sealed class ForcePIActionTests : CardFixture
{
    private static readonly ForcePIAction Missile = new() { piaType = ETutorialPIAType.UseCard,
        cardID = 1, isFromDeck = true, targetSlotX = 2, targetSlotY = 0 };

    /// <summary>
    /// Input names a card by its control index, here 7, while the step names it by its id, here 1.
    /// Check needs this entry to get from one to the other, and index 8 has none.
    /// </summary>
    public ForcePIActionTests() => Model.players[0].cardControl.allCards.Add(7, new BlankCard
    {
        cardBaseExcel = new BaseCardExcelEntity { id = 1 }, controlIndex = 7, controllStatus = ECardControllStatus.Hands,
    });

    /// <summary>
    /// Each refused row differs from the allowed one in a single value, so each code belongs to one
    /// cause: slot, origin or card. The codes are compared as numbers, so renumbering the enum
    /// breaks this test.
    /// </summary>
    [Theory]
    [InlineData(7, true, 2, 1)]
    [InlineData(7, true, 3, -1404)]
    [InlineData(7, false, 2, -1403)]
    [InlineData(8, true, 2, -1402)]
    public void ALessonAllowsOneCardAtOneSlot(int card, bool fromHand, int x, int answer) =>
        Assert.Equal(answer, (int)Missile.Check(Play(card, fromHand, x), Model.players[0]));

    /// <summary>
    /// Slot 3 is not the 9 asked for, yet the matching target player is enough.
    /// </summary>
    [Fact]
    public void ATargetPlayerCountsMoreThanTheSlot() => Assert.Equal(GameOPResultCode.Success,
        new ForcePIAction { piaType = ETutorialPIAType.UseCard, isFromDeck = true, targetPlayerID = 1, targetSlotX = 9 }
            .Check(Play(7, fromHand: true, x: 3, target: 1), Model.players[0]));

    [Fact]
    public void EachKindOfStepRefusesTheOtherInputs()
    {
        Assert.Equal(GameOPResultCode.Success, Answer(ETutorialPIAType.RollDice, new RollDicePIAction()));
        Assert.Equal(GameOPResultCode.BattleTutorial_WrongAction, Answer(ETutorialPIAType.RollDice, Play(7, fromHand: true, x: 2)));
        Assert.Equal(GameOPResultCode.BattleTutorial_WrongAction, Answer(ETutorialPIAType.NoAction, new RollDicePIAction()));
        Assert.Equal(GameOPResultCode.BattleTutorial_WrongAction, Answer(ETutorialPIAType.UseActiveSkill, new RollDicePIAction()));
        // The kind of input fits here and only its level does not, hence a wrong target and not a
        // wrong action.
        Assert.Equal(GameOPResultCode.BattleTutorial_WrongTarget, Answer(ETutorialPIAType.BuildWonder, new ConstructWonderPIAction { targetLevel = 3 }));
    }

    private GameOPResultCode Answer(ETutorialPIAType step, PlayerInputActionBase pia) => new ForcePIAction { piaType = step }.Check(pia, Model.players[0]);

    private static UseCardPIAction Play(int card, bool fromHand, int x, int target = -1) =>
        new(0, new UsingCardInput { controlIndex = card, isFromDeck = fromHand, targetSlot = new(x, 0), targetPlayerIndex = target });
}
