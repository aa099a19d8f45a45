namespace ZarnGame;

internal static class PlayerIndexCheck
{
    /// <summary>Throws <see cref="DAExecuteExcetion"/> if the model has no such player.</summary>
    public static void CheckPlayerIndex(this DisplayActionBase action, BattleModel model, int playerIndex)
    {
        if (model.getPlayer(playerIndex) == null) throw new DAExecuteExcetion(action, $"PlayerIndex Not exist, index={playerIndex},max={model.players.Count}");
    }
}
