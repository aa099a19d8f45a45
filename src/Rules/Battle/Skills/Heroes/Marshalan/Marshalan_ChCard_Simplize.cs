/*
 * Only names the BeastRide animation; PushingRideSkillBase does the rest.
 */
namespace ZarnGame;

public class Marshalan_ChCard_Simplize : PushingRideSkillBase
{
    protected override string AnimationName => GameDefinitions.Instance.BeastRide;
}
