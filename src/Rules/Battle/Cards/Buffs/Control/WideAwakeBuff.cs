namespace ZarnGame;

/// <summary>After a turn lost to sleep or ice, neither can take the holder's next one.</summary>
public class WideAwakeBuff : AbilityBuffBase
{
    private WideAwakeBuff()
    {
        roundCount = 1;
        mBuffSustainRule = EBuffSustainRule.TurnEnd;
        utilityType = EBuffUtilityType.Neutral;
    }

    /// <summary>For the end of a turn in which the buff held its holder.</summary>
    public static List<DisplayActionBase>? After(AbilityBuffBase captor, BuffCarrier holder, BattleModel model) =>
        captor.RoundCount > 1 || holder.IsWideAwake ? null : holder.AddBuff(new WideAwakeBuff(), model);
}
