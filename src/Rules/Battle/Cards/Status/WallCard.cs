namespace ZarnGame;

public class WallCard : AbstractZarnCardBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var (caster, numbers) = (GetCaster(model, input), cardLevelExcel!);
        return
        [
            caster.currentSlot!.ShowEffect("IronWallEffect"),
            .. caster.buffCarrier.AddBuff(new WallBuff((int)numbers.param2, (int)numbers.param1, EBuffType.None, input.casterIndex), model),
        ];
    }
}
