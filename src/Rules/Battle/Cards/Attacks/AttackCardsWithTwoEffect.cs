namespace ZarnGame;

/// <summary>An area attack that shows an effect on each slot before hitting it.</summary>
public abstract class AttackCardsWithTwoEffect : AttackRearCard
{
    public virtual string EffectBeforeName => "None";

    /// <summary>The effect shown before the hit in previews.</summary>
    public virtual string EffectBeforeSimulationName => "None";

    public override List<DisplayActionBase> GetDAOnSlots(UsingCardInput input, MapGridSlot slot, BattleModel model) =>
        [slot.ShowEffect(EffectBeforeName, waitsForTrigger: true), .. base.GetDAOnSlots(input, slot, model)];
}
