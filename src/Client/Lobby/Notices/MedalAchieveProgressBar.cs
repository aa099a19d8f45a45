using Engine;

namespace ZarnGame;

/// <summary>The notice of an achievement's progress, which also says what it asks for.</summary>
public class MedalAchieveProgressBar : MissionProgressBar
{
    [Part] public Text missionDesc = null!;

    public override void SetData(PlayerMissionDBEntity mission, int progress, Action onFinish)
    {
        base.SetData(mission, progress, onFinish);
        missionDesc.Content = mission.GetMissionDesc();
    }
}
