/*
 * Differs from AttackRearCard only in flying effect and smoke trigger.
 */
namespace ZarnGame;

public class AttackRearCard_Front_attack2 : AttackRearCard
{
    public override string PrefabName => "Front_attack2";

    public override TriggerEvent AttackHits => TriggerEvent.AttackHits2;
}
