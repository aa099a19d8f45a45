namespace ZarnGame;

/// <summary>Finds what a buff action names in the model it runs on; what isn't there breaks the rule step.</summary>
static class BuffActionExtension
{
    public static PlayerBase FindPlayer(this DisplayActionBase action, BattleModel model, int playerIndex) =>
        model.getPlayer(playerIndex) ?? throw new DAExecuteExcetion(action, "PlayerIndex Not exist");

    public static AbilityBuffBase FindBuff(this DisplayActionBase action, PlayerBase player, int buffId) =>
        player.buffCarrier.buffDictionary.GetValueOrDefault(buffId) ?? throw new DAExecuteExcetion(
            action, $"buffId Not exist:{buffId},AccountID:{player.info.playerAccountId},AI_:{player.info.AIBehaviorID}");
}
