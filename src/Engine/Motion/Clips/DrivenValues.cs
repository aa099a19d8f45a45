using System.Numerics;

namespace Engine;

/// <summary>All values that the clips of one animated object move, each known once however many clips share it.</summary>
internal sealed class DrivenValues(SceneObject on)
{
    private readonly List<DrivenValue<Vector4>> numbers = [];
    private readonly List<DrivenValue<object?>> references = [];

    public SceneObject On => on;

    public DrivenValue<Vector4>? Number(string what, int width)
    {
        foreach (var known in numbers)
        {
            if (known.Name == what && known.AskedWidth == width && !known.Gone) return known;
        }
        if (ValueFinder.FindNumber(on, what, width) is not { } found) return null;
        numbers.Add(found);
        return found;
    }

    public DrivenValue<object?>? Reference(string what)
    {
        foreach (var known in references)
        {
            if (known.Name == what && !known.Gone) return known;
        }
        if (ValueFinder.FindReference(on, what) is not { } found) return null;
        references.Add(found);
        return found;
    }

    /// <summary>
    /// Restores the values that earlier clips animated and the next one doesn't: immediately, or by blending if a list is given to collect them.
    /// </summary>
    public void GiveBack(BoundClip? except = null, List<DrivenValue<Vector4>>? gradually = null)
    {
        foreach (var value in numbers)
        {
            if (!value.Taken || except is not null && except.Moves(value)) continue;
            if (value.GiveBack(gradually is not null)) gradually?.Add(value);
        }
        foreach (var value in references)
        {
            if (value.Taken && (except is null || !except.Moves(value))) value.GiveBack();
        }
    }
}
