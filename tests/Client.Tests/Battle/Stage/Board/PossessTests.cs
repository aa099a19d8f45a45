/*
 * Checks the things that hang on a token for its buffs: which of them is seen, how their numbers
 * are laid out and when they go. Put makes a thing from its template and enters it into
 * Token.PossessBuffs directly, so those tests need no buff in the rules' model. The last two tests
 * go through Board.Possess instead, and queue their dice buffs before it.
 */
using Engine;

namespace ZarnGame;

public sealed class PossessTests : BoardTest
{
    [Fact]
    public void ThoseOfAGroupTakeTurns()
    {
        var (angel, demon) = (Put<PossessGodBase>("PossessGodAngel", 1), Put<PossessGodBase>("PossessGodDemon", 2));
        Token.SetPossessBuffOrder(groupNumber: 7, 300);
        Host.Wait(1);
        // Ordering group 7 must leave the gods alone: both stay visible until their own group is
        // ordered.
        Assert.True(IsSeen(angel) && IsSeen(demon));

        Token.SetPossessBuffOrder(GameDefinitions.Instance.BATTLE_BUFF_GROUP_ID_GOD, 300);
        Host.Step();
        // Which god begins is left open. The test asks that just one is seen, and that they have
        // changed places a second later.
        var first = IsSeen(angel);
        Assert.NotEqual(first, IsSeen(demon));
        Host.Wait(1);
        Assert.Equal((!first, first), (IsSeen(angel), IsSeen(demon)));

        static bool IsSeen(PossessGodBase god) => god.GetRenderer()!.Object.ActiveInHierarchy;
    }

    [Theory]
    [InlineData(7, "0", 1)]
    [InlineData(12, "-0.25 0.25", .8f)]
    [InlineData(123, "-0.7 0 0.7", .6f)]
    public void LongNumbersStayInTheMiddle(int number, string places, float size)
    {
        var gun = Put<PossessStunGun>("PossessStunGun", 1);
        gun.SetCountNumSprite(number, false);
        // Digit sprites that the number doesn't need are inactive and mustn't be counted.
        var digits = gun.numberSpriteList.FindAll(static digit => digit.Object.Active);
        // The places are even around 0, so the number stays centred: two digits at -0.25 and 0.25,
        // three at -0.7, 0 and 0.7. The size shrinks with the length, from 1 to .8 to .6.
        Assert.Equal(places, string.Join(' ', digits.Select(static digit => $"{MathF.Round(digit.Transform.LocalPosition.X, 3):0.##}")));
        Assert.All(digits, digit => Assert.Equal(size, digit.Transform.LocalScale.X, 3));
        Assert.Equal($"{number}", string.Concat(digits.Select(static digit => digit.Sprite!.Name[^1])));
    }

    [Fact]
    public void DiceStepsCountDownAndGoOnWithTheNextValue()
    {
        var steps = Put<PossessDiceStep>("PossessDiceStep", 1);
        // Whoever is frozen throws a nought.
        steps.SetCountNumSprite(0, false);
        steps.SetTurnCountSprite(1);
        // The list holds the values to come. Its first is shown, with the length of its run as the
        // turn count: [3, 3, 5] gives dice03 and 2.
        steps.BuffTurnCountDown([3, 3, 5]);
        Assert.Equal(("dice03", "2"), (steps.countNumberSprite!.Sprite!.Name.Split('/')[^1], steps.turnCount!.Sprite!.Name.Split('/')[^1]));
        steps.BuffTurnCountDown([3, 5]);
        // With no values left the object destroys itself, which shows as equal to null after the
        // step.
        steps.BuffTurnCountDown([]);
        Host.Step();
        Assert.True(steps == null);
    }

    [Fact]
    public void EveryBuffThatTokensShowHasItsTemplate()
    {
        // The god marks come from the enum, so a new EGodType without a template fails here.
        string[] marks = ["PossessChest", "DiceStep", "TimeBomb", "FatigueBomb", "PartyTimeBomb", "Corvin", "PossessVehicleCar",
            .. Enum.GetNames<EGodType>().Select(static god => "PossessGod" + god)];
        Assert.All(marks, static mark =>
            Assert.True(StaticDataGetter.LoadPossessObj(mark) is { } template && template.GetComponent<PossessBehaviorBase>() is not null, mark));
    }

    [Fact]
    public void ATokenComesWithWhatItsPlayerHas()
    {
        // The two fours in a row give the dice step a turn count of 2, and the car's three dice
        // make its value 3 × 4 = 12.
        foreach (var value in new[] { 4, 4, 6 }) Board.runtimeModel.players[0].diceBuffQueue.Enqueue(new DiceBuff(value));
        Board.Possess(0, new GodAngelBuff(0, 3, default, 0, 0), new TimeBombBuff(5, 0, 1, default, 0), new CarBuff(2, 0, 0));
        Host.Wait(1);
        Assert.Equal([3, 5], Token.PossessBuffs.Values.Select(static thing => thing.CountNumber));
        // The car throws three dice.
        Assert.Equal((12, "2"), (Token.diceStep!.CountNumber, Token.diceStep.turnCount!.Sprite!.Name[^1..]));
        // In a vehicle the token's own mesh is hidden.
        Assert.Equal((false, EDirection.Right), (Token.meshRenderer!.Enabled, Token.currentVehicle!.currentDirection));
    }

    [Fact]
    public void WhatHangsOnATokenBelongsToItsPlayer()
    {
        var rival = Board.runtimeModel.players[1];
        rival.diceBuffQueue.Enqueue(new DiceBuff(4));
        Board.Possess(1, new TimeBombBuff(5, 0, 1, default, 0), new CarBuff(2, 0, 0));
        Host.Wait(1);
        var token = Board.GetCharacter(1)!;
        Assert.All([token.diceStep!, token.currentVehicle!, .. token.PossessBuffs.Values], thing => Assert.Same(rival, thing.GetOwnerPlayer()));
    }

    private T Put<T>(string template, int buff) where T : PossessBehaviorBase
    {
        var made = SceneObject.Instantiate(StaticDataGetter.LoadPossessObj(template)!, Token.godPos).GetComponent<T>()!;
        Token.PossessBuffs[buff] = made;
        return made;
    }
}
