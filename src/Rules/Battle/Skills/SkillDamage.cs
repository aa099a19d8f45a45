namespace ZarnGame;

/// <summary>The records of damage and heals by which skills and passives act.</summary>
internal static class SkillDamage
{
    /// <param name="value">Truncated to an integer.</param>
    public static DamageData Hit(int casterIndex, float value) => new(EDamageSourceType.CharacterSkill)
    {
        damageType = EDamageType.NormalDamage, originValue = (int)value, casterIndex = casterIndex,
    };

    /// <param name="value">Truncated to an integer.</param>
    public static DamageData Heal(int casterIndex, float value) => DamageData.Heal(EDamageSourceType.CharacterSkill, (int)value, casterIndex);
}
