using Engine;

namespace ZarnGame.Ui;

public static class PatternCopies
{
    /// <summary>Shows one copy of a pattern for each item, beside the pattern. Copies are reused, and those left over are switched off.</summary>
    public static void Fill<TView, TItem>(this List<TView> copies, TView pattern, IReadOnlyList<TItem> items, Action<TView, TItem> show) where TView : Component
    {
        while (copies.Count < items.Count) copies.Add(SceneObject.Instantiate(pattern.Object, pattern.Transform.Parent).GetComponent<TView>()!);
        foreach (var (index, copy) in copies.Index())
        {
            copy.Object.Active = index < items.Count;
            if (index < items.Count) show(copy, items[index]);
        }
    }
}
