namespace Engine;

public sealed partial class HeadlessHost
{
    /// <summary>An active object by its name, or by the end of its path, such as "Shop/Buy".</summary>
    public SceneObject Find(string name)
    {
        foreach (var thing in ActiveObjects())
        {
            if (IsCalled(thing, name)) return thing;
        }
        var isOff = World.AllObjects(includeInactive: true).Any(thing => IsCalled(thing, name));
        throw new HeadlessFault(isOff ? $"'{name}' is there, but not active" : $"There is no object '{name}'");
    }

    /// <summary>The active text that reads so, tags aside.</summary>
    public Text FindText(string shown)
    {
        foreach (var thing in ActiveObjects())
        {
            if (thing.GetComponent<Text>() is { } text && text.Layout.Text == shown) return text;
        }
        throw new HeadlessFault($"No text reads '{shown}'");
    }

    public bool IsShown(string name) => ActiveObjects().Any(thing => IsCalled(thing, name));

    public T Find<T>() where T : class =>
        ActiveObjects().Select(thing => thing.GetComponent<T>()).FirstOrDefault(found => found is not null)
        ?? throw new HeadlessFault($"There is no active {typeof(T).Name}");

    // The caller goes on to use what it finds, which needs its world.
    private IEnumerable<SceneObject> ActiveObjects()
    {
        World.MakeCurrent();
        return World.AllObjects();
    }

    private static bool IsCalled(SceneObject thing, string name) =>
        thing.Name == name || (name.Contains('/') && ("/" + thing.Path).EndsWith("/" + name, StringComparison.Ordinal));
}
