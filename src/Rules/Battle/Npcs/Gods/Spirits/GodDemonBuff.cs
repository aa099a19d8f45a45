namespace ZarnGame;

/// <summary>Hurts its holder at each of their turn ends, for the rest of the battle. Another one of its kind only makes it stronger.</summary>
public class GodDemonBuff : TurnEndGodBuffBase
{
    private readonly DistanceStruct areaDistanceStruct;
    private int damageValue;

    /// <param name="roundCount">Ignored: this buff never counts down.</param>
    public GodDemonBuff(int casterIndex, int roundCount, DistanceStruct area, int damageValue) : base(roundCount: 0, casterIndex)
    {
        mBuffSustainRule = EBuffSustainRule.Infinity;
        godKey = EGodType.Demon;
        utilityType = EBuffUtilityType.NegativeSpirit;
        areaDistanceStruct = area;
        this.damageValue = damageValue;
    }

    /// <summary>It stays for the rest of the battle; three rounds of that are sure enough to count.</summary>
    public override float GetBuffPoint(BattleModel battleModel, PlayerBase player) => -60;

    protected override List<DisplayActionBase> Act(PlayerBase holder) =>
        Strike(holder.playerIndex, SpiritDamage.Demon(damageValue, casterIndex));

    public override void ModifySelf(List<float> value)
    {
        if (value is [var more]) damageValue += (int)more;
    }

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) =>
        string.Format(base.GetRealDesc(player, dataModel), ValueNow(SpiritDamage.Demon(damageValue, casterIndex), player, dataModel));
}
