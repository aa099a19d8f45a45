/*
 * Encodes one player as a run of integers: own values first, then sixteen for each card in hand
 * and deck. Nothing in the output marks where a list ends, so FillCards must bring both lists to
 * their agreed lengths before GetMLEncode runs; otherwise all later numbers shift, including the
 * blocks that ML_State appends after this one.
 */
namespace ZarnGame;

public class ML_StatePlayer : ML_DataBase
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
    /// <summary>
    /// Slot-deck cards and buffs are held here but not encoded, so their counts don't affect the
    /// length.
    /// </summary>
    public List<ML_StateCard> slotDeckCard = [];
    public List<ML_StateBuff> currentBuffs = [];

    /// <summary>Cuts or fills the list to the length that a learner expects.</summary>
    public static void FillCards(List<ML_StateCard> list, int count, EMLCardType cardType)
    {
        // Surplus cards are dropped from the end, so the order of the list decides which ones the
        // learner sees.
        if (list.Count > count) list.RemoveRange(count, list.Count - count);
        while (list.Count < count) list.Add(ML_StateCard.CreateEmpty(cardType));
    }

    /// <summary>
    /// Changes the given list in place, as FillCards does; fillers carry the id -1.
    /// </summary>
    public static void FillBuffs(List<ML_StateBuff> list, int count)
    {
        if (list.Count > count) list.RemoveRange(count, list.Count - count);
        while (list.Count < count) list.Add(ML_StateBuff.CreateEmpty());
    }

    /// <summary>
    /// Hand and deck are joined without a separator. A character outside the four listed ids gets
    /// only zero flags, and the direction becomes one signed number, 0 for anything but the two
    /// ring directions.
    /// </summary>
    public override List<int> GetMLEncode() =>
    [
        .. OneHot(playerIndex, 2), currentLife, currentMana, attack, nextDiceValue, counterclockwiseIndex, .. CharacterFlags(),
        clockwiseDirection switch { EDirection.Clockwise => -1, EDirection.Counterclockwise => 1, _ => 0 },
        Flag(skillCard_Usable), skillCard_CD, skillCard_TurnLeft, .. EncodeAll([.. handsCard, .. deckCard]),
    ];

    /// <summary>A flag for each of the four characters that learners are trained on, in table order.</summary>
    private IEnumerable<int> CharacterFlags() => BaseCardExcelManager.Instance.GetList()
        .Where(static row => row is { cardType: ECardType.Character, functionalType: ECardFunctionalType.Normal, id: 1011 or 1021 or 1101 or 1111 })
        .Select(row => Flag(row.id == characterCardId));
}
