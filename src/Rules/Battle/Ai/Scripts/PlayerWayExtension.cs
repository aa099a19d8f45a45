namespace ZarnGame;

internal static class PlayerWayExtension
{
    /// <summary>The slots ahead of or behind a player, from his own on; none when he is off the board.</summary>
    public static List<MapGridSlot> GetWay(this PlayerBase player, BattleModel model, EDistanceRule rule, int steps) =>
        MapDistanceComputer.GetAllowPosition(model.mapData, player.Place, player.currentDirection, new DistanceStruct(rule, steps));
}
