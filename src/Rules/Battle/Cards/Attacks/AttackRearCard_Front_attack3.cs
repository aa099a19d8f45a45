/*
 * Overrides the flying effect and smoke trigger; the rest is inherited.
 */
namespace ZarnGame;

public class AttackRearCard_Front_attack3 : AttackRearCard
{
    public override string PrefabName => "Front_attack3";

    public override TriggerEvent AttackHits => TriggerEvent.AttackHits3;
}
