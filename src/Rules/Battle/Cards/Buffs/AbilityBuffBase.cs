namespace ZarnGame;

/// <summary>
/// A rule object that a player carries for a while. Its carrier calls the hooks; a hook returns display actions and
/// changes nothing but the buff itself and the record it is handed.
/// </summary>
public abstract partial class AbilityBuffBase : BuffBase
{
    protected EBuffType buffType;
    /// <summary>Rounds, uses or passes left, by the sustain rule.</summary>
    protected int roundCount;
    protected EBuffSustainRule mBuffSustainRule;
    protected int buffId;
    /// <summary>Set once the buff is stored; its owner is the holder.</summary>
    protected BuffCarrier buffCarrier = null!;
    /// <summary>The buff has produced its own removal, which is still to be applied.</summary>
    public bool hasRemoved;
    /// <summary><c>null</c> if the class has no row in the buff table.</summary>
    protected BuffExcelEntity? basicBuffExcel;

    protected AbilityBuffBase() => basicBuffExcel = BuffExcelManager.Instance.GetDataByID(name);

    public EBuffType BuffType => buffType;

    public int RoundCount => roundCount;

    public EBuffSustainRule buffSustainRule => mBuffSustainRule;

    public int BuffId => buffId;

    public int casterIndex { get; set; }

    public EBuffUtilityType utilityType { get; set; }

    /// <summary>The clone has no pending removal, because undo puts such clones back.</summary>
    public virtual AbilityBuffBase Clone()
    {
        var copy = (AbilityBuffBase)MemberwiseClone();
        copy.hasRemoved = false;
        return copy;
    }

    public virtual void Init(BuffCarrier buffCarrier, int buffId)
    {
        this.buffCarrier = buffCarrier;
        this.buffId = buffId;
        hasRemoved = false;
    }

    /// <summary>It only works from the next turn on, so the end of this one doesn't count.</summary>
    public bool StartsNextTurn { get; protected set; }

    public virtual void TurnCountDown()
    {
        if (StartsNextTurn) StartsNextTurn = false;
        else if (mBuffSustainRule != EBuffSustainRule.Infinity) roundCount--;
    }

    public virtual void ChangeRoundCount(int addCount) => roundCount += addCount;

    /// <summary>Adjusts the buff; each class defines what the values mean.</summary>
    public virtual void ModifySelf(List<float> value) { }
}
