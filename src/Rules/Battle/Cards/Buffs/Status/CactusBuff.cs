namespace ZarnGame;

/// <summary>Boxing gloves: hits every enemy who meets the holder on a slot.</summary>
public class CactusBuff : ContactBuffBase
{
    public const int MostPairs = 3;

    private const int GlovesCardId = 59;
    private const float PointsPerStack = 60;

    public CactusBuff(int damageValue, DistanceStruct area, int casterIndex)
        : base(EBuffType.Cactus, EDamageSourceType.Cactus, damageValue, area, casterIndex) { }

    public int CactusCount { get; private set; } = 1;

    public override bool ShouldShowSubNumber => true;

    public override int GetSubNumber => CactusCount;

    public override List<DisplayActionBase> GetSingleDamageDA(PlayerBase target, BattleModel model) =>
        buffCarrier.HitsHardestAtMeetings(this) ? [.. Punch(target), Hit(target)] : [];

    /// <summary>The display actions of a punch, without the damage.</summary>
    public List<DisplayActionBase> Punch(PlayerBase target) =>
    [
        new TriggerBuffDA(casterIndex, this, GlovesCardId, isPositive: true),
        new PerformanceDA("Boxing_Attack", target.playerIndex, 0, -20, 0, withTrigger: true),
    ];

    /// <summary>Another pair of gloves: more damage, one stack more.</summary>
    public override void ModifySelf(List<float> value)
    {
        if (value is not [float more] || CactusCount >= MostPairs) return;
        damageValue += (int)more;
        CactusCount++;
    }

    public override float GetBuffPoint(BattleModel battleModel, PlayerBase player) => CactusCount * PointsPerStack;
}
