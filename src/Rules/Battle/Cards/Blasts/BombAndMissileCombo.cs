namespace ZarnGame;

/// <summary>The AI plays a bomb or a missile only when it also holds the other, can pay for both and would hit.</summary>
internal static class BombAndMissileCombo
{
    private const int ManaOfOtherCard = 50;

    /// <param name="others">The cards that go with it. A player without any of them uses the card at will.</param>
    /// <param name="reached">Where an enemy has to stand.</param>
    public static bool IsWorth(
        AbstractZarnCardBase card, BattleModel model, UsingCardInput input, List<int> others, IEnumerable<MapGridSlot> reached)
    {
        var caster = model.players[input.casterIndex];
        if (!caster.cardControl.allCards.Values.Any(IsOther)) return true;
        return caster.cardControl.hands.Values.Any(IsOther)
            && caster.currentMana >= card.cardLevelExcel!.manaCost + ManaOfOtherCard
            && model.getEnemyPlayer(input.casterIndex).Exists(enemy => reached.Contains(enemy.currentSlot!));

        bool IsOther(AbstractZarnCardBase held) => held.cardBaseExcel is { } row && others.Contains(row.id);
    }
}
