/*
 * Decides whether one condition row of an AI rule holds in the current battle. CheckMeetState
 * unpacks the row into a StateCheckerInput and passes it to Check, which settles the conditions on
 * the player's own state and on the turn count. The remaining types go to CheckEnemy together with
 * the first player that getEnemyPlayer returns. A type that neither switch knows ends up false, so
 * a rule with an unknown condition doesn't fire.
 */
namespace ZarnGame;

using static EAIRuleBaseStateType;
using static EDistanceRule;

/// <summary>Checks the conditions of a rule. Conditions about the enemy are false when no enemy is on the board.</summary>
public static class RuleBaseAI_StateChecker
{
    public static bool CheckMeetState(PlayerBase player, BattleModel model, AI_RuleBaseStateExcelEntity row) =>
        Check(row.stateType, new(player, model, row));

    public static bool Check(EAIRuleBaseStateType type, StateCheckerInput input)
    {
        var (self, model, x, name) = input;
        // The more, less, larger and smaller comparisons are strict: with x = 5,
        // CurrentTurnLargerThanX first holds in turn 6. The last arm looks for an enemy before the
        // type is examined, so a new enemy condition belongs in CheckEnemy and not here.
        return type switch
        {
            AlwaysPass => true,
            ManaMoreThanX => self.currentMana > x,
            HandsHasX => Holds(self, x),
            ActiveSkillReady => self.activeSkillCard.IsSkillUsable,
            CurrentTurnLargerThanX => model.turnCount > x,
            CurrentTurnSmallerThanX => model.turnCount < x,
            BetweenFrontXHasNPCY => HasNpcAhead(self, model, x, name),
            SelfHPMoreThanX => self.GetLifePercentage() > x,
            SelfHPLessThanX => self.GetLifePercentage() < x,
            SelfHasBadSpirit => HasEffect(self, isGood: false),
            SelfHasGoodSpirit => HasEffect(self, isGood: true),
            _ => model.getEnemyPlayer(self.playerIndex) is [var enemy, ..] && CheckEnemy(type, input, enemy),
        };
    }

    private static bool CheckEnemy(EAIRuleBaseStateType type, StateCheckerInput input, PlayerBase enemy)
    {
        var (self, model, x, name) = input;
        // Unlike the strict comparisons, the count of empty neighbours includes the limit: with x
        // = 2, two free slots are enough. A slot is free here when it has no NPC and allows cards.
        return type switch
        {
            EnemyHasXSlotInFrontY => enemy.GetWay(model, Front, x).Exists(slot => slot.SlotEffect?.GetType().Name == name),
            EnemyHPMoreThanX => enemy.GetLifePercentage() > x,
            EnemyHPLessThanX => enemy.GetLifePercentage() < x,
            EnemyHandsHasX => Holds(enemy, x),
            EnemyManaMoreThanX => enemy.currentMana > x,
            EnemyDistanceInRangeX => IsWithin(RectangleDistance),
            EnemyDistanceInLineX => IsWithin(Cross),
            EnemyHasGoodSpirit => HasEffect(enemy, isGood: true),
            EnemyHasBadSpirit => HasEffect(enemy, isGood: false),
            EnemyBetweenFrontXHasNPCY => HasNpcAhead(enemy, model, x, name),
            EnemyHasXEmptyNeighbors => enemy.currentSlot!.neighborSlot.Values.Count(static slot => slot is { slotNPC: null, AllowsCards: true }) >= x,
            _ => false,
        };

        // Measured from the player's place and facing towards the enemy, so for rules that depend
        // on direction the enemy's own facing plays no part.
        bool IsWithin(EDistanceRule rule) =>
            MapDistanceComputer.isViablePosition(model.mapData, self.Place, self.currentDirection, new(rule, x), enemy.Place);
    }

    private static bool Holds(PlayerBase player, int cardId) => player.cardControl.hands.Values.Any(card => card.cardBaseExcel?.id == cardId);

    /// <summary>
    /// The type is compared as text, so the table must spell the NPC type exactly as the enum does,
    /// including upper and lower case.
    /// </summary>
    private static bool HasNpcAhead(PlayerBase player, BattleModel model, int steps, string npcType) =>
        player.GetWay(model, Front, steps).Exists(slot => slot.slotNPC?.GetNPCType().ToString() == npcType);

    /// <summary>
    /// Passive buffs of the character are left out first, whatever their utility type. Otherwise a
    /// character with such a passive would meet the condition for as long as it lasts.
    /// </summary>
    private static bool HasEffect(PlayerBase player, bool isGood) => player.buffCarrier.buffDictionary.Values.Any(buff =>
        buff.BuffType is not (EBuffType.CharacterPassiveBuff or EBuffType.CharacterPassiveSkillDerived)
        && (isGood
            ? buff.utilityType is EBuffUtilityType.Positive or EBuffUtilityType.PositiveSpirit
            : buff.utilityType is EBuffUtilityType.Negative or EBuffUtilityType.NegativeSpirit));
}
