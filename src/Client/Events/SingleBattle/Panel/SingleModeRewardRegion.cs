using Engine;

namespace ZarnGame.Client;

/// <summary>The three reward steps of a run along a bar that is filled up to the player's best score.</summary>
[NeedsRect]
public class SingleModeRewardRegion : Component
{
    [Part] private NotFilledImgProgressBarPanel progressBar = null!;
    [Part] private NowProgressPanelInSingleModePre nextRewardRequirePanel = null!;

    /// <summary>They stand at equal distances along the bar, the last one at its end.</summary>
    [Part] private List<ObjectForRewardProgressBar> populatedRewardList = [];

    [NotCopied] private SingleBattleMainDBEntity? nowEvent;

    public void Init(SingleBattleMainDBEntity run)
    {
        nowEvent = run;
        RefreshRewardList();
        RefreshUserProgress();
    }

    public void RefreshRewardList()
    {
        var pool = nowEvent?.GetExcel()?.rewardPool ?? [];
        foreach (var (step, item) in populatedRewardList.Index())
        {
            item.Object.Active = step < pool.Count;
            if (step < pool.Count) item.SetData(RewardContentExcelManager.Instance.GetDataByID(pool[step]), isLast: step == pool.Count - 1);
        }
    }

    public void RefreshUserProgress()
    {
        if (nowEvent is not { key: var runKey, ThresholdList: var thresholds }) return;
        var player = Player;
        var next = (player.highestRewardIndexGetOfEachSingleBattle?.GetValueOrDefault(runKey, -1) ?? -1) + 1;
        foreach (var (step, item) in populatedRewardList.Index()) item.SetChecked(step < next);

        nextRewardRequirePanel.Object.Active = next < thresholds.Count;
        if (next < thresholds.Count)
        {
            var (border, x) = (Object.Rect.Width / 2, populatedRewardList[next].Object.Rect.AnchoredPosition.X);
            nextRewardRequirePanel.UpdatePlaceForSingleModeProgress(-border, border, x, thresholds[next]);
        }
        var score = player.highestPointOfEachSingleBattle?.GetValueOrDefault(runKey)?.score ?? 0;
        progressBar.UpdateBar(CalculateProgressBar(thresholds, next, score), thresholds.Count, alsoUpdateText: false);
    }

    /// <returns>The number of steps reached, plus the share of the way to the next one.</returns>
    public static float CalculateProgressBar(List<long> thresholds, int next, long score)
    {
        if (next >= thresholds.Count) return thresholds.Count;
        var from = next == 0 ? 0 : thresholds[next - 1];
        return next + Math.Clamp((float)(score - from) / Math.Max(1, thresholds[next] - from), 0, 1);
    }

    public void OnClick_RewardRegion() => this.Explain(Localizer.GetLocalization("UIResourceBar", "SingleBattlePointDesc"));
}
