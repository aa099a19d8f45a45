/*
 * Shows the daily gifts in the order of their keys, and whether the next can be collected. SetData
 * draws the pictures and the time, while OnFrame renews only the time, so a gift's finished
 * picture needs another SetData. The next gift is the first unfinished one, and it is due once
 * GetDailyFreeLeftTime is down to zero.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The day's free gifts in small, and the time until the next.</summary>
public class DailyFreeButton : QuestButtonBase
{
    [Part] public List<Image> itemImage = [];
    [Part] public Text timeCounting = null!;
    [Part] public Text nextGiftText = null!;
    [Part] public SceneObject clock = null!;
    [NotCopied] private List<PlayerMissionDBEntity> gifts = [];

    public void SetData(SortedDictionary<int, PlayerMissionDBEntity> missionDic, Action buttonAction)
    {
        gifts = [.. missionDic.Values];
        this.buttonAction = buttonAction;
        SetChestImage();
        SetRemainTime();
    }

    protected override void OnFrame() => SetRemainTime();

    private void SetChestImage()
    {
        foreach (var (index, image) in itemImage.Index())
        {
            var gift = gifts.ElementAtOrDefault(index);
            // Mission points are passed over in favour of the gift's first other content. A slot
            // without such content is hidden.
            var content = QuestLook.ContentsOf(gift?.rewardExcelEntity).Find(static content => content.rewardType != RewardType.missionPoint);
            image.Enabled = content is not null;
            if (content is null) continue;
            image.Sprite = gift!.isFinish ? StaticDataGetter.LoadQuestImage("IconV") : QuestLook.PictureOf(content);
        }
    }

    private void SetRemainTime()
    {
        // The index is -1 when all gifts are finished, and then nothing is due, whatever time is
        // left.
        var next = gifts.FindIndex(static gift => !gift.isFinish);
        var left = MainQuestPanel.GetDailyFreeLeftTime(isAllFinish: next < 0);
        var isDue = next >= 0 && left <= TimeSpan.Zero;
        clock.Active = !isDue;
        timeCounting.Content = isDue ? QuestLook.Text("Collect") : QuestLook.Countdown(left);
        nextGiftText.Content = QuestLook.Text(next < 0 ? "NextRefreshTime" : "NextGifts");
        SetBgImage(isDue);
        for (var i = 0; i < itemImage.Count; i++)
        {
            // With index 1 next and due, only the second picture gets true; the others get false,
            // which ends an earlier bounce.
            if (itemImage[i].GetComponent<Animator>() is { IsActiveAndEnabled: true } bounce) bounce.SetBool("Collect", isDue && i == next);
        }
    }
}
