using Engine;

namespace ZarnGame.Client;

/// <summary>The scrolling list of a card's one-time rewards. Its rows are reused from card to card.</summary>
[NeedsRect]
public class RewardLadder : Component
{
    [Part] public UnlockItemInCharCardInfoPanel itemPrefab = null!;
    [Part] public RectTransform populateRewardsPlace = null!;
    [Part] public ScrollView scroll = null!;
    [Part] public Text emptyText = null!;

    [NotCopied] private readonly List<UnlockItemInCharCardInfoPanel> instantiatedObjects = [];
    [NotCopied] private int hasRewardCount;

    /// <summary>-1 if every reward is claimed.</summary>
    [NotCopied] private int minIndexNotReceive;

    public void Show(List<RewardStep> steps)
    {
        emptyText.Object.Active = steps.Count == 0;
        hasRewardCount = steps.Count;
        minIndexNotReceive = steps.FindIndex(step => !step.IsClaimed);
        while (instantiatedObjects.Count < steps.Count)
            instantiatedObjects.Add(SceneObject.Instantiate(itemPrefab.Object, populateRewardsPlace).GetComponent<UnlockItemInCharCardInfoPanel>()!);
        foreach (var (index, row) in instantiatedObjects.Index())
        {
            row.Object.Active = index < steps.Count;
            if (index < steps.Count) row.Init(steps[index]);
        }
    }

    /// <summary>The rows are equally high, so a row's share of the list is a scroll position that shows it whole.</summary>
    public void ScrollToFirstUnclaimed() => scroll.VerticalPosition = minIndexNotReceive <= 0 ? 1 : 1 - minIndexNotReceive / (hasRewardCount - 1f);
}
