/*
 * Finds a player's buff by id for a display action, and throws an exception naming both if there
 * is none.
 */
namespace ZarnGame;

internal static class BuffActionExtension
{
    public static AbilityBuffBase FindBuff(this DisplayActionBase action, PlayerBase player, int buffId) =>
        player.buffCarrier.buffDictionary.GetValueOrDefault(buffId) ?? throw new DAExecuteExcetion(
            action, $"buffId Not exist:{buffId},AccountID:{player.info.playerAccountId},AI_:{player.info.AIBehaviorID}");
}
