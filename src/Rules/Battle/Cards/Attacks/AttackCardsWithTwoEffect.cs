namespace ZarnGame;

/// <summary>Shows something on each slot before it is hit.</summary>
public abstract class AttackCardsWithTwoEffect : AttackRearCard
{
    public virtual string EffectBeforeName => "None";

    /// <summary>The same in previews.</summary>
    public virtual string EffectBeforeSimulationName => "None";

    public override List<DisplayActionBase> GetDAOnSlots(UsingCardInput input, MapGridSlot slot, BattleModel model) =>
        [slot.ShowEffect(EffectBeforeName, waitsForTrigger: true), .. base.GetDAOnSlots(input, slot, model)];
}
