namespace ZarnGame;

/// <summary>
/// The base of every card and active skill. A card row names the class; rows and level give it its numbers. Cards draw
/// nothing at random: the values they need come in the input.
/// </summary>
public abstract partial class AbstractZarnCardBase : AbstractCardBase
{
    /// <summary>With it cards turn a random value into a seed of their own.</summary>
    public const int LARGE_PRIME = 1046527;

    public ECardEnterDiscardReason cardEnterDiscardReason;
    /// <summary>The card's row; whoever makes a card sets it first.</summary>
    public BaseCardExcelEntity? cardBaseExcel;
    public CardLevelExcelEntity? cardLevelExcel;
    /// <summary>Percent of the cost that a sale gives back.</summary>
    public int sellCardRatio;
    /// <summary>From the player's deck: played from the hand, and paid for.</summary>
    public bool isFromDeck;
    /// <summary>Percent, on the card's damage.</summary>
    public float AttackRatio = 100;
    /// <summary>Percent, on its other values.</summary>
    public float CardEffectRatio = 100;
    public float ManaOffset;

    public override void ResetWhenDraw()
    {
        AttackRatio = 100;
        CardEffectRatio = 100;
        ManaOffset = 0;
    }

    public override AbstractZarnCardBase Clone() => (AbstractZarnCardBase)MemberwiseClone();

    public virtual bool TriggerStaySlotEffect => false;

    /// <summary>Takes the player's own level of the card.</summary>
    public virtual void init(PlayerBase player) => throw new NotImplementedException();

    public void initWithLevel(int lv) => throw new NotImplementedException();

    public void CopyInfoFromOtherCard(AbstractZarnCardBase other) => throw new NotImplementedException();

    public string GetName() => cardBaseExcel?.cardName ?? GetType().Name;

    public virtual int GetCost() => throw new NotImplementedException();

    public int GetSellValue() => throw new NotImplementedException();

    public virtual EBattleTargetType GetTargetType() => cardBaseExcel!.targetType;

    /// <summary>How far it reaches.</summary>
    public virtual DistanceStruct GetDistance() => new(cardBaseExcel!.distanceRule, cardBaseExcel.distance);

    /// <summary>What it hits around its target.</summary>
    public virtual DistanceStruct GetArea() => new(cardBaseExcel!.areaRule, cardBaseExcel.areaDistance);

    public override string ToString() =>
        $"[Card Name = {GetName()}, level = {cardLevelExcel?.cardLevel}, controlIndex = {controlIndex},controlStatus = {controllStatus}]";
}

public enum ECardEnterDiscardReason
{
    None = 0,
    Play = 1,
    Sell = 2,
    Others = 3,
}
