/*
 * Adds buffs to the player in seat 0, removes them again, and checks what the token on the board
 * carries meanwhile. Each change goes through Show, which returns only after the action is
 * reported, so the assertions see the finished display. The buff's id ties the model's dictionary
 * to the token's shown buffs.
 */
using Engine;

namespace ZarnGame;

public sealed class BuffDisplayTests : ShownActions
{
    /// <summary>
    /// Each buff added by Add takes this id, so it must be removed before the next one is added.
    /// </summary>
    private const int Id = 40;

    private RigBattleCharacter Token => (RigBattleCharacter)Board.GetCharacter(0)!;

    [Fact]
    public void ATokenCarriesWhatShowsABuffAndHowLongItLasts()
    {
        Add(new TimeBombBuff(5, 0, 1, default, 0));
        Assert.Equal(5, Token.PossessBuffs[Id].CountNumber);
        Show(new BuffTurnCountDownDA(0, Id, null));
        // The number on the token must follow the step count in the model after the countdown.
        Assert.Equal(((StepAbilityBuffBase)Token.playerBaseData.buffCarrier.buffDictionary[Id]).stepCount, Token.PossessBuffs[Id].CountNumber);
        Remove();
        Assert.Empty(Token.PossessBuffs);

        Add(new GodAngelBuff(0, 3, default, 0, 0));
        Assert.IsAssignableFrom<PossessGodBase>(Token.PossessBuffs[Id]);
        Remove();
        Assert.Empty(Token.PossessBuffs);

        // Nothing is seen of most buffs.
        Add(new FreezeBuff(1));
        Assert.Empty(Token.PossessBuffs);
        Remove();
    }

    [Fact]
    public void ACarTakesThePlaceOfTheFigureUntilItsRideIsOver()
    {
        // A boost throws more dice, too, but has no vehicle of its own.
        Show(new AddBuffDA(0, Id + 1, new Pipkin_Mafia_BoostBuff(1, 3, 0), showAnimation: true));
        Assert.Null(Token.currentVehicle);
        Add(new CarBuff(2, 0, 1));
        Assert.NotNull(Token.currentVehicle);
        Assert.False(Token.rigMeshRenderer!.Enabled);

        // A train takes the car along, and sets it down the right way round.
        Show(new DisapearDA(0, 0, 0, 0, 0, EDirection.Up, isSkill: false, shouldShowDest: true, ""));
        Show(new ShowToPosDA(0, 0, 0, EDirection.Up, isSkill: false, shouldShowDest: true, specialEffName: ""));
        Host.Step();
        // The token reappears facing up, so the car must show its back.
        Assert.EndsWith("_Back", ((SpriteRenderer)Token.currentVehicle.meshRenderer!).Sprite!.Name);
        Remove();
        Assert.Null(Token.currentVehicle);
        Assert.True(Token.rigMeshRenderer.Enabled);
    }

    private void Add(AbilityBuffBase buff) => Show(new AddBuffDA(0, Id, buff, showAnimation: true));

    private void Remove() => Show(new RemoveBuffDA(0, Id));
}
