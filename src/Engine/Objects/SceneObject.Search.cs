/*
 * Looks up components and objects in the scene tree by type or name, and calls component methods
 * by name. Type searches test each object's components in list order, so the first match wins, and
 * T may be an interface. Downward searches go depth first, a child's whole branch before its next
 * sibling; upward ones follow Parent.
 */
namespace Engine;

public sealed partial class SceneObject
{
    public T? GetComponent<T>() where T : class
    {
        foreach (var component in components)
        {
            if (component is T found) return found;
        }
        return null;
    }

    public Component? GetComponent(Type type)
    {
        foreach (var component in components)
        {
            if (type.IsInstanceOfType(component)) return component;
        }
        return null;
    }

    public List<T> GetComponents<T>() where T : class => components.OfType<T>().ToList();

    /// <summary>The first in hierarchy order, this object included.</summary>
    public T? GetComponentInChildren<T>(bool includeInactive = false) where T : class
    {
        // An inactive object rules out its whole branch, since nothing below it can be active.
        // Inert templates are never active, so searching them needs includeInactive.
        if (!includeInactive && !ActiveInHierarchy) return null;
        if (GetComponent<T>() is { } own) return own;
        foreach (var child in Transform.Children)
        {
            if (child.Object.GetComponentInChildren<T>(includeInactive) is { } found) return found;
        }
        return null;
    }

    public List<T> GetComponentsInChildren<T>(bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        Collect(found, includeInactive);
        return found;
    }

    /// <summary>The nearest upwards, this object included.</summary>
    public T? GetComponentInParent<T>(bool includeInactive = false) where T : class
    {
        for (var at = this; at is not null; at = at.Parent)
        {
            // An inactive object is passed over without ending the walk, because its parent may
            // still be active.
            if ((includeInactive || at.ActiveInHierarchy) && at.GetComponent<T>() is { } found) return found;
        }
        return null;
    }

    /// <summary>A child by its path below this object, such as "container/Title"; inactive ones included.</summary>
    public SceneObject? Find(string path)
    {
        // Empty parts are dropped, so "/a//b" equals "a/b" and an empty path gives this object.
        var at = this;
        foreach (var name in path.Split('/', StringSplitOptions.RemoveEmptyEntries))
        {
            // The first child of that name is final: a later namesake isn't tried if the rest of
            // the path fails.
            at = at.Transform.Children.FirstOrDefault(child => child.Object.Name == name) is { } next ? next.Object : null;
            if (at is null) return null;
        }
        return at;
    }

    /// <summary>Calls a method by name on every component that has it, with the argument when it takes one.</summary>
    public bool SendMessage(string method, object? argument = null)
    {
        var reached = false;
        // Walks a snapshot, as a called method may add or remove components; added ones aren't
        // called.
        foreach (var component in components.ToArray())
        {
            // A method that throws still counts as reached, since the failure is only logged.
            if (!component.Destroyed && MessageTable.Call(component, method, argument)) reached = true;
        }
        return reached;
    }

    private void Collect<T>(List<T> into, bool includeInactive) where T : class
    {
        if (!includeInactive && !ActiveInHierarchy) return;
        foreach (var component in components)
        {
            if (component is T found) into.Add(found);
        }
        foreach (var child in Transform.Children) child.Object.Collect(into, includeInactive);
    }
}
