/*
 * Covers how a throw gets its dice: from a buff that fixes the face, from a campaign script, or
 * from a record. RollDicePIAction settles the values on the controller's side, and GetRollDiceDA
 * turns them into the action that moves the model, where a fixed face overrides what was rolled.
 * The controller is built around the fixture's model, so both see the same players.
 */
namespace ZarnGame;

public class DiceTests : BoardFixture
{
    private readonly BattleController controller;

    public DiceTests() : base(0, 1)
    {
        Model.currentPlayerIndex = 0;
        controller = FakeBattleController.For(Model);
    }

    [Fact]
    public void AForcedFaceIsUsedUpByOneThrowAndComesBackWhenTheThrowIsTakenBack()
    {
        Player(0).diceBuffQueue = new([new(3), new(5)]);
        var dice = Player(0).GetRollDiceDA([1, 2]);
        // The 3 at the head of the queue replaces both rolled dice, giving 6 steps. The 5 stays
        // for the next throw.
        Assert.Equal([3, 3], dice.diceList);
        Assert.True(dice.isLockByBuff);
        dice.ExcuteOutside(Model);
        Assert.Equal((6, 1), (Player(0).remainStep, Player(0).diceBuffQueue.Count));
        dice.UndoOutside(Model);
        // The used face must return to the head, or the next throw would take the 5 first.
        Assert.Equal([3, 5], Player(0).diceBuffQueue.Select(buff => buff.diceValue));
    }

    [Theory]
    [InlineData(ECampaignForceStepType.StopOnSpecificSlot, 4, 4)]
    [InlineData(ECampaignForceStepType.AvoidSpecificSlot_MoveOver, 6, 5)]
    [InlineData(ECampaignForceStepType.AvoidSpecificSlot_MoveOver, 3, 4)]
    [InlineData(ECampaignForceStepType.AvoidSpecificSlot_StopBefore, 1, 2)]
    [InlineData(ECampaignForceStepType.StopOnNotEmptySlot, 2, 2)]
    [InlineData(ECampaignForceStepType.SimpleStep, 2, 9)]
    public void ScriptedThrowsAimAtSlots(ECampaignForceStepType type, int ahead, int steps)
    {
        Model.mapData.GetMoveNStepsSlot(ahead, EDirection.Right, Player(0).currentSlot!, true, out _).slotEffect = new MapSlotEffect_Add30Mana();
        var row = new CustomFightForceStepExcelEntity { ForceStepType = type, stringParam = nameof(MapSlotEffect_Add30Mana), ForceSteps = 9 };
        // The effect lies the given number of slots ahead. To move over a slot 3 ahead takes 4
        // steps, but with one 6 ahead the answer is 5, not 7. Stopping before a slot 1 ahead would
        // mean no step at all, so it gives 2. SimpleStep takes ForceSteps as it is.
        Assert.Equal(steps, new RollDicePIAction(0).GetPVECampaginForceStep(controller, row));
    }

    [Fact]
    public void AScriptedThrowLeavesOneFixedByACardItsDice()
    {
        Player(0).buffCarrier.AddBuff(new CarBuff(diceCount: 1, damageValue: 0, casterIndex: 0), Model).ForEach(action => action.ExcuteOutside(Model));
        controller.battleSetting.forceStepData[0] = new() { [Model.turnCount] = new() { ForceSteps = 5 } };
        var roll = new RollDicePIAction(0);
        roll.DetermineRandomValue(controller);
        // With nothing else fixing the throw, the script for this turn replaces it by a single
        // die.
        Assert.Equal([5], roll.diceList);

        Player(0).diceBuffQueue = new([new(6)]);
        roll.DetermineRandomValue(controller);
        // The same script now gives way: the throw has two dice again, and both show the buff's 6.
        Assert.Equal([6, 6], Player(0).GetRollDiceDA(roll.diceList).diceList);
    }

    [Fact]
    public void AThrowSurvivesItsRecord()
    {
        // A third has no exact decimal form, so it comes back equal only if the record keeps full
        // precision.
        var thrown = new RollDicePIAction(1) { diceList = [4, 2], modelRandomValue = 1 / 3.0 };
        var restored = new RollDicePIAction();
        restored.AbsorbRecord(thrown.getRecord());
        Assert.Equal((1, 1 / 3.0), (restored.playerIndex, restored.modelRandomValue));
        Assert.Equal([4, 2], restored.diceList);
        restored.AbsorbRecord(new() { otherParam1 = "?", otherParam2 = "x:" });
        // Unreadable parameters don't throw; the throw falls back to a single 1 and a random value
        // of 0.
        Assert.Equal([1], restored.diceList);
        Assert.Equal(0, restored.modelRandomValue);
    }
}
