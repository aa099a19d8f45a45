namespace ZarnGame;

/// <summary>One damage or heal. Percentages of 100 change nothing.</summary>
public class DamageData
{
    /// <summary>-1 for none.</summary>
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

    public DamageData() { }

    public DamageData(EDamageSourceType damageSource) => this.damageSource = damageSource;

    public DamageData Clone() => (DamageData)MemberwiseClone();

    public int getFinalValue() => throw new NotImplementedException();

    public override string ToString() =>
        $"damageType={damageType},originValue={originValue},getFinalValue = {getFinalValue()}, " +
        $"damageSource = {damageSource}, receiver = {receiverIndex}";
}
