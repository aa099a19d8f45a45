namespace ZarnGame;

/// <summary>Looks up an action's players and slots in the model it runs on; throws <see cref="DAExecuteExcetion"/> if they are missing.</summary>
internal static class DisplayActionExtension
{
    public static PlayerBase FindPlayer(this DisplayActionBase action, BattleModel model, int playerIndex) =>
        model.getPlayer(playerIndex) ?? throw new DAExecuteExcetion(action, "PlayerIndex Not exist");

    /// <summary>Finds the slot by coordinate, because the action may carry slot objects of the other model.</summary>
    public static MapGridSlot FindSlot(this DisplayActionBase action, BattleModel model, MapSlotCoordinate at) =>
        model.mapData.getSlot(at) ?? throw new DAExecuteExcetion(action, "Position is Null");
}
