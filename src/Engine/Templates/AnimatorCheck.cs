namespace Engine;

/// <summary>Checks that the methods and values named by an animator's clips exist.</summary>
internal static class AnimatorCheck
{
    public static IEnumerable<string> Run(Animator animator, TemplateLibrary library)
    {
        var on = animator.Object;
        foreach (var clip in animator.Definition?.Clips ?? [])
        {
            foreach (var method in clip.Events.Select(call => call.Call).Distinct())
            {
                // The method may belong to a component that code adds later.
                if (!library.HasMethod(method)) yield return $"the clip {clip.Name} calls {method}, which no class has";
            }
            foreach (var curve in clip.Curves)
            {
                if (ValueFinder.FindNumber(on, curve.Of, curve.Curve.Width) is null) yield return $"the clip {clip.Name} moves {curve.Of}, which isn't here";
            }
            foreach (var swap in clip.Swaps)
            {
                if (ValueFinder.FindReference(on, swap.Of) is null) yield return $"the clip {clip.Name} changes {swap.Of}, which isn't here";
            }
        }
    }
}
