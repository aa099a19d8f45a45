/*
 * Encodes a card, real or filler, as sixteen integers, so that a list of fixed count fills a fixed
 * stretch of the player's block.
 */
namespace ZarnGame;

public class ML_StateCard : ML_DataBase
{
    private static readonly EMinionCardType[] MinionOrder = [EMinionCardType.Aircraft, EMinionCardType.Tank, EMinionCardType.Spell, EMinionCardType.Android];

    public int ownerIndex;
    public int cardId;
    public int cardLevel;
    public int cardMana;
    public EMLCardType cardType = EMLCardType.InSlotDeck;
    public int cardIndex;
    public int cardLife;
    public int cardAtk;
    public int atkRange;
    public int colActive;
    public EMinionCardType minionCardType;

    /// <summary>
    /// Of the values set to -1 only the mana is encoded; owner and minion type stay 0, so a filler
    /// reads as player 0's Spell that costs -1.
    /// </summary>
    public static ML_StateCard CreateEmpty(EMLCardType cardType) =>
        new() { cardId = -1, cardLevel = -1, cardMana = -1, cardIndex = -1, cardType = cardType };

    /// <summary>
    /// The minion type is written twice, by enum number and then by place in MinionOrder: Tank
    /// gives 0,0,1,0 and 0,1,0,0. Other gives four zeros, then 1,0,0,0, because its index of -1 is
    /// raised to 0.
    /// </summary>
    public override List<int> GetMLEncode() =>
    [
        .. OneHot(ownerIndex, 2), cardLife, cardAtk, cardMana, atkRange, 1, colActive,
        .. OneHot((int)minionCardType, MinionOrder.Length), .. OneHot(Math.Max(0, Array.IndexOf(MinionOrder, minionCardType)), MinionOrder.Length),
    ];
}

public enum EMLCardType
{
    InDeck = 0,
    InHands = 1,
    InSlotDeck = 2,
}

public enum EMinionCardType
{
    Spell = 0,
    Aircraft = 1,
    Tank = 2,
    Android = 3,
    Other = 4,
}
