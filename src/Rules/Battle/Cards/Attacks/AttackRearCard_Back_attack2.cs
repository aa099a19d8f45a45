/*
 * Swaps the flying effect and the hit triggers; no extra effect precedes the hit.
 */
namespace ZarnGame;

public class AttackRearCard_Back_attack2 : AttackRearCard
{
    public override string PrefabName => "Back_attack2";

    public override TriggerEvent AttackHits => TriggerEvent.BackAttackHits2;

    public override TriggerEvent AttackHitsSimulation => TriggerEvent.BackAttackHits2Simulation;
}
