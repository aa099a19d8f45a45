namespace Engine;

/// <summary>
/// The active components that have a per-frame hook, in the order in which they became active. Hooks may
/// add and remove others while a list is walked: removed ones are passed over, new ones wait for the next walk.
/// </summary>
internal sealed class StepLists
{
    private static readonly Hook[] Stepped = [Hook.FixedStep, Hook.Frame, Hook.LateFrame];

    private readonly List<Component?>[] lists = [[], [], []];
    private readonly bool[] gaps = new bool[3];
    private List<Component> toStart = [];
    private List<Component> starting = [];

    public void Add(Component component)
    {
        if (!component.Started) toStart.Add(component);
        for (var i = 0; i < Stepped.Length; i++)
        {
            if (!component.Hooks.Has(Stepped[i])) continue;
            component.StepPlaces[i] = lists[i].Count;
            lists[i].Add(component);
        }
    }

    public void Remove(Component component)
    {
        for (var i = 0; i < Stepped.Length; i++)
        {
            var place = component.StepPlaces[i];
            if (place < 0) continue;
            lists[i][place] = null;
            component.StepPlaces[i] = -1;
            gaps[i] = true;
        }
    }

    /// <summary>Starts the components that became active since the last frame, and those that they activate in turn.</summary>
    public void StartNew()
    {
        while (toStart.Count > 0)
        {
            (toStart, starting) = (starting, toStart);
            foreach (var component in starting)
            {
                if (component.Started || component.Dying || !component.IsActiveAndEnabled) continue;
                component.Started = true;
                component.Hooks.Call(Hook.Started, component);
            }
            starting.Clear();
        }
    }

    public void Step(Hook hook)
    {
        var which = Array.IndexOf(Stepped, hook);
        var list = lists[which];
        var count = list.Count;
        for (var i = 0; i < count; i++)
        {
            var component = list[i];
            if (component is null || component.Dying || !component.Started) continue;
            component.Hooks.Call(hook, component);
        }
        if (gaps[which]) Close(which);
    }

    private void Close(int which)
    {
        gaps[which] = false;
        var list = lists[which];
        var kept = 0;
        for (var i = 0; i < list.Count; i++)
        {
            if (list[i] is not { } component) continue;
            component.StepPlaces[which] = kept;
            list[kept++] = component;
        }
        list.RemoveRange(kept, list.Count - kept);
    }
}
