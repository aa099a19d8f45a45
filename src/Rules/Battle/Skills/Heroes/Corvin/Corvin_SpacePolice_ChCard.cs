/*
 * Supplies the base skill with the landing candidates, found by distance from the start slot, and
 * with the show and arrival effect of the jump.
 */
namespace ZarnGame;

/// <summary>Throws the target onto the farthest wonder.</summary>
public class Corvin_SpacePolice_ChCard : WonderArrestSkillBase
{
    protected override List<MapGridSlot> GetWonderSlots(FullMapData map, MapSlotCoordinate start) =>
        MapDistanceComputer.GetFarthestSpecificTile<MapSlotEffect_Wonder>(map, start);

    protected override PerformanceDA Show(MapGridSlot landing) => new(TriggerEvent.Corvin_SpaceWarrior_Ult);

    protected override string ArrivalEffect => "SpaceJump_In";
}
