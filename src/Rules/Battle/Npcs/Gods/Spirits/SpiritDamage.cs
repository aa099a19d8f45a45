namespace ZarnGame;

/// <summary>Builds the damage and heal records of spirits.</summary>
internal static class SpiritDamage
{
    public static DamageData Heal(int value, int casterIndex) => new(EDamageSourceType.Spirit)
    {
        damageType = EDamageType.Heal, originValue = value, canBeDefense = false, casterIndex = casterIndex,
    };

    public static DamageData Demon(int value, int casterIndex, EDamageSourceType source = EDamageSourceType.Demon) => new(source)
    {
        damageType = EDamageType.NormalDamage, originValue = value, casterIndex = casterIndex,
    };
}
