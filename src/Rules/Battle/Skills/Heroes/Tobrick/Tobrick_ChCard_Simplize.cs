namespace ZarnGame;

/// <summary>Drives along the track.</summary>
public class Tobrick_ChCard_Simplize : PushingRideSkillBase
{
    protected override string AnimationName => GameDefinitions.Instance.BrellanCar;
}
