namespace ZarnGame;

/// <summary>From the next hit on, its holder has more defence until that turn ends.</summary>
public class HelmetBuff : DirectDamageDefenseSecretBuff
{
    private const float Points = 65;

    private readonly float defValue;
    /// <summary>Set once a hit has triggered it; it then lasts until the enemy's turn ends.</summary>
    private bool isTrigger;
    /// <summary>The triggering hit, which is reduced too although the trigger action has not been applied yet.</summary>
    private DamageData? answered;

    public HelmetBuff(float defValue)
    {
        this.defValue = defValue;
        buffType = EBuffType.Helmet;
    }

    public override bool CheckAbleToResistDamage(
        int currentPlayerIndex, int recievePlayerIndex, DamageData damage, BattleModel model, out List<DisplayActionBase>? subActions)
    {
        subActions = [];
        if (!CheckToActivate(currentPlayerIndex, recievePlayerIndex, damage)) return false;
        subActions = [PermormanceEffect(recievePlayerIndex), new ModifyBuffDA(recievePlayerIndex, buffId, [1], this)];
        answered = isTrigger ? null : damage;
        return true;
    }

    public static PerformanceDA PermormanceEffect(int targetIndex) => new("Helmet", targetIndex, withTrigger: false);

    public override void ModifySelf(List<float> value)
    {
        if (value is [float turns])
        {
            roundCount = (int)turns;
            mBuffSustainRule = EBuffSustainRule.EnemyTurnEnd;
            isTrigger = true;
        }
    }

    public override void BuffDefense(DamageData damage, PlayerBase player)
    {
        if (isTrigger) damage.defencePercentage += defValue;
    }

    public override List<DisplayActionBase>? ConvertDamageData(DamageData damage, PlayerBase player)
    {
        if (damage == answered)
        {
            damage.defencePercentage += defValue;
            damage.defenceShares = [new(this, -(int)MathF.Round(defValue))];
        }
        answered = null;
        return null;
    }

    public override string GetRealDesc(bool isSecret, PlayerBase? player) => isSecret ? base.GetRealDesc(true, player) : RowText(defValue);

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) => RowText(defValue);

    public override float GetBuffPoint(BattleModel battleModel, PlayerBase player) => Points;
}
