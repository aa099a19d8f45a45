namespace ZarnGame;

/// <summary>
/// The base of every card and active skill. A card row names the class; rows and level give it its numbers. Cards draw
/// nothing at random: the values they need come in the input.
/// </summary>
public abstract partial class AbstractZarnCardBase : AbstractCardBase
{
    /// <summary>Multiplier with which cards turn a random value into a seed.</summary>
    public const int LARGE_PRIME = 1046527;

    public ECardEnterDiscardReason cardEnterDiscardReason;
    /// <summary>The card's table row; set by the factory before any other use.</summary>
    public BaseCardExcelEntity? cardBaseExcel;
    public CardLevelExcelEntity? cardLevelExcel;
    /// <summary>The round in which it last left the hand. It may come back at once, but can't be played again before its player's next turn.</summary>
    public int roundOfLastUse = -1;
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
    public virtual void init(PlayerBase player)
    {
        if (cardBaseExcel == null) return;
        cardLevelExcel ??= NearestLevel(cardBaseExcel.id, player.GetCardLevelExcel(cardBaseExcel.id));
        SetUnpaid();
    }

    public void initWithLevel(int lv)
    {
        if (cardBaseExcel == null) return;
        cardLevelExcel = CardLevelExcelManager.Instance.GetDataBy_CardID_WithLvOrLeastLv(cardBaseExcel.id, lv);
        SetUnpaid();
    }

    private static CardLevelExcelEntity? NearestLevel(int cardId, int level)
    {
        var table = CardLevelExcelManager.Instance;
        if (table.GetDataBy_CardID_WithLeastLevel(cardId) is not { } lowest || table.GetDataBy_CardID_WithMaxLevel(cardId) is not { } highest) return null;
        return table.GetDataBy_CardID_Level(cardId, MathExtension.MiddleOfThree(lowest.cardLevel, level, highest.cardLevel));
    }

    /// <summary>Marks the card as free; cards of a deck are marked as paid afterwards.</summary>
    private void SetUnpaid()
    {
        isFromDeck = false;
        sellCardRatio = (int)GameDefinitions.Instance.BATTLE_CARD_SELL_RATIO;
    }

    /// <summary>For a card that takes another one's place in a pile.</summary>
    public void CopyInfoFromOtherCard(AbstractZarnCardBase other)
    {
        cardEnterDiscardReason = other.cardEnterDiscardReason;
        isFromDeck = other.isFromDeck;
        sellCardRatio = other.sellCardRatio;
        AttackRatio = other.AttackRatio;
        CardEffectRatio = other.CardEffectRatio;
        ManaOffset = other.ManaOffset;
    }

    public string GetName() => cardBaseExcel?.cardName ?? GetType().Name;

    public virtual int GetCost() => cardLevelExcel == null ? 0 : Math.Max(0, cardLevelExcel.manaCost + (int)ManaOffset);

    public int GetSellValue() => (int)MathF.Ceiling(GetCost() * sellCardRatio * 0.01f);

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
