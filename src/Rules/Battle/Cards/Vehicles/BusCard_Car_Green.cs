/*
 * Rides by the bus card's rules under the green car's prefab.
 */
namespace ZarnGame;

public class BusCard_Car_Green : BusCard
{
    public override string CarPrefabName => GameDefinitions.Instance.Car_Green;
}
