namespace ZarnGame;

/// <summary>One damage or heal. Percentages of 100 change nothing.</summary>
public class DamageData
{
    /// <summary>Whatever defends the receiver, this percentage of a hit gets through.</summary>
    private const int LeastPassed = 50;

    /// <summary>-1 if no player caused it.</summary>
    public int casterIndex = -1;
    /// <summary>Set when the damage is received.</summary>
    public int receiverIndex = -1;
    public EDamageType damageType;
    public EDamageSourceType damageSource;
    public int originValue;
    public float attackPercentage;
    public float baseAttackPercentage;
    public int attackIncValue;
    public float defencePercentage;
    public int defenceIncValue;
    public float healPercentage;
    public bool canBeAmplifie = true;
    public bool canBeDefense = true;
    public bool amplifiedByBaseAttackPercentage = true;
    public float secondAttackPercentage = 100;
    public float secondDefensePercentage = 100;
    public float thirdDefensePercentage = 100;
    /// <summary>For the players to read; <c>null</c> until the hit is received.</summary>
    public List<DefenceShare>? defenceShares;

    public DamageData() { }

    public DamageData(EDamageSourceType damageSource) => this.damageSource = damageSource;

    /// <summary>Grows with the caster's attack; the receiver's defence doesn't shrink it.</summary>
    public static DamageData Heal(EDamageSourceType source, int value, int casterIndex) => new(source)
    {
        damageType = EDamageType.Heal, originValue = value, casterIndex = casterIndex, canBeDefense = false,
    };

    public DamageData Clone() => (DamageData)MemberwiseClone();

    /// <summary>The life taken or given. Uses 32-bit floats and truncation so that every side gets the same value.</summary>
    public int getFinalValue()
    {
        var value = canBeAmplifie ? Amplified() : originValue;
        if (canBeDefense)
        {
            var passed = Math.Max(LeastPassed, Round(100 - defencePercentage));
            value = (int)((long)value * passed / 100);
            value = Math.Max(0, (int)Percent(secondDefensePercentage, value) - defenceIncValue);
        }
        return (int)Percent(thirdDefensePercentage, value);
    }

    private int Amplified()
    {
        switch (damageType)
        {
            case EDamageType.NormalDamage:
                var damage = (int)Percent(secondAttackPercentage, Round(Percent(attackPercentage, originValue)));
                return WithBaseAttack(damage) + attackIncValue;
            case EDamageType.Heal:
                return WithBaseAttack(Round(Percent(healPercentage, originValue)));
            default:
                return originValue;
        }
    }

    private int WithBaseAttack(int value) => amplifiedByBaseAttackPercentage ? Round(Percent(baseAttackPercentage, value)) : value;

    private static float Percent(float percentage, int value) => percentage * value / 100;

    private static int Round(float value) => (int)Math.Round((double)value);

    public override string ToString() =>
        $"damageType={damageType},originValue={originValue},getFinalValue = {getFinalValue()}, " +
        $"damageSource = {damageSource}, receiver = {receiverIndex}";
}
