namespace ZarnGame;

/// <summary>
/// A god's spirit, which possesses its holder. It acts on its holder's turns and counts down on its caster's.
/// </summary>
public abstract class GodBuffBase : AbilityBuffBase
{
    /// <summary>Where the spirits begin among the training states' buff ids.</summary>
    private const int FirstTrainingId = 25;

    public EGodType godKey;

    protected GodBuffBase(int roundCount, int casterIndex) : this(EBuffSustainRule.TurnEnd, casterIndex) => this.roundCount = roundCount;

    protected GodBuffBase(EBuffSustainRule sustainRule, int casterIndex)
    {
        buffType = EBuffType.SpiritCard;
        mBuffSustainRule = sustainRule;
        this.casterIndex = casterIndex;
    }

    /// <summary>Whether the caster's current turn is the first of its turns; if not, it can only act from the next one on.</summary>
    protected virtual bool CountsCurrentTurn(int holder) => holder == casterIndex;

    /// <summary>Called before it is stored.</summary>
    internal void Arrive(int holder) => StartsNextTurn = mBuffSustainRule == EBuffSustainRule.TurnEnd && !CountsCurrentTurn(holder);

    public static bool IsGoodGod(AbilityBuffBase buff) => buff is GodBuffBase { utilityType: EBuffUtilityType.PositiveSpirit };

    public static bool IsBadGod(AbilityBuffBase buff) => buff is GodBuffBase { utilityType: EBuffUtilityType.NegativeSpirit };

    /// <summary>Extends a good spirit's duration, for buffs that do so.</summary>
    /// <returns>Whether the arriving buff is a good spirit.</returns>
    internal static bool Lengthen(AbilityBuffBase buff, int rounds, out AbilityBuffBase sameBuff)
    {
        sameBuff = buff;
        if (buff is not GodBuffBase { BuffType: EBuffType.SpiritCard, utilityType: EBuffUtilityType.PositiveSpirit }) return false;
        buff.ChangeRoundCount(rounds);
        return true;
    }

    /// <summary>What three rounds of it are worth to its holder.</summary>
    protected virtual int PointsPerThreeRounds => 0;

    public override float GetBuffPoint(BattleModel battleModel, PlayerBase player) => roundCount * PointsPerThreeRounds / 3f;

    public override ML_StateBuff GetMLState()
    {
        var state = base.GetMLState();
        state.buffId = (int)godKey + FirstTrainingId;
        return state;
    }

    /// <summary>The spirit heals or hurts its holder.</summary>
    protected List<DisplayActionBase> Strike(int holder, DamageData damage) =>
        [new GodActiveDA(holder, buffId, this), new ReceiveDamageDA(holder, damage)];

    protected static ModifyManaDA GiveMana(int holder, int mana) =>
        new(holder, mana, EModifyManaSourceType.God, useSound: false, shouldLog: false, showUI: true);

    /// <summary>The heal to show: holders heal with their own strength, whoever cast the spirit.</summary>
    protected int HealNow(int healValue, PlayerBase? player, BattleModel? model) =>
        ValueNow(SpiritDamage.Heal(healValue, player?.playerIndex ?? casterIndex), player, model);

    /// <summary>The value to show: that of a strike on the player now.</summary>
    protected static int ValueNow(DamageData strike, PlayerBase? player, BattleModel? model)
    {
        if (player != null) strike.receiverIndex = player.playerIndex;
        BuffDescDisplayer.SetDamageWithAllRatio(ref strike, model);
        return strike.getFinalValue();
    }
}
