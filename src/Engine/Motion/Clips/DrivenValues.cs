using System.Numerics;

namespace Engine;

/// <summary>All values that the clips of one animated object move, each known once however many clips share it.</summary>
internal sealed class DrivenValues(SceneObject on)
{
    private readonly Dictionary<(string, int), DrivenValue<Vector4>> numbers = [];
    private readonly Dictionary<string, DrivenValue<object?>> references = [];

    public SceneObject On => on;

    public DrivenValue<Vector4>? Number(string what, int width)
    {
        if (numbers.TryGetValue((what, width), out var known) && !known.Gone) return known;
        if (ValueFinder.FindNumber(on, what, width) is not { } found) return null;
        return numbers[(what, width)] = found;
    }

    public DrivenValue<object?>? Reference(string what)
    {
        if (references.TryGetValue(what, out var known) && !known.Gone) return known;
        if (ValueFinder.FindReference(on, what) is not { } found) return null;
        return references[what] = found;
    }

    /// <summary>
    /// What earlier clips moved and the next one doesn't goes back to how it was: at once, or gradually when
    /// there is a list to put it in.
    /// </summary>
    public void GiveBack(BoundClip? except = null, List<DrivenValue<Vector4>>? gradually = null)
    {
        foreach (var value in numbers.Values)
        {
            if (!value.Taken || except is not null && except.Moves(value)) continue;
            if (value.GiveBack(gradually is not null)) gradually?.Add(value);
        }
        foreach (var value in references.Values)
        {
            if (value.Taken && (except is null || !except.Moves(value))) value.GiveBack();
        }
    }
}
