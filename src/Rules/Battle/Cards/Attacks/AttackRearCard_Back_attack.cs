/*
 * Changes only effects and triggers: each slot shows BackAttackHits before its smoke and damage,
 * which the inherited code adds.
 */
namespace ZarnGame;

public class AttackRearCard_Back_attack : AttackCardsWithTwoEffect
{
    public override string PrefabName => "Back_attack";

    public override TriggerEvent AttackHits => TriggerEvent.BackAttackHits;

    public override TriggerEvent AttackHitsSimulation => TriggerEvent.BackAttackHitsSimulation;

    public override string EffectBeforeName => "BackAttackHits";

    public override string EffectBeforeSimulationName => "BackAttackHitsSimulation";
}
