namespace ZarnGame;

// Copies for the AI. The copied model sets their slot.
public partial class PlayerBase
{
    /// <summary>In a lazy copy, the player whose piles, buffs and skill are copied on first use.</summary>
    private PlayerBase? m_original;
    private CardControll<AbstractZarnCardBase>? m_cardControl;
    private CardControll<AbstractZarnCardBase>? m_slotDeck;
    private CharacterActiveSkillCardBase? m_activeSkillCard;
    private BuffCarrier? m_buffCarrier;
    private Queue<DiceBuff>? m_diceBuffQueue;
    private HashSet<int>? m_playedCards;
    private Dictionary<EGuildBossFightIngredientType, int>? m_ownedIngredients;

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
        cardLevelTransformationManager = original.cardLevelTransformationManager;
    }

    /// <summary>The slot deck's cards for reading only; a lazy copy doesn't copy them for that.</summary>
    internal List<AbstractZarnCardBase> SlotCardsToRead => m_slotDeck?.deck ?? m_original!.SlotCardsToRead;

    /// <summary>The buffs for reading only, likewise.</summary>
    internal BuffCarrier BuffsToRead => m_buffCarrier ?? m_original!.BuffsToRead;

    private CharacterActiveSkillCardBase SkillToRead => m_activeSkillCard ?? m_original!.SkillToRead;

    public PlayerBase CopyForAI()
    {
        var copy = CopyLazily();
        copy.m_cardControl = cardControl.CopyHandAndDeckForAI();
        copy.m_slotDeck = slotDeck.CopySlotDeckForAI();
        _ = (copy.activeSkillCard, copy.buffCarrier, copy.diceBuffQueue);
        copy.m_original = null;
        return copy;
    }

    /// <summary>See <see cref="BattleModel.CopyLazily"/>.</summary>
    internal PlayerBase CopyLazily() => new(this);
}
