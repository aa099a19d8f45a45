namespace ZarnGame;

/// <summary>A god on the board, which possesses the player who stops there.</summary>
public abstract class GodNPCBase : NPCBase
{
    /// <summary>The rank of its kind.</summary>
    public int priorityIndex;
    /// <summary>Rounds left on the board.</summary>
    public new int aliveTurns;
    /// <summary>Its level row holds the god's numbers.</summary>
    public AbstractZarnCardBase card;
    public EGodType godType;

    protected GodNPCBase(EGodType godType, AbstractZarnCardBase card, int aliveTurns, int priorityIndex)
    {
        this.godType = godType;
        this.card = card;
        this.aliveTurns = aliveTurns;
        this.priorityIndex = priorityIndex;
    }

    public override ENPCType npcType => ENPCType.God;

    public virtual List<DisplayActionBase> Possess(PlayerBase player, BattleModel model, bool isPositive) => throw new NotImplementedException();
}
