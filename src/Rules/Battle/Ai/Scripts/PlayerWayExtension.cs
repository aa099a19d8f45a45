namespace ZarnGame;

internal static class PlayerWayExtension
{
    /// <summary>The slots ahead of or behind a player, starting with their own; empty if the player is off the board.</summary>
    public static List<MapGridSlot> GetWay(this PlayerBase player, BattleModel model, EDistanceRule rule, int steps) =>
        MapDistanceComputer.GetAllowPosition(model.mapData, player.Place, player.currentDirection, new DistanceStruct(rule, steps));
}
