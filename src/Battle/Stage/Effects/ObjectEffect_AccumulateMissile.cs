/*
 * Takes the number to show from the last MultiMissileSlotBuff among the player's buffs, or 1 if
 * there is none.
 */
namespace ZarnGame.Battle;

/// <summary>Counts the missiles of the missile slots.</summary>
public class ObjectEffect_AccumulateMissile : ObjectEffect_Accumulate
{
    public static int GetMissileCount(PlayerBase player) =>
        player.buffCarrier.buffDictionary.Values.OfType<MultiMissileSlotBuff>().LastOrDefault()?.MissileCount ?? 1;

    protected override int Count(PlayerBase player) => GetMissileCount(player);
}
