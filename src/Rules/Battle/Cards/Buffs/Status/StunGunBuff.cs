/*
 * Answers each meeting with lightning and a fixed next throw, while the damage comes only from the
 * buff that HitsHardestAtMeetings picks.
 */
namespace ZarnGame;

/// <summary>A shocked player's next throw shows only ones.</summary>
public class StunGunBuff : ContactBuffBase
{
    private const float Points = 60;

    public StunGunBuff(int roundCount, int gunDamage, DistanceStruct area, int casterIndex)
        : base(EBuffType.StunGun, EDamageSourceType.SunGun, gunDamage, area, casterIndex)
    {
        this.roundCount = roundCount;
        mBuffSustainRule = EBuffSustainRule.TurnEnd;
    }

    /// <summary>
    /// Only the hit depends on the comparison with the carrier's other buffs; the throw of ones is
    /// applied even when another buff does the damage.
    /// </summary>
    public override List<DisplayActionBase> GetSingleDamageDA(PlayerBase target, BattleModel model) =>
    [
        new PerformanceDA("Boom_Lightning", target.playerIndex, 0, -20, 0, withTrigger: true),
        new TriggerBuffDA(casterIndex, this, GameDefinitions.Instance.CARD_ID_StunGun, isPositive: true),
        .. buffCarrier.HitsHardestAtMeetings(this) ? [Hit(target)] : Array.Empty<DisplayActionBase>(),
        new ApplyDiceBuffDA(target.playerIndex, [new DiceBuff(1)]),
    ];

    /// <summary>
    /// Divides as floats: 2 rounds give 30 points, 3 give 20.
    /// </summary>
    public override float GetBuffPoint(BattleModel battleModel, PlayerBase player) => Points / roundCount;
}
