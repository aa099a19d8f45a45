/*
 * Holds one card as plain values for a learner, or an empty entry that pads a list.
 */
namespace ZarnGame;

public class ML_StateCard
{
    public int ownerIndex;
    public int cardId;
    public int cardLevel;
    public int cardMana;
    public EMLCardType cardType = EMLCardType.InSlotDeck;
    public int cardIndex;

    /// <summary>
    /// Keeps the given type, so that padding still shows which list it belongs to.
    /// </summary>
    public static ML_StateCard CreateEmpty(EMLCardType cardType) =>
        new() { cardId = -1, cardLevel = -1, cardMana = -1, cardIndex = -1, cardType = cardType };
}

public enum EMLCardType
{
    InDeck = 0,
    InHands = 1,
    InSlotDeck = 2,
}
