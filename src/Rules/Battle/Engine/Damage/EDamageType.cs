/*
 * Decides which reactions and reports a life change sets off in ReceiveDamageDA.
 */
namespace ZarnGame;

public enum EDamageType
{
    NormalDamage = 0,
    Heal = 1,
    ReflectDamage = 3,
    DamageOnDeath = 4,
}
