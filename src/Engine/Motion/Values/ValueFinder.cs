using System.Numerics;

namespace Engine;

/// <summary>
/// Finds what a clip's "container.scale", "LeaveMiddle" or "icons/Coin.Image.color" means, seen from the
/// animated object: a child's path, maybe a component's class, and a value's name. A child that isn't at the
/// path is looked for by name anywhere below. What a component of the object itself calls so, such as a part of
/// a figure, goes first.
/// </summary>
internal static class ValueFinder
{
    public static DrivenValue<Vector4>? FindNumber(SceneObject from, string what, int width)
    {
        foreach (var component in from.Components)
        {
            if (component is IAnimatedValues own && own.FindValue(what) is { } special) return new(special, component, what, width);
        }
        foreach (var (on, only, name) in Readings(from, what))
        {
            if (only is null && PlaceValues.Find(on, name, width) is var (access, target)) return new(access, target, what, width);
            foreach (var component in on.Components)
            {
                if (only is not null && component.GetType().Name != only) continue;
                if (FindNumber(component, name) is { } found) return new(found, component, what, width);
            }
        }
        return null;
    }

    /// <summary>A sprite, a text or anything else that is swapped, not blended.</summary>
    public static DrivenValue<object?>? FindReference(SceneObject from, string what)
    {
        foreach (var (on, only, name) in Readings(from, what))
        {
            foreach (var component in on.Components)
            {
                if (only is not null && component.GetType().Name != only) continue;
                if (MemberTable.FindReference(component.GetType(), name) is { } found) return new(found, component, what, 1);
            }
        }
        return null;
    }

    /// <summary>A component's value by name. "fill" is an image's share, and what has a colour but no alpha has the colour's.</summary>
    public static ValueAccess<Vector4>? FindNumber(Component component, string name)
    {
        if (component is IAnimatedValues own && own.FindValue(name) is { } special) return special;
        if (name == "fill" && MemberTable.FindNumber(component.GetType(), "FillAmount") is { } fill) return fill;
        if (MemberTable.FindNumber(component.GetType(), name) is { } member) return member;
        return name == "alpha" && MemberTable.FindNumber(component.GetType(), "Color") is { Width: 4 } color ? AlphaOf(color) : null;
    }

    private static ValueAccess<Vector4> AlphaOf(ValueAccess<Vector4> color) => new(
        target => new Vector4(color.Read(target).W, 0, 0, 0),
        (target, alpha) => color.Write(target, color.Read(target) with { W = alpha.X }));

    private static IEnumerable<(SceneObject On, string? Component, string Value)> Readings(SceneObject from, string what)
    {
        var dot = what.LastIndexOf('.');
        var name = what[(dot + 1)..];
        if (dot < 0)
        {
            yield return (from, null, name);
            yield break;
        }
        var path = what[..dot];
        if (FindBelow(from, path) is { } child) yield return (child, null, name);
        dot = path.LastIndexOf('.');
        var on = dot < 0 ? from : FindBelow(from, path[..dot]);
        if (on is not null) yield return (on, path[(dot + 1)..], name);
    }

    private static SceneObject? FindBelow(SceneObject from, string path)
    {
        if (from.Find(path) is { } child) return child;
        foreach (var next in from.Transform.Children)
        {
            if (FindBelow(next.Object, path) is { } deeper) return deeper;
        }
        return null;
    }
}
