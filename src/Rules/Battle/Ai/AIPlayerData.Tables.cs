using System.Globalization;

namespace ZarnGame;

public partial class AIPlayerData
{
    public AIPlayerData() { }

    /// <summary>Creates the data of a bot that has no personality row and plays as well as it can.</summary>
    public static AIPlayerData OfBot() => new()
    {
        aiUsingCardType = EAIUsingCardType.UsingCardWithMaxEfficiency, cardUsageLimit = EAICardUsageLimit.Rank4, treatManaRatio = 0.3f,
        aiUseCardInterval = 0.8f,
    };

    /// <summary>Reads a personality row. Thresholds and card combinations are added later from the deck.</summary>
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

    /// <param name="weightBySlotType">Keyed by the class name of a slot effect; unknown names are ignored.</param>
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
            var cardId = row.CardOrder < 0
                ? CharCardLevelExcelManager.Instance.GetDataBy_CardID_WithLeastLevel(row.CardID)!.ActiveSkillID
                : row.CardID;
            newThreshHoldForCard.TryAdd(cardId, row.Threshold);
        }
    }

    public void GenerateCombo(List<AI_ComboListExcelEntity>? combos)
    {
        foreach (var row in combos ?? []) AllCombinations.Add([.. row.Combo.Split('-').Select(static id => int.Parse(id, CultureInfo.InvariantCulture))]);
    }
}
