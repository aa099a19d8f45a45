/*
 * Brings a player to the starting state of a battle: character, skill, buffs, life, mana and
 * shuffled deck. The order in init matters, since cards are bound to the player before passives
 * are read, and passives are in place before they can replace deck cards. The player has no slot
 * afterwards; SetCircularDirection is of use only once a slot and a facing are set.
 */
namespace ZarnGame;

public partial class PlayerBase
{
    /// <param name="seed">The battle's, so that every side shuffles alike.</param>
    public void init(int seed)
    {
        diceBuffQueue = [];
        status = EPlayerStatus.Alive;
        currentSlot = null;
        isMoving = false;
        characterCard = info.characterCard?.Clone()
            ?? throw new InvalidOperationException($"Player {playerIndex} has no character: there is no card {info.playerDeck.CharacterCardId}");
        // Without a skill in the loadout a plain one stands in, so that initAsActiveSkill has an
        // object to work on.
        activeSkillCard = info.activeSkillCardWithClass?.Clone() ?? new CharacterActiveSkillCardBase();
        buffCarrier.Init(this);
        initAllCard();

        currentLife = info.maxLife;
        currentMana = info.startingMana;
        // Life and mana are already set, so passives that read the player see the starting values.
        foreach (var passive in characterCard.GetPassiveBuffsDA(this) ?? []) buffCarrier.AddPlayerPassiveBuff(passive);

        ReplaceCardInDeck();
        cardControl.init(info.deckWithCardClass);
        cardControl.ReplenishCards_IntoDeck();
        if (GameDefinitions.Instance.SHUFFLE_DECK_WHEN_INITIALIZING_PLAYER) cardControl.Shuffle_Deck(seed);
        slotDeck.init([]);
        cardLevelTransformationManager.init(characterCard.cardLevel);
        mTurnTimeData = null;
    }

    public void initAllCard()
    {
        foreach (var card in info.deckWithCardClass)
        {
            card.init(this);
            card.isFromDeck = true;
        }
        characterCard.init(this);
        activeSkillCard.initAsActiveSkill(this, characterCard.cardId, characterCard.cardLevel);
    }

    /// <summary>Buffs may put other cards into the deck before it is laid out.</summary>
    public void ReplaceCardInDeck()
    {
        // This is the loadout's own list, so replacements stay in info, which all copies of the
        // player share.
        var deck = info.deckWithCardClass;
        for (var i = 0; i < deck.Count; i++)
        {
            if (!CheckToChangeCard(deck[i], GetCardLevelExcel(deck[i].cardBaseExcel!.id), out var replacement)) continue;
            // The replacement was made after initAllCard marked the deck, so it needs the mark
            // itself; without it, a cyclic deck would not get the card back after a discard.
            replacement.isFromDeck = true;
            deck[i] = replacement;
        }
    }

    public void SetCircularDirection(FullMapData map)
    {
        // Looks one step ahead in the facing. If there is no slot or no next one, or the next is
        // neither ring neighbour, the previous way round is kept.
        if (currentSlot == null || map.GetNextSlot(currentSlot, currentDirection) is not { } next) return;
        if (next == currentSlot.clockwiseSlot) currentClockDirection = EDirection.Clockwise;
        else if (next == currentSlot.counterClockwiseSlot) currentClockDirection = EDirection.Counterclockwise;
    }
}
