namespace ZarnGame;

/// <summary>The lion starts from the target slot without hitting anybody there.</summary>
public class Zephine_ChCard_Simplize : Zephine_ChCard
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input) =>
        InTheDark(input.targetSlot, Charge(model, input, []));

    public override bool IsEffective(BattleModel model, PlayerBase caster) => IsAnybodyAhead(model, caster);
}
