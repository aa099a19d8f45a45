/*
 * Shows one daily mission with its progress and rewards, and offers to collect or swap it. SetData
 * stores the mission and fills the view; both click methods act on that stored mission and do
 * nothing while it is null. Collecting sends a request with its key, while swapping goes through
 * RenewNormalMissionPanel, which asks first.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The details of one daily mission.</summary>
public class DailyNormalPanel : QuestPanelBase
{
    [Part] public Image titleImage = null!;
    [Part] public Text titleText = null!;
    [Part] public Text missionInfoText = null!;
    [Part] public Text whatCountsText = null!;
    [Part] public NotFilledImgProgressBarPanel progressBar = null!;
    [Part] public ButtonAnimationComponent refreshBtn = null!;
    [Part] public ButtonAnimationComponent collectRewardButton = null!;
    [Part] public MissionRewardItem rewardPre = null!;
    [NotCopied] private readonly List<MissionRewardItem> list_rewardItem = [];
    [NotCopied] private PlayerMissionDBEntity? mission;

    public override void SetData(PlayerMissionDBEntity mission)
    {
        this.mission = mission;
        var isDone = mission.CheckMissionIsFinishable(Player);
        progressBar.UpdateBar(mission.GetProgress(Player), mission.GetRequrieProgress(), canLevelUp: isDone);
        titleImage.Sprite = QuestLook.PictureOf(mission);
        titleText.Content = mission.GetMissionName();
        missionInfoText.Content = mission.GetMissionDesc();
        whatCountsText.Object.Active = mission.excelEntity?.CountsRegularBattles == true;
        list_rewardItem.Fill(rewardPre, QuestLook.ContentsOf(mission.rewardExcelEntity),
            static (item, content) => item.SetWithBig(content.rewardType, content.rewardQuantity, content.cardType));
        collectRewardButton.SetInteractableAndGrey(isDone);
        // The opposite of the collect button: a finished mission can be collected but not swapped.
        refreshBtn.Object.Active = !isDone;
    }

    public override void ClearData() => list_rewardItem.ForEach(static item => item.Object.Active = false);

    /// <summary>
    /// Gives the icon of the first reward item of type missionPoint, or null, in which case
    /// MainQuestPanel keeps its former start position.
    /// </summary>
    public override Transform? getMissionPoint() =>
        list_rewardItem.Find(static item => item.rewardType == RewardType.missionPoint) is { } points ? points.icon.Transform : null;

    public void OnClick_Collect()
    {
        if (mission is not null) ConnectionController.Instance.SendCompleteNormalMissionRequest(mission.Key);
    }

    public void OnClick_ChangeMission()
    {
        // With 1 swap left the popup offers a free one; with 0 it asks for diamonds.
        if (mission is not null && Screens.PopupDirectly<RenewNormalMissionPanel>() is { } popup)
            popup.SetData(mission, isUsingDiamond: Player.playerDBEntity!.RemainRefreshDailyMissionTime < 1);
    }
}
