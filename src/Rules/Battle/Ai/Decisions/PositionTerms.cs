namespace ZarnGame;

/// <summary>The terms of a position's score, weighted by a personality.</summary>
public static class PositionTerms
{
    /// <summary>What a point of mana will bring: some twenty points of damage, of which the enemy dodges most.</summary>
    public const float PointsPerMana = 10;
    private const float ShareOfSlotCards = 0.3f;
    private const int ManaToSpendSoon = 60;
    private const float ShareOfIdleMana = 0.2f;
    private const float LifeOfTheWeak = 1000;
    private const float MostGrowth = 10;
    private const float PlainWonderPoint = 200;
    private const float PointsPerWonderLevel = 100;
    private const int HighestWonderLevel = 3;
    /// <summary>An active skill in the slot deck, in mana.</summary>
    private const float ManaOfSkill = 300;

    public static float Health(PlayerBase player) => GameDefinitions.Instance.VALUE_HEALTH_RATIO * player.currentLife;

    /// <summary>Mana that can't be spent soon counts less, so that nobody sits on it while cheap cards would bring new ones into the hand.</summary>
    public static float Mana(PlayerBase player, AIPlayerData personality) => personality.treatManaRatio
        * (Math.Min(player.currentMana, ManaToSpendSoon) + Math.Max(0, player.currentMana - ManaToSpendSoon) * ShareOfIdleMana);

    /// <summary>The second wonder of a team counts half, the third a third.</summary>
    public static float DecliningWonders(BattleModel model, PlayerBase player, AIPlayerData personality)
    {
        var basePoint = player.playerIndex == model.currentPlayerIndex ? personality.LevelOneWonderPoint : PlainWonderPoint;
        float sum = 0;
        var number = 0;
        foreach (var wonder in model.mapData.WondersToRead.Values)
        {
            if (wonder.ownRace != player.info.belongRace) continue;
            number++;
            if (wonder.level is >= 1 and <= HighestWonderLevel) sum += (basePoint + (wonder.level - 1) * PointsPerWonderLevel) / number;
        }
        return sum;
    }

    /// <summary>
    /// The factor for a buff's points. Most buffs have a fixed value, which suits a weak player; strong players' cards hit harder, so that the same buff
    /// saves or costs them more.
    /// </summary>
    public static float GrowthOf(AbilityBuffBase buff, PlayerBase player) =>
        buff.GrowsWithItsNumbers ? 1 : Math.Clamp(player.info.maxLife / LifeOfTheWeak, 1, MostGrowth);

    /// <param name="manaOf">What a card is worth in mana.</param>
    public static float SlotCards(PlayerBase player, AIPlayerData personality, Func<AbstractZarnCardBase, float> manaOf)
    {
        float sum = 0;
        foreach (var card in player.SlotCardsToRead)
            if (card is { cardBaseExcel: { } row, cardLevelExcel: not null })
                sum += manaOf(card) * personality.slotWeightForCardFromSlot.GetValueOrDefault(row.id, 1);
        return sum * ShareOfSlotCards;
    }

    public static float ManaOf(AbstractZarnCardBase card) => card is CharacterActiveSkillCardBase ? ManaOfSkill : card.cardLevelExcel?.manaCost ?? 0;
}
