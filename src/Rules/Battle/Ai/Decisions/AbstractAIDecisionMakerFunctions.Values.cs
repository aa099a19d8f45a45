namespace ZarnGame;

// Scores a position without looking ahead.
public abstract partial class AbstractAIDecisionMakerFunctions
{
    private Func<AbstractZarnCardBase, float>? m_manaOfSlotCard;

    /// <param name="dies">Set when no life is left, and never cleared.</param>
    public float GetNowValue(BattleModel model, PlayerBase player, ref bool dies) =>
        GetHealthValue(player, ref dies) + GetWonderValue(model, player) + GetManaValue(player) + GetBuffValue(model, player) + GetSlotCardValue(player);

    /// <param name="dies">Set when no life is left, and never cleared.</param>
    public float GetHealthValue(PlayerBase player, ref bool dies)
    {
        if (player.currentLife <= 0) dies = true;
        return PositionTerms.Health(player);
    }

    public float GetWonderValue(BattleModel model, PlayerBase player) => PositionTerms.DecliningWonders(model, player, AIPlayer);

    public float GetManaValue(PlayerBase player) => PositionTerms.Mana(player, AIPlayer);

    public float GetSlotCardValue(PlayerBase player) => PositionTerms.SlotCards(player, AIPlayer, m_manaOfSlotCard ??= GetSingleSlotCardManaValue);

    /// <summary>What a card that waits in the slot deck is worth in mana.</summary>
    public virtual float GetSingleSlotCardManaValue(AbstractZarnCardBase card) => PositionTerms.ManaOf(card);

    public virtual float GetBuffValue(BattleModel model, PlayerBase player)
    {
        float sum = 0;
        foreach (var buff in player.BuffsToRead.Buffs) sum += buff.GetBuffPoint(model, player) * PositionTerms.GrowthOf(buff, player);
        return sum;
    }

    /// <summary>Skills and cards from slots are free.</summary>
    public virtual int GetManaCost(AbstractZarnCardBase card) =>
        card is CharacterActiveSkillCardBase || !card.isFromDeck ? 0 : card.GetCost();

    /// <summary>The divisor for a skill's gain: a skill is worth saving until it is about to be ready again anyway.</summary>
    public virtual float GetActiveSkillPointAdjuster(AbstractZarnCardBase card, BattleModel model, EAIUsingCardType usingCardType)
    {
        if (card is not CharacterActiveSkillCardBase { isFromDeck: true } skill) return 1;
        return GetActiveSkillAdjustmentByUsingCardType(skill.CD == 0 ? model.turnCount : model.turnCount % skill.CD, usingCardType);
    }

    public float GetActiveSkillAdjustmentByUsingCardType(int turn, EAIUsingCardType usingCardType) =>
        usingCardType == EAIUsingCardType.UsingCardWithMaxEfficiency ? 1 : turn * 3 + 1;

    public int GetManaPreserve(int turn) => turn * AIPlayer.manaPreservedPerTurn;
}
