/*
 * Shows one achievement and lets the player claim it. AchievementListSubPanel calls SetData, which
 * keeps the mission, its rewards and the popup for the click. OnClick_Claim sends the mission's
 * key; a successful answer redraws the popup and then announces the rewards. That redraw can fill
 * this same object with another mission.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>One achievement with its medal, and either its progress or the button that collects it.</summary>
[NeedsRect]
public class SingleAchievementObject : Component
{
    [Part] public Image medalImage = null!;
    [Part] public MissionRewardItem rewardItem = null!;
    [Part] public Text txt_Name = null!;
    [Part] public Text txt_Desc = null!;
    [Part] public NotFilledImgProgressBarPanel progressBar = null!;
    [Part] public SceneObject flash = null!;
    [Part] public ButtonAnimationComponent button = null!;
    [NotCopied] public PlayerMissionDBEntity? missionDB;
    [NotCopied] private AchievementPopup? popup;
    [NotCopied] private List<RewardContentExcelEntity> rewards = [];

    public void SetData(PlayerMissionDBEntity achievement, AchievementPopup popup)
    {
        missionDB = achievement;
        this.popup = popup;
        rewards = QuestLook.ContentsOf(achievement.rewardExcelEntity);
        // An achievement without a definition or rewards is hidden. The return also protects
        // rewards[0] below.
        if (achievement.excelEntity is not { } row || rewards.Count == 0)
        {
            Object.Active = false;
            return;
        }
        // The first reward is looked up as the medal, and the picture is hidden if there is none
        // by that name. The reward item gets the first reward of another type, or null if there
        // are only medals.
        var medal = MedalExcelManager.Instance.GetDataByID(rewards[0].stringParam);
        medalImage.Object.Active = medal is not null;
        if (medal is not null) MedalIcon.ShowPicture(medalImage, medal);
        rewardItem.SetData(rewards.Find(static reward => reward.rewardType != RewardType.Medal));
        txt_Name.Content = row.name;
        txt_Desc.Content = row.desc;

        var isReady = achievement.progress >= row.baseRequireProgress;
        flash.Active = isReady;
        button.Object.Active = isReady;
        progressBar.Object.Active = !isReady;
        progressBar.UpdateBar(achievement.progress, row.baseRequireProgress);
    }

    public void OnClick_Claim()
    {
        if (missionDB is null) return;
        // Kept in a local because the popup's redraw may run SetData here and replace rewards
        // before they are announced.
        var shown = rewards;
        new CompleteMedalAchieveRequestAndResponseHandler(missionDB.Key, response =>
        {
            if (!response.Result.IsGeneralSuccsess()) return;
            if (popup != null) popup.SetData(null, isMe: true);
            if (Screens.PopupDirectly<SingleRewardPopupV2>() is not { } announcement) return;
            // A medal alone gets the medal announcement; a medal with anything beside it gets the
            // general one.
            if (shown is [{ rewardType: RewardType.Medal } medal]) announcement.SetAsMedal(medal);
            else announcement.SetAsGeneral(shown);
        }).Send();
    }
}
