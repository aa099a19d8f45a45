namespace ZarnGame;

public class CarCard : AbstractZarnCardBase
{
    public CarBuff GetCarBuff(int casterIndex) => new((int)cardLevelExcel!.param1, Scaled(cardLevelExcel.param2), casterIndex);

    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input) =>
        model.players[input.targetPlayerIndex].buffCarrier.AddBuff(GetCarBuff(input.casterIndex), model);
}
