namespace ZarnGame;

// Copies for the AI. The copied model sets their slot.
public partial class PlayerBase
{
    /// <summary>In a lazy copy, the player whose piles are copied on first use.</summary>
    private PlayerBase? m_original;
    private CardControll<AbstractZarnCardBase>? m_cardControl;
    private CardControll<AbstractZarnCardBase>? m_slotDeck;

    private PlayerBase(PlayerBase original)
    {
        m_original = original;
        info = original.info;
        playerIndex = original.playerIndex;
        currentLife = original.currentLife;
        currentMana = original.currentMana;
        currentDirection = original.currentDirection;
        currentClockDirection = original.currentClockDirection;
        status = original.status;
        concedeStatus = original.concedeStatus;
        characterCard = original.characterCard;
        activeSkillCard = original.activeSkillCard.Clone();
        cardLevelTransformationManager = original.cardLevelTransformationManager;
        buffCarrier = original.buffCarrier.CopyForAI();
        buffCarrier.Init(this);
        foreach (var diceBuff in original.diceBuffQueue) diceBuffQueue.Enqueue(diceBuff.Copy());
    }

    /// <summary>The slot deck's cards for reading only; a lazy copy doesn't copy them for that.</summary>
    internal List<AbstractZarnCardBase> SlotCardsToRead => m_slotDeck?.deck ?? m_original!.SlotCardsToRead;

    public PlayerBase CopyForAI()
    {
        var copy = CopyLazily();
        (copy.m_cardControl, copy.m_slotDeck, copy.m_original) = (cardControl.CopyHandAndDeckForAI(), slotDeck.CopySlotDeckForAI(), null);
        return copy;
    }

    /// <summary>See <see cref="BattleModel.CopyLazily"/>.</summary>
    internal PlayerBase CopyLazily() => new(this);
}
