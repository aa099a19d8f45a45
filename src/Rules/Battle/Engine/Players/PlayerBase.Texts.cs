/*
 * Renders a player as log text and as a state record for machine learning. GetMLState gathers
 * life, mana, character, skill, piles and buffs, and has the card and buff lists filled up to set
 * sizes through ML_StatePlayer. These methods read the copying properties, so calling them on a
 * lazy copy, even ToString for a log line, makes it take its own skill, piles or buffs.
 */
namespace ZarnGame;

// What logs and learners see of a player.
public partial class PlayerBase
{
    private const int LearnedBuffs = 10;

    public override string ToString() =>
        $"PlayerBase [index = {playerIndex}, character = {activeSkillCard}, Life = {currentLife}, Mana = {currentMana}, " +
        $"current slot = {currentSlot?.ToString() ?? "No current slot"}]";

    public string GetPlayerHandsString() =>
        $"Hand count = {cardControl.hands.Count}, Hand cards = [" +
        string.Concat(cardControl.hands.Select(static entry => $"[control index = {entry.Key}, card = {entry.Value}]")) + "]";

    public string GetPlayerBuffString() =>
        $"Buff count = {buffCarrier.buffDictionary.Count}, Buffs = [" +
        string.Concat(buffCarrier.buffDictionary.Values.Select(static buff => $"[{buff}]")) + "]";

    /// <summary>
    /// A value of -1 marks what is missing, such as the slot index of a player off the board or the
    /// level of an absent character. The draw pile's size is the largest deck less a full hand, so
    /// hand and draw pile together take MAX_CARD_DECK entries.
    /// </summary>
    public ML_StatePlayer GetMLState()
    {
        var settings = GameDefinitions.Instance;
        var state = new ML_StatePlayer
        {
            playerIndex = playerIndex,
            startingLife = info.maxLife,
            currentLife = currentLife,
            currentMana = currentMana,
            currentSlotIndex = currentSlot?.counterClockwiseIndex ?? -1,
            characterCardId = characterCard?.cardId ?? -1,
            characterCardLevel = characterCard?.cardLevel ?? -1,
            skillCard_Usable = activeSkillCard is { IsSkillUsable: true },
            skillCard_TurnLeft = activeSkillCard?.turnLeft ?? -1,
            handsCard = States(cardControl.hands.Values, EMLCardType.InHands, settings.BATTLE_MAX_HAND_CARDS),
            deckCard = States(cardControl.deck, EMLCardType.InDeck, settings.MAX_CARD_DECK - settings.BATTLE_MAX_HAND_CARDS),
            slotDeckCard = States(slotDeck.deck, EMLCardType.InSlotDeck, settings.SLOT_DECK_MAX_COUNT),
            currentBuffs = [.. buffCarrier.buffDictionary.Values.Select(static buff => buff.GetMLState())],
        };
        ML_StatePlayer.FillBuffs(state.currentBuffs, LearnedBuffs);
        return state;
    }

    /// <summary>
    /// Tags each card with the pile it lies in, then has FillCards fill the list up to count with
    /// entries of the same type. The loop itself drops nothing if a pile holds more than count.
    /// </summary>
    private static List<ML_StateCard> States(IEnumerable<AbstractZarnCardBase> cards, EMLCardType type, int count)
    {
        var states = new List<ML_StateCard>(count);
        foreach (var card in cards)
        {
            var state = card.GetML_StateCard();
            state.cardType = type;
            states.Add(state);
        }
        ML_StatePlayer.FillCards(states, count, type);
        return states;
    }
}
