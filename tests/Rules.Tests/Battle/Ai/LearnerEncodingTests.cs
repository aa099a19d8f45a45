/*
 * Pins the number format exchanged with the learner. One test compares encodings with literal
 * arrays, where position carries the meaning; the other sends card actions of a random battle
 * through ML_ActionParser and back.
 */
namespace ZarnGame;

public class LearnerEncodingTests
{
    [Fact]
    public void RecordsWriteTheirNumbersInTheAgreedOrder()
    {
        Assert.Equal([1, 0, 0, 0, -1, 0, 1, 0, 1, 0, 0, 0, 0, 0, 1, 0], ML_StateCard.CreateEmpty(EMLCardType.InHands).GetMLEncode());
        Assert.Equal([0, 0, 1, 0, 0, 0, 0, 0, 0, 1, 2], new ML_StateWonder { index = 2, level = 2 }.GetMLEncode());
        // The buff id is the position at which its turns are written: id 50 puts the 3 behind
        // fifty zeros.
        Assert.Equal([.. new int[50], 3, -1], new ML_StateBuff { buffId = 50, buffTurn = 3 }.GetMLEncode());
        Assert.Equal("0,0,0,0,1,0,0", new ML_Action(ML_Action.Skill).ToString());
    }

    [Fact]
    public void AHandCardSurvivesTheWayToTheLearnerAndBack()
    {
        var checks = 0;
        RandomBattle.Play(3, new RandomSetup(Board: 1, Players: 2).Make, battle =>
        {
            if (battle.dataModel.getCurrentPlayer() is not { currentSlot: { } slot } player) return;
            foreach (var card in player.cardControl.hands.Values)
            {
                var input = new UsingCardInput { isFromDeck = true, controlIndex = card.controlIndex, targetSlot = slot.GetCoordinate() };
                var reply = ML_ActionParser.ParseToState(new UseCardPIAction(player.playerIndex, input), battle, player).GetMLEncode();
                var read = Assert.IsType<UseCardPIAction>(ML_ActionParser.GetPIA(reply, battle, player)).useCardInput;
                // Only the card's index and the target slot are compared.
                Assert.Equal((input.controlIndex, input.targetSlot), (read.controlIndex, read.targetSlot));
                checks++;
            }
        });
        // The callback returns early when no player stands on a slot, so this count keeps the test
        // from passing without having compared anything.
        Assert.True(checks > 20);
    }
}
