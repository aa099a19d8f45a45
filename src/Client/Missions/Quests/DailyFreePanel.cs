/*
 * Fills a reused list of gift items from the day's missions, marking the first unfinished one in
 * key order as next, or hides them and redraws a countdown each frame once none is left to take.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The day's free gifts, or the time until the next day's once all are taken.</summary>
public class DailyFreePanel : QuestPanelBase
{
    [Part] public DailyGiftItem giftPre = null!;
    [Part] public SceneObject refresh_ob = null!;
    [Part] public Text nextRefreshTimeText = null!;
    [NotCopied] public readonly List<DailyGiftItem> gifts = [];
    [NotCopied] private bool isAllFinish;

    public override void SetData(SortedDictionary<int, PlayerMissionDBEntity> missionDic)
    {
        var next = missionDic.Values.FirstOrDefault(static gift => !gift.isFinish);
        // An empty dictionary also gives null here, so it counts as all taken.
        refresh_ob.Active = isAllFinish = next is null;
        if (isAllFinish) ClearData();
        else gifts.Fill(giftPre, [.. missionDic.Values], (item, gift) => item.Set(gift, gift == next));
        ShowRefreshTime();
    }

    /// <summary>
    /// Hidden items keep their mission, so getMissionPoint can still find the last taken gift.
    /// </summary>
    public override void ClearData() => gifts.ForEach(static gift => gift.Object.Active = false);

    /// <summary>The gift that was taken last.</summary>
    public override Transform? getMissionPoint() =>
        gifts.FindLast(static gift => gift.mission is { isFinish: true }) is { } last ? last.giftIcon.Transform : null;

    protected override void OnFrame() => ShowRefreshTime();

    private void ShowRefreshTime()
    {
        if (isAllFinish) nextRefreshTimeText.Content = QuestLook.Countdown(MainQuestPanel.GetDailyFreeLeftTime(isAllFinish: true));
    }
}
