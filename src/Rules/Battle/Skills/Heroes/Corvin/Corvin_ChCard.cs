/*
 * Gives WonderArrestSkillBase the nearest wonder tiles to choose from; if there are none, the base
 * takes free slots instead.
 */
namespace ZarnGame;

public class Corvin_ChCard : WonderArrestSkillBase
{
    protected override List<MapGridSlot> GetWonderSlots(FullMapData map, MapSlotCoordinate start) =>
        MapDistanceComputer.GetNearestSpecificTile<MapSlotEffect_Wonder>(map, start);

    protected override PerformanceDA Show(MapGridSlot landing) => landing.ShowEffect("TargetLock");
}
