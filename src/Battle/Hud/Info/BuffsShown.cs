namespace ZarnGame.Battle;

/// <summary>Which of a player's buffs the screens show, in their order.</summary>
internal static class BuffsShown
{
    public static DiceBuff? NextDice(PlayerBase player) => player.diceBuffQueue.TryPeek(out var next) ? next : null;

    public static IEnumerable<AbilityBuffBase> Of(PlayerBase player) => player.buffCarrier.buffDictionary.Values.Where(static buff => buff.ShowBuffOnUI());

    /// <summary>Those that make all of the player's hits stronger or weaker now.</summary>
    public static IEnumerable<AbilityBuffBase> ChangingAttack(PlayerBase player) => Of(player).Where(buff =>
    {
        DamageData hit = new(EDamageSourceType.Other);
        buff.BuffAttack(hit, player);
        return hit.attackPercentage != 0;
    });
}
