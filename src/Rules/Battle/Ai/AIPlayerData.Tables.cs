using System.Globalization;

namespace ZarnGame;

public partial class AIPlayerData
{
    public AIPlayerData() { }

    /// <summary>For a player whom no table describes: it plays as well as it can.</summary>
    public static AIPlayerData OfBot() => new()
    {
        aiUsingCardType = EAIUsingCardType.UsingCardWithMaxEfficiency, cardUsageLimit = EAICardUsageLimit.Rank4, treatManaRatio = 0.3f,
        aiUseCardInterval = 0.8f,
    };

    /// <summary>The personality as its row gives it; decks add thresholds and combinations.</summary>
    public AIPlayerData(AI_PersonalityExcelEntity personality)
    {
        personalityID = personality.personalityID;
        AggresiveRatio = personality.AggresiveRatio;
        DefensiveRatio = personality.DefensiveRatio;
        aiUsingCardType = personality.AIUsingCardType;
        manaPreservedPerTurn = personality.manaPreservedPerTurn;
        treatManaRatio = personality.treatManaRatio;
        aiUseCardInterval = personality.aiUseCardInterval;
        GenerateSlotWeightData(AI_SlotWeightExcelManager.Instance.GetDataBy_WeightID(personality.slotWeightID));
    }

    /// <param name="weightBySlotType">By the class name of a slot effect; unknown names are passed over.</param>
    public void GenerateSlotWeightData(Dictionary<string, AI_SlotWeightExcelEntity>? weightBySlotType)
    {
        if (weightBySlotType == null) return;
        foreach (var effect in MapSlotEffectGetter.Instance.mapTypeEffectsTable.Values)
        {
            if (!weightBySlotType.TryGetValue(effect.GetType().Name, out var row)) continue;
            if (effect is MapSlotEffect_GainCardBase gainCard) slotWeightForCardFromSlot.Add(gainCard.gainCardId, row.slotWeight);
            else if (effect is MapSlotEffect_Wonder) LevelOneWonderPoint *= row.slotWeight;
        }
    }

    public void GenerateThesholdData(AI_PersonalityExcelEntity personality, List<AI_UsingDeckExcelEntity>? deckRows)
    {
        preferWonder = personality.PreferWonderType;
        foreach (var row in deckRows ?? [])
        {
            // A character's threshold is that of its skill.
            int cardId = row.CardOrder < 0
                ? CharCardLevelExcelManager.Instance.GetDataBy_CardID_WithLeastLevel(row.CardID)!.ActiveSkillID
                : row.CardID;
            newThreshHoldForCard.TryAdd(cardId, row.Threshold);
        }
    }

    public void GenerateCombo(List<AI_ComboListExcelEntity>? combos)
    {
        foreach (var row in combos ?? [])
            AllCombinations.Add([.. row.Combo.Split('-').Select(static id => int.Parse(id, CultureInfo.InvariantCulture))]);
    }
}
