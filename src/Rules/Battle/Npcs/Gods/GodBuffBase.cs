namespace ZarnGame;

/// <summary>A god's spirit, which possesses its holder.</summary>
public abstract class GodBuffBase : AbilityBuffBase
{
    /// <summary>Where the spirits begin among the training states' buff ids.</summary>
    const int FirstTrainingId = 25;

    public EGodType godKey;

    protected GodBuffBase(int roundCount, int casterIndex) : this(EBuffSustainRule.TurnEnd, casterIndex) => this.roundCount = roundCount;

    protected GodBuffBase(EBuffSustainRule sustainRule, int casterIndex)
    {
        buffType = EBuffType.SpiritCard;
        mBuffSustainRule = sustainRule;
        this.casterIndex = casterIndex;
    }

    public static bool IsGoodGod(AbilityBuffBase buff) => buff is GodBuffBase { godKey: > 0 };

    public override ML_StateBuff GetMLState()
    {
        var state = base.GetMLState();
        state.buffId = (int)godKey + FirstTrainingId;
        return state;
    }
}
