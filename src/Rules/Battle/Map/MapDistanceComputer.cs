namespace ZarnGame;

/// <summary>Which slots lie in reach of a slot.</summary>
public static class MapDistanceComputer
{
    public static List<MapGridSlot> GetAllowPosition(FullMapData map, MapSlotCoordinate start, EDirection facing, DistanceStruct distance) =>
        throw new NotImplementedException();

    public static bool isViablePosition(
        FullMapData map, MapSlotCoordinate start, EDirection facing, DistanceStruct distance, MapSlotCoordinate target) =>
        throw new NotImplementedException();

    public static List<MapGridSlot> GetAllowPosition_Front(
        FullMapData map, MapSlotCoordinate start, EDirection facing, DistanceStruct distance, bool includeSelf) =>
        throw new NotImplementedException();

    public static List<MapGridSlot> GetAllowPosition_Rear(
        FullMapData map, MapSlotCoordinate start, EDirection facing, DistanceStruct distance, bool includeSelf) =>
        throw new NotImplementedException();

    public static List<MapGridSlot> GetAllowPosition_Step(FullMapData map, MapSlotCoordinate start, EDirection facing, DistanceStruct distance) =>
        throw new NotImplementedException();

    public static List<MapGridSlot> GetAllowPosition_FullMap(FullMapData map, MapSlotCoordinate start, EDirection facing, DistanceStruct distance) =>
        throw new NotImplementedException();

    public static MapGridSlot? GetAllowPositionWithoutNPC(FullMapData map, MapSlotCoordinate start, EDirection direction) =>
        throw new NotImplementedException();

    public static List<MapGridSlot> GetNearestSpecificTile<TEffect>(FullMapData map, MapSlotCoordinate start)
        where TEffect : MapSlotEffectBase => throw new NotImplementedException();

    public static List<MapGridSlot> GetFarthestSpecificTile<TEffect>(FullMapData map, MapSlotCoordinate start)
        where TEffect : MapSlotEffectBase => throw new NotImplementedException();

    public static List<MapGridSlot> GetNearestSpecificTileSort<TEffect>(FullMapData map, MapSlotCoordinate start)
        where TEffect : MapSlotEffectBase => throw new NotImplementedException();

    public static int GetDistanceSquare(MapGridSlot a, MapGridSlot b) => throw new NotImplementedException();
}
