/*
 * Changes only effects and triggers: each slot shows NavalMine first, then smoke with
 * BackAttackHits3; area and damage are inherited.
 */
namespace ZarnGame;

public class AttackRearCard_Back_attack3 : AttackCardsWithTwoEffect
{
    public override string PrefabName => "Back_attack3";

    public override TriggerEvent AttackHits => TriggerEvent.BackAttackHits3;

    public override TriggerEvent AttackHitsSimulation => TriggerEvent.BackAttackHits3Simulation;

    public override string EffectBeforeName => "NavalMine";

    public override string EffectBeforeSimulationName => "NavalMineSimulation";
}
