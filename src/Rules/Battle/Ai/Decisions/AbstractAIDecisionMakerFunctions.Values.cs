namespace ZarnGame;

// What a position is worth as it stands.
public abstract partial class AbstractAIDecisionMakerFunctions
{
    const float ShareOfSlotCards = 0.3f;
    const float PlainWonderPoint = 200;
    const float WonderPointPerLevel = 100;
    const int HighestWonderLevel = 3;

    /// <param name="dies">Set when no life is left, and never cleared.</param>
    public float GetNowValue(BattleModel model, PlayerBase player, ref bool dies) =>
        GetHealthValue(player, ref dies) + GetWonderValue(model, player) + GetManaValue(player) + GetBuffValue(model, player) + GetSlotCardValue(player);

    public float GetHealthValue(PlayerBase player, ref bool dies)
    {
        if (player.currentLife <= 0) dies = true;
        return GameDefinitions.Instance.VALUE_HEALTH_RATIO * player.currentLife;
    }

    /// <summary>The second wonder of a team counts half, the third a third.</summary>
    public float GetWonderValue(BattleModel model, PlayerBase player)
    {
        float basePoint = player.playerIndex == model.currentPlayerIndex ? AIPlayer.LevelOneWonderPoint : PlainWonderPoint;
        float sum = 0;
        int number = 0;
        foreach (var wonder in model.mapData.runtimeWonderObjects.Values)
        {
            if (wonder.ownRace != player.info.belongRace) continue;
            number++;
            if (wonder.level is >= 1 and <= HighestWonderLevel) sum += (basePoint + (wonder.level - 1) * WonderPointPerLevel) / number;
        }
        return sum;
    }

    public float GetManaValue(PlayerBase player) => AIPlayer.treatManaRatio * player.currentMana;

    public virtual float GetBuffValue(BattleModel model, PlayerBase player)
    {
        float sum = 0;
        foreach (var buff in player.buffCarrier.buffDictionary.Values) sum += buff.GetBuffPoint(model, player);
        return sum;
    }

    public float GetSlotCardValue(PlayerBase player)
    {
        float sum = 0;
        foreach (var card in player.slotDeck.deck)
            if (card is { cardBaseExcel: { } row, cardLevelExcel: not null })
                sum += GetSingleSlotCardManaValue(card) * AIPlayer.slotWeightForCardFromSlot.GetValueOrDefault(row.id, 1);
        return sum * ShareOfSlotCards;
    }

    public virtual float GetSingleSlotCardManaValue(AbstractZarnCardBase card) =>
        card is CharacterActiveSkillCardBase ? activeSkillManaValue : card.cardLevelExcel!.manaCost;

    /// <summary>Skills and cards from slots are free.</summary>
    public virtual int GetManaCost(AbstractZarnCardBase card) =>
        card is CharacterActiveSkillCardBase || !card.isFromDeck ? 0 : card.GetCost();

    /// <summary>Divides the gain of a skill: it is worth waiting for until it is about to be ready again anyway.</summary>
    public virtual float GetActiveSkillPointAdjuster(AbstractZarnCardBase card, BattleModel model, EAIUsingCardType usingCardType)
    {
        if (card is not CharacterActiveSkillCardBase { isFromDeck: true } skill) return 1;
        return GetActiveSkillAdjustmentByUsingCardType(skill.CD == 0 ? model.turnCount : model.turnCount % skill.CD, usingCardType);
    }

    public float GetActiveSkillAdjustmentByUsingCardType(int turn, EAIUsingCardType usingCardType) =>
        usingCardType == EAIUsingCardType.UsingCardWithMaxEfficiency ? 1 : turn * 3 + 1;

    public int GetManaPreserve(int turn) => turn * AIPlayer.manaPreservedPerTurn;
}
