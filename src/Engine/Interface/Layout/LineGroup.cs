/*
 * Stacks children along one axis and aligns each of them on its own across the other. For either
 * axis, MeasureMembers folds the children's wishes into one for the group, which the base class
 * stores; ArrangeAlong reads it back through Wish, so measuring must come first. Both passes take
 * a child's wish from WishOf, so the control and expand settings count alike in each.
 */
namespace Engine;

/// <summary>Children one after the other. See <see cref="HorizontalGroup"/> and <see cref="VerticalGroup"/>.</summary>
public abstract class LineGroup : LayoutGroup
{
    private readonly Axis line;
    private float gap;
    private bool controlWidth;
    private bool controlHeight;
    private bool expandWidth;
    private bool expandHeight;

    private protected LineGroup(Axis line) => this.line = line;

    /// <summary>The distance between two neighbours.</summary>
    public float Gap { get => gap; set => Set(ref gap, value); }

    /// <summary>The children get the width that their texts, images and layout elements ask for; else they keep their own.</summary>
    public bool ControlWidth { get => controlWidth; set => Set(ref controlWidth, value); }

    public bool ControlHeight { get => controlHeight; set => Set(ref controlHeight, value); }

    /// <summary>The children share all of the width.</summary>
    public bool ExpandWidth { get => expandWidth; set => Set(ref expandWidth, value); }

    public bool ExpandHeight { get => expandHeight; set => Set(ref expandHeight, value); }

    private protected override SizeWish MeasureMembers(Axis axis)
    {
        var (min, preferred, flexible) = (0f, 0f, 0f);
        foreach (var child in Members)
        {
            var wish = WishOf(child, axis);
            if (axis == line)
            {
                min += wish.Min + gap;
                preferred += wish.Preferred + gap;
                flexible += wish.Flexible;
            }
            else
            {
                min = Math.Max(min, wish.Min);
                preferred = Math.Max(preferred, wish.Preferred);
                flexible = Math.Max(flexible, wish.Flexible);
            }
        }
        // The loop added a gap for each child, one too many: three children of 50 with a gap of 10
        // sum to 180 but need 170. An empty group has none to take back.
        var around = Padding.Along(axis) - (axis == line && Members.Count > 0 ? gap : 0);
        return new SizeWish(min + around, Math.Max(min, preferred) + around, flexible);
    }

    internal override void Arrange(Axis axis)
    {
        if (axis == line) ArrangeAlong(axis);
        else ArrangeAcross(axis);
    }

    private void ArrangeAlong(Axis axis)
    {
        var control = Controls(axis);
        var total = Wish(axis);
        var size = Rect.Size[(int)axis];
        var free = size - total.Preferred;
        // With 200 to spare and 4 shares in total, a share is 50.
        var perShare = free > 0 && total.Flexible > 0 ? free / total.Flexible : 0;
        // Between minimum and preferred size all children shrink proportionally.
        var fullness = total.Preferred > total.Min ? Math.Clamp((size - total.Min) / (total.Preferred - total.Min), 0, 1) : 1;

        // StartOf subtracts the padding itself, so it gets the total without it. If children
        // stretch or room is short, they begin right at the padding, and any overflow lands at the
        // far end.
        var at = free > 0 && total.Flexible <= 0 ? StartOf(axis, total.Preferred - Padding.Along(axis)) : Padding.Before(axis);
        foreach (var child in Members)
        {
            var wish = WishOf(child, axis);
            // At a fullness of 0.5, a child with minimum 40 and preferred 100 gets 70.
            var room = wish.Min + ((wish.Preferred - wish.Min) * fullness) + (wish.Flexible * perShare);
            var taken = control ? room : wish.Preferred;
            // A child that keeps its size may get a wider slot through expansion; the alignment
            // then places it inside, so 60 centred in 100 begins 20 in.
            Place(child, axis, at + ((room - taken) * ShareBefore(axis)), taken, control);
            at += room + gap;
        }
    }

    private void ArrangeAcross(Axis axis)
    {
        var control = Controls(axis);
        var inner = Rect.Size[(int)axis] - Padding.Along(axis);
        foreach (var child in Members)
        {
            var wish = WishOf(child, axis);
            var taken = wish.Preferred;
            // The minimum wins over the inner size, so a child may stick out.
            if (control) taken = Math.Max(wish.Min, wish.Flexible > 0 ? inner : Math.Min(inner, wish.Preferred));
            Place(child, axis, StartOf(axis, taken), taken, control);
        }
    }

    private bool Controls(Axis axis) => axis == Axis.Horizontal ? controlWidth : controlHeight;

    private SizeWish WishOf(RectTransform child, Axis axis)
    {
        // Without control, minimum and preferred are equal, so shortage never shrinks the child's
        // slot.
        var wish = Controls(axis) ? SizeWish.Of(child, axis) : Fixed(ContentFitter.SizeOf(child, axis));
        return (axis == Axis.Horizontal ? expandWidth : expandHeight) ? wish with { Flexible = Math.Max(wish.Flexible, 1) } : wish;

        static SizeWish Fixed(float size) => new(size, size, 0);
    }
}

/// <summary>Children from left to right.</summary>
public class HorizontalGroup() : LineGroup(Axis.Horizontal);

/// <summary>Children from the top down.</summary>
public class VerticalGroup() : LineGroup(Axis.Vertical);
