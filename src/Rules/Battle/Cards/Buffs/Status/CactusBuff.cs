namespace ZarnGame;

/// <summary>Boxing gloves: whoever meets the holder on a slot is hit.</summary>
public class CactusBuff : AbilityBuffBase
{
    const int GlovesCardId = 59;
    const float PointsPerStack = 60;

    int damageValue;
    readonly DistanceStruct areaDistanceStruct;

    public CactusBuff(int damageValue, DistanceStruct area, int casterIndex)
    {
        this.damageValue = damageValue;
        areaDistanceStruct = area;
        buffType = EBuffType.Cactus;
        this.casterIndex = casterIndex;
        utilityType = EBuffUtilityType.PositiveEquip;
    }

    public int CactusCount { get; private set; } = 1;

    public override bool ShouldShowSubNumber => true;

    public override int GetSubNumber => CactusCount;

    public override List<DisplayActionBase> OnPlayerMoveThrough(BattleModel model) => DealDamageToAllEnemyOnSlotDA(model);

    public override List<DisplayActionBase> OnOtherPlayerPassBy(BattleModel model, PlayerBase walkingPlayer) =>
        walkingPlayer.info.belongRace == buffCarrier.ownerPlayer.info.belongRace ? [] : GetSingleDamageDA(walkingPlayer, model);

    List<DisplayActionBase> DealDamageToAllEnemyOnSlotDA(BattleModel model)
    {
        var holder = buffCarrier.ownerPlayer;
        var here = holder.currentSlot?.GetCoordinate();
        return [.. model.getEnemyPlayer(holder.playerIndex)
            .Where(enemy => enemy.currentSlot?.GetCoordinate() == here)
            .SelectMany(enemy => GetSingleDamageDA(enemy, model))];
    }

    public List<DisplayActionBase> GetSingleDamageDA(PlayerBase target, BattleModel model) =>
        [.. Punch(target), new ReceiveDamageDA(target.playerIndex, GetDamageData(buffCarrier.ownerPlayer.playerIndex))];

    /// <summary>How the gloves hit, without the damage.</summary>
    public List<DisplayActionBase> Punch(PlayerBase target) =>
    [
        new TriggerBuffDA(casterIndex, this, GlovesCardId, isPositive: true),
        new PerformanceDA("Boxing_Attack", target.playerIndex, 0, -20, 0, withTrigger: true),
    ];

    public DamageData GetDamageData(int playerIndex) =>
        new(EDamageSourceType.Cactus) { damageType = EDamageType.NormalDamage, originValue = damageValue, casterIndex = playerIndex };

    /// <summary>Another pair of gloves: more damage, one stack more.</summary>
    public override void ModifySelf(List<float> value)
    {
        if (value is not [float more]) return;
        damageValue += (int)more;
        CactusCount++;
    }

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel)
    {
        var damage = GetDamageData(casterIndex);
        BuffDescDisplayer.SetDamageWithAllRatio(ref damage, dataModel);
        return string.Format(base.GetRealDesc(player, dataModel), damage.getFinalValue());
    }

    public override float GetBuffPoint(BattleModel battleModel, PlayerBase player) => CactusCount * PointsPerStack;
}
