namespace ZarnGame;

/// <summary>The part of a card that piles depend on.</summary>
public abstract class AbstractCardBase
{
    /// <summary>Its key in the pile that holds it.</summary>
    public int controlIndex;
    public ECardControllStatus controllStatus;
    public ECardGetType cardGetType;

    public virtual void ResetWhenDraw() { }

    public virtual AbstractCardBase Clone() => (AbstractCardBase)MemberwiseClone();
}

public enum ECardControllStatus
{
    Deck = 0,
    Hands = 1,
    Discard = 2,
    Trash = 3,
}
