/*
 * Takes the number to show from the last CactusBuff among the player's buffs, or 1 without one.
 */
namespace ZarnGame.Battle;

/// <summary>Counts boxing gloves.</summary>
public class ObjectEffect_AccumulateGlove : ObjectEffect_Accumulate
{
    public static int GetGlovesCount(PlayerBase player) => player.buffCarrier.buffDictionary.Values.OfType<CactusBuff>().LastOrDefault()?.CactusCount ?? 1;

    protected override int Count(PlayerBase player) => GetGlovesCount(player);
}
