/*
 * Shows one mission of the free gifts and sends the request that collects it. DailyFreePanel calls
 * Set with isNext true for the next gift; without that flag SetTimeLeft does nothing, whether
 * called at the end of Set or on a frame. When the wait runs out, SetTimeLeft turns the countdown
 * into a collect button, and OnClick sends the mission's key.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>One free gift: taken, the next one with its countdown, or a later one.</summary>
[NeedsRect]
public class DailyGiftItem : Component
{
    [Part] public ButtonAnimationComponent selfButton = null!;
    [Part] public Image giftBg = null!;
    [Part] public Image giftContent = null!;
    [Part] public Text giftCount = null!;
    [Part] public Image giftIcon = null!;
    [Part] public Text timeLeftText = null!;
    [Part] public Text missionPointText = null!;
    [Part] public SceneObject missionObj = null!;
    [Part] public SceneObject completeObj = null!;
    [NotCopied] public PlayerMissionDBEntity? mission;

    /// <summary>This is the next gift.</summary>
    [NotCopied] private bool isSetTime;

    public void Set(PlayerMissionDBEntity mission, bool isNext)
    {
        this.mission = mission;
        isSetTime = isNext;
        missionObj.Active = !mission.isFinish;
        completeObj.Active = mission.isFinish;
        timeLeftText.Object.Active = isNext;
        // Must come before SetTimeLeft, which compares against it: a gift already due then counts
        // as a change and gets the collect picture, while one with time left keeps the picture set
        // below.
        selfButton.interactable = false;
        giftBg.Sprite = StaticDataGetter.LoadQuestImage(mission.isFinish ? "DailyCompletePanel" : "DailyPanel");
        foreach (var content in QuestLook.ContentsOf(mission.rewardExcelEntity))
        {
            // Points have their own label; other contents share one picture and count, so a later
            // one replaces an earlier one.
            if (content.rewardType == RewardType.missionPoint) missionPointText.Content = $"+{content.rewardQuantity}";
            else
            {
                giftContent.Sprite = QuestLook.PictureOf(content);
                giftCount.Content = CountOf(content);
            }
        }
        SetTimeLeft();
    }

    public void OnClick()
    {
        if (MainPanel.Loaded is { } lobby) lobby.SetStartPos(selfButton.Transform.Position);
        if (mission is not null) ConnectionController.Instance.SendCompleteDailyFreeMissionRequest(mission.Key);
    }

    protected override void OnFrame() => SetTimeLeft();

    /// <summary>
    /// One chest shows no count, while three chests show Counts.Times(3).
    /// </summary>
    private static string CountOf(RewardContentExcelEntity content) =>
        content is { rewardType: RewardType.chest, rewardQuantity: 1 } ? "" : Counts.Times(content.rewardQuantity);

    private void SetTimeLeft()
    {
        if (!isSetTime) return;
        var left = MainQuestPanel.GetDailyFreeLeftTime(isAllFinish: false);
        var isDue = left <= TimeSpan.Zero;
        timeLeftText.Content = isDue ? QuestLook.Text("Collect") : QuestLook.Countdown(left);
        if (isDue == selfButton.interactable) return;
        selfButton.interactable = isDue;
        giftBg.Sprite = StaticDataGetter.LoadQuestImage(isDue ? "DailyCollectPanel" : "DailyPanel");
    }
}
