namespace Engine;

public enum Axis
{
    Horizontal,
    Vertical,
}

/// <summary>A size request along one axis. <c>Flexible</c> is the share of any spare room. A negative value means unspecified.</summary>
public readonly record struct SizeWish(float Min, float Preferred, float Flexible = -1)
{
    public static readonly SizeWish None = new(-1, -1);

    /// <summary>The combined request of an object's components: the highest priority that specifies a value wins, and among equals the larger value.</summary>
    public static SizeWish Of(RectTransform rect, Axis axis)
    {
        var (min, preferred, flexible) = (0f, 0f, 0f);
        var (minFrom, preferredFrom, flexibleFrom) = (int.MinValue, int.MinValue, int.MinValue);
        var components = rect.Object.Components;
        for (var i = 1; i < components.Count; i++)
        {
            if (components[i] is not ILayoutElement element || !components[i].IsActiveAndEnabled) continue;
            var wish = element.Wish(axis);
            var priority = element.LayoutPriority;
            Take(wish.Min, priority, ref min, ref minFrom);
            Take(wish.Preferred, priority, ref preferred, ref preferredFrom);
            Take(wish.Flexible, priority, ref flexible, ref flexibleFrom);
        }
        return new SizeWish(min, Math.Max(min, preferred), flexible);
    }

    private static void Take(float wish, int priority, ref float best, ref int bestPriority)
    {
        if (wish < 0 || priority < bestPriority) return;
        best = priority > bestPriority ? wish : Math.Max(best, wish);
        bestPriority = priority;
    }
}
