/*
 * Fills a scrolling list from reward steps. Show grows a pool of rows when a longer list arrives,
 * fills as many as there are steps and hides the others. It also stores where the first unclaimed
 * step is, which ScrollToFirstUnclaimed reads later, so Show has to run first.
 */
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

    /// <summary>-1 if every reward is claimed.</summary>
    [NotCopied] private int minIndexNotReceive;

    public void Show(List<RewardStep> steps)
    {
        emptyText.Object.Active = steps.Count == 0;
        minIndexNotReceive = steps.FindIndex(step => !step.IsClaimed);
        // The pool only grows: three steps after a card with five reuse rows 0 to 2 and hide rows
        // 3 and 4.
        while (instantiatedObjects.Count < steps.Count)
            instantiatedObjects.Add(SceneObject.Instantiate(itemPrefab.Object, populateRewardsPlace).GetComponent<UnlockItemInCharCardInfoPanel>()!);
        foreach (var (index, row) in instantiatedObjects.Index())
        {
            row.Object.Active = index < steps.Count;
            if (index < steps.Count) row.Init(steps[index]);
        }
    }

    /// <summary>
    /// With -1 the lookup yields null instead of throwing, so ShowRow gets no row when nothing is
    /// left to claim.
    /// </summary>
    public void ScrollToFirstUnclaimed() => scroll.ShowRow(instantiatedObjects.ElementAtOrDefault(minIndexNotReceive));
}
