/*
 * Rides by the bus card's rules under the red car's prefab.
 */
namespace ZarnGame;

public class BusCard_Car_Red : BusCard
{
    public override string CarPrefabName => GameDefinitions.Instance.Car_Red;
}
