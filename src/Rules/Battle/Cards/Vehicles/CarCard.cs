/*
 * Gives the target a CarBuff with param1 dice and scaled param2 damage. IsEffectiveAt is false
 * while the caster carries a car with the same meeting damage; one with other damage, higher or
 * lower, does not stop the play.
 */
namespace ZarnGame;

public class CarCard : AbstractZarnCardBase
{
    public CarBuff GetCarBuff(int casterIndex) => new((int)cardLevelExcel!.param1, Scaled(cardLevelExcel.param2), casterIndex);

    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input) =>
        model.players[input.targetPlayerIndex].buffCarrier.AddBuff(GetCarBuff(input.casterIndex), model);

    /// <summary>A new car takes the place of the old one.</summary>
    public override bool IsEffectiveAt(BattleModel model, UsingCardInput input) =>
        !GetCaster(model, input).buffCarrier.buffDictionary.Values.OfType<CarBuff>()
            .Any(car => car.DamageOfMeeting == GetCarBuff(input.casterIndex).DamageOfMeeting);
}
