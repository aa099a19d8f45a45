/*
 * Adds a description and a medal picture to the mission notice, while the filling bar and the
 * finish callback stay with the base class.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The notice of an achievement's progress, which also says what it asks for.</summary>
public class MedalAchieveProgressBar : MissionProgressBar
{
    [Part] public Text missionDesc = null!;
    [Part] public Image missionImg = null!;

    public override void SetData(PlayerMissionDBEntity mission, int progress, Action onFinish)
    {
        base.SetData(mission, progress, onFinish);
        missionDesc.Content = mission.GetMissionDesc();
        // The first reward names the medal. If none is found, missionImg keeps its picture.
        var medalId = QuestLook.ContentsOf(mission.rewardExcelEntity).FirstOrDefault()?.stringParam ?? "";
        if (MedalExcelManager.Instance.GetDataByID(medalId) is { } medal) MedalIcon.ShowPicture(missionImg, medal);
    }
}
