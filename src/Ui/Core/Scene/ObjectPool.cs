using System.Collections;
using Engine;

namespace ZarnGame.Ui;

/// <summary>Keeps copies of one object and hands them out again: it neither shows nor hides nor moves them.</summary>
public class ObjectPool : Component
{
    public SceneObject? poolObject;

    /// <summary>Where free copies lie; the pool's own object when not set.</summary>
    public Transform? poolStorePlace;
    public int InitialAmount;
    [NotCopied] private readonly List<Copy> copies = [];

    public int ActiveObjectCount => copies.Count(static copy => copy.IsUsed && copy.Object != null);

    private Transform StorePlace => poolStorePlace == null ? Transform : poolStorePlace;

    /// <summary>The first free copy, or a new one.</summary>
    public SceneObject GetObject()
    {
        var free = copies.Find(static copy => !copy.IsUsed && copy.Object != null);
        if (free is null) free = Make();
        free.IsUsed = true;
        return free.Object;
    }

    public T GetObject<T>() where T : class => GetObject().GetComponent<T>()!;

    public List<SceneObject> GetObjectList() => [.. copies.Where(static copy => copy.Object != null).Select(static copy => copy.Object)];

    /// <summary>Takes a copy back. It stays as visible as it is.</summary>
    public void DestroyObject(SceneObject? thing)
    {
        if (thing == null || copies.Find(copy => copy.Object == thing) is not { } copy) return;
        copy.IsUsed = false;
        thing.Transform.SetParent(StorePlace, keepWorldPlace: false);
    }

    public void DestroyObject(SceneObject? thing, float seconds) => StartRoutine(DestroyObjectDelay(thing, seconds));

    public IEnumerator DestroyObjectDelay(SceneObject? thing, float seconds)
    {
        yield return Wait.RealSeconds(seconds);
        DestroyObject(thing);
    }

    /// <summary>Takes all copies back and destroys none.</summary>
    public void DestroyAllObject()
    {
        foreach (var thing in GetObjectList()) DestroyObject(thing);
    }

    public void SetAllObjectsInactive()
    {
        foreach (var thing in GetObjectList()) thing.Active = false;
    }

    protected override void OnStarted()
    {
        while (copies.Count < InitialAmount) Make();
    }

    private Copy Make()
    {
        copies.RemoveAll(static copy => copy.Object == null);
        var copy = new Copy(SceneObject.Instantiate(poolObject!, StorePlace));
        copies.Add(copy);
        return copy;
    }

    private sealed class Copy(SceneObject thing)
    {
        public SceneObject Object => thing;

        public bool IsUsed { get; set; }
    }
}
