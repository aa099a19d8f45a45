/*
 * Rides by the bus card's rules under the blue helicopter's prefab.
 */
namespace ZarnGame;

public class BusCard_Helicopter_Blue : BusCard
{
    public override string CarPrefabName => GameDefinitions.Instance.Helicopter_Blue;
}
