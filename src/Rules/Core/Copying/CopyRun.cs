using System.Runtime.CompilerServices;

namespace ZarnGame;

/// <summary>
/// One deep copy of an object graph. Objects are cloned when first met and wait in a list until their own
/// references are redirected, so a long chain of objects does not deepen the stack.
/// </summary>
internal sealed class CopyRun
{
    private readonly Dictionary<object, object> m_copies = new(ReferenceEqualityComparer.Instance);
    private readonly Stack<(object copy, CopyPlan plan)> m_unfinished = [];
    private readonly List<(object copy, CopyPlan plan)> m_misplacedKeys = [];

    public object CopyGraph(object source)
    {
        var result = Clone(source, CopyPlan.Of(source.GetType()));
        while (m_unfinished.TryPop(out var next)) next.plan.RedirectReferences!(next.copy, this);
        foreach (var (copy, plan) in m_misplacedKeys) plan.Rehash!(copy);
        return result;
    }

    /// <summary>What stands in the copy where the source refers to this object.</summary>
    public object? Redirect(object? source)
    {
        if (source == null) return null;
        var plan = CopyPlan.Of(source.GetType());
        return plan.Handling switch
        {
            CopyHandling.Share => source,
            CopyHandling.Drop => null,
            _ => m_copies.TryGetValue(source, out object? copy) ? copy : Clone(source, plan),
        };
    }

    private object Clone(object source, CopyPlan plan)
    {
        var copy = plan.Handling == CopyHandling.MakeNew
            ? Activator.CreateInstance(source.GetType())!
            : MemberwiseClone(source);
        m_copies.Add(source, copy);
        if (plan.RedirectReferences != null) m_unfinished.Push((copy, plan));
        if (plan.Rehash != null) m_misplacedKeys.Add((copy, plan));
        return copy;
    }

    [UnsafeAccessor(UnsafeAccessorKind.Method, Name = "MemberwiseClone")]
    private static extern object MemberwiseClone(object source);
}
