/*
 * Rides by the bus card's rules under the yellow car's prefab.
 */
namespace ZarnGame;

public class BusCard_Car_Yellow : BusCard
{
    public override string CarPrefabName => GameDefinitions.Instance.Car_Yellow;
}
