namespace ZarnGame;

/// <summary>A demon that adds its own damage when its holder is hurt. Each strike, and each good spirit that comes, costs it one use.</summary>
public abstract class WoundDemonBuffBase : GodBuffBase
{
    protected int damageValue;

    protected WoundDemonBuffBase(EGodType godKey, int casterIndex, int uses, int damageValue)
        : base(EBuffSustainRule.UseCount, casterIndex)
    {
        this.godKey = godKey;
        utilityType = EBuffUtilityType.NegativeSpirit;
        roundCount = uses;
        this.damageValue = damageValue;
    }

    public override List<DisplayActionBase>? OnTakeDamage(PlayerBase player, DamageData damage, BattleModel model) =>
        IsProvokedBy(damage) ? [.. Strike(player.playerIndex, MakeDamage()), .. Use(model)] : [];

    /// <summary>Demons don't provoke each other, or they would never end.</summary>
    protected virtual bool IsProvokedBy(DamageData damage) =>
        damage.damageSource is not (EDamageSourceType.Demon or EDamageSourceType.UseCard);

    public override List<DisplayActionBase>? OnAddOtherBuff(AbilityBuffBase newBuff, BattleModel model) =>
        IsGoodGod(newBuff) ? Use(model) : null;

    protected abstract List<DisplayActionBase> Use(BattleModel model);

    protected BuffTurnCountDownDA CountDown() => new(buffCarrier.ownerPlayer.playerIndex, buffId, this);

    private DamageData MakeDamage() => SpiritDamage.Demon(damageValue, casterIndex);

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) =>
        string.Format(base.GetRealDesc(player, dataModel), ValueNow(MakeDamage(), player, dataModel), roundCount);
}
