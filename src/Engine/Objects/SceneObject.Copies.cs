namespace Engine;

public sealed partial class SceneObject
{
    /// <summary>Copies a template or a living object; creation hooks run inside this call, parents first.</summary>
    public static SceneObject Instantiate(SceneObject source, Transform? parent = null, Action<SceneObject>? prepare = null)
    {
        if (parent == null) parent = null;
        var copy = ObjectCopy.Make(source, parent);
        prepare?.Invoke(copy);
        if (parent is null || !parent.Object.Inert) copy.Awaken(isRoot: parent is null);
        return copy;
    }

    /// <summary>Copies the whole object and gives the copy's component of the same place.</summary>
    public static T Instantiate<T>(T source, Transform? parent = null) where T : Component
    {
        var place = source.Object.Components.ToList().IndexOf(source);
        return (T)Instantiate(source.Object, parent).Components[place];
    }
}
