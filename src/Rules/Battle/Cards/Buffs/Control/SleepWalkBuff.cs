/*
 * Takes control and slot effects from its holder until its turns, counted at turn ends, run out.
 */
namespace ZarnGame;

/// <summary>The holder walks automatically and triggers no slot effects.</summary>
public class SleepWalkBuff : AbilityBuffBase
{
    private const float Points = -90;

    public SleepWalkBuff(int roundCount)
    {
        this.roundCount = roundCount;
        buffType = EBuffType.SleepWalk;
        mBuffSustainRule = EBuffSustainRule.TurnEnd;
        utilityType = EBuffUtilityType.Negative;
    }

    public override bool AbleToControlChar() => false;

    public override bool AbleToTriggerGrid() => false;

    /// <summary>
    /// Gives null while more than one round is left; in the last one it adds a WideAwakeBuff,
    /// unless the holder is already wide awake.
    /// </summary>
    public override List<DisplayActionBase>? OnTurnEnd(BattleModel battleModel) => WideAwakeBuff.After(this, buffCarrier, battleModel);

    public override float GetBuffPoint(BattleModel battleModel, PlayerBase player) => Points;
}
