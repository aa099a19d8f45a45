/*
 * Holds one player's values, cards and buffs for a learner. The lists may have any length until
 * FillCards and FillBuffs bring them, in place, to a fixed one.
 */
namespace ZarnGame;

public class ML_StatePlayer
{
    public int playerIndex;
    public int startingLife;
    public int currentLife;
    public int currentMana;
    public int attack;
    public int nextDiceValue;
    public int currentSlotIndex;
    public int counterclockwiseIndex;
    public EDirection clockwiseDirection;
    public int characterCardId;
    public int characterCardLevel;
    public bool skillCard_Usable;
    public int skillCard_CD;
    public int skillCard_TurnLeft;
    public List<ML_StateCard> handsCard = [];
    public List<ML_StateCard> deckCard = [];
    public List<ML_StateCard> slotDeckCard = [];
    public List<ML_StateBuff> currentBuffs = [];

    /// <summary>Cuts or fills the list to the length that a learner expects.</summary>
    public static void FillCards(List<ML_StateCard> list, int count, EMLCardType cardType)
    {
        // Cuts from the end: with a count of 5, a list of 7 loses its last two, and one of 3 gets
        // two empty cards. The count must not be negative.
        if (list.Count > count) list.RemoveRange(count, list.Count - count);
        while (list.Count < count) list.Add(ML_StateCard.CreateEmpty(cardType));
    }

    public static void FillBuffs(List<ML_StateBuff> list, int count)
    {
        // Entries that stay keep their places, and the empty ones follow them.
        if (list.Count > count) list.RemoveRange(count, list.Count - count);
        while (list.Count < count) list.Add(ML_StateBuff.CreateEmpty());
    }
}
