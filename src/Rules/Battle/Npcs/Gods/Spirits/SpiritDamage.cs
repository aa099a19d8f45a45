/*
 * Creates a new DamageData at each call, so that callers don't share one record.
 */
namespace ZarnGame;

/// <summary>Builds the damage and heal records of spirits.</summary>
internal static class SpiritDamage
{
    public static DamageData Heal(int value, int casterIndex) => DamageData.Heal(EDamageSourceType.Spirit, value, casterIndex);

    /// <summary>
    /// The source matters beyond display, because wound demons decide by it whether to strike.
    /// </summary>
    public static DamageData Demon(int value, int casterIndex, EDamageSourceType source = EDamageSourceType.Demon) => new(source)
    {
        damageType = EDamageType.NormalDamage, originValue = value, casterIndex = casterIndex,
    };
}
