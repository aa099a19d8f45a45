namespace ZarnGame;

/// <summary>Finds what an action names in the model it runs on; what isn't there breaks the rule step.</summary>
internal static class DisplayActionExtension
{
    public static PlayerBase FindPlayer(this DisplayActionBase action, BattleModel model, int playerIndex) =>
        model.getPlayer(playerIndex) ?? throw new DAExecuteExcetion(action, "PlayerIndex Not exist");

    /// <summary>An action may carry the slots of the other model, so it names them by place.</summary>
    public static MapGridSlot FindSlot(this DisplayActionBase action, BattleModel model, MapSlotCoordinate at) =>
        model.mapData.getSlot(at) ?? throw new DAExecuteExcetion(action, "Position is Null");

    public static MapGridSlot FindSlot(this DisplayActionBase action, BattleModel model, int x, int y) =>
        action.FindSlot(model, new MapSlotCoordinate(x, y));
}
