namespace ZarnGame;

public class TrapFireCard : FireAreaCard
{
    protected override NPCBase NewFire(UsingCardInput input) => new TrapFireNPC(
        Damage(EDamageSourceType.TrapFire, Scaled(cardLevelExcel!.param1), input), GetArea(), (int)cardLevelExcel.param2);

    protected override bool CanBurn(MapSlotEffectBase? effect) => base.CanBurn(effect)
        && effect?.GetType() != typeof(MapSlotEffect_RandomGods) && effect?.GetType() != typeof(MapSlotEffect_RandomTeleport);

    protected override List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input) => GetEffects(model, input);
}
