namespace ZarnGame;

/// <summary>Adds percentages to its holder's attack and defence.</summary>
public class AttackandDefenseBuff : AbilityBuffBase
{
    /// <summary>Most battles end in round 9 or 10.</summary>
    private const int RoundsOfALife = 10;

    protected float ATK_value;
    protected float DEF_value;

    public AttackandDefenseBuff(
        int round, float ATK_value, float DEF_value, EBuffType buffType, int casterIndex, EBuffUtilityType utilityType)
        : this(EBuffSustainRule.TurnEnd, ATK_value, DEF_value, buffType, casterIndex, utilityType) => roundCount = round;

    public AttackandDefenseBuff(
        EBuffSustainRule sustainRule, float ATK_value, float DEF_value, EBuffType buffType, int casterIndex,
        EBuffUtilityType utilityType)
    {
        mBuffSustainRule = sustainRule;
        this.ATK_value = ATK_value;
        this.DEF_value = DEF_value;
        this.buffType = buffType;
        this.casterIndex = casterIndex;
        this.utilityType = utilityType;
    }

    public float ATK_Value => ATK_value;

    public float DEF_Value => DEF_value;

    public void StackBuffValue(float value) => ATK_value += value;

    public override void BuffAttack(DamageData damage, PlayerBase player) => damage.attackPercentage += ATK_value;

    public override void BuffDefense(DamageData damage, PlayerBase player) => damage.defencePercentage += DEF_value;

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) =>
        RowText(Signed(ATK_value), Signed(DEF_value));

    public override bool GrowsWithItsNumbers => true;

    /// <summary>Its share of what a player usually deals or takes in a round, for each round that is left.</summary>
    public override float GetBuffPoint(BattleModel battleModel, PlayerBase player)
    {
        var roundsLeft = Math.Max(1, GameDefinitions.Instance.GAME_MAX_ROUND - battleModel.turnCount);
        var rounds = mBuffSustainRule == EBuffSustainRule.Infinity ? roundsLeft : roundCount;
        return (ATK_value + DEF_value) / 100 * rounds * GameDefinitions.Instance.VALUE_HEALTH_RATIO * player.info.maxLife / RoundsOfALife;
    }

    /// <summary>For the panel that shows a player's total state as if it were a buff.</summary>
    public string GetDescForFakePlayerStateBuff() => RowText(ATK_value, DEF_value);
}
