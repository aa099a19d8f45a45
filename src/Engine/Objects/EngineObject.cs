namespace Engine;

/// <summary>Base of everything that the engine creates and destroys. A destroyed object compares equal to <c>null</c>.</summary>
public abstract class EngineObject
{
    internal bool Destroyed;

    /// <summary>It will be destroyed at the end of the frame, itself or with its owner, and is no longer stepped.</summary>
    internal bool Dying;

    /// <summary><c>Destroy</c> was called for this object itself.</summary>
    internal bool Condemned;

    /// <summary>Its last hooks run, or have run.</summary>
    internal bool Ending { get; private set; }

    public static bool operator ==(EngineObject? a, EngineObject? b)
    {
        if (ReferenceEquals(a, b)) return true;
        if (a is null) return b!.Destroyed;
        if (b is null) return a.Destroyed;
        return a.Destroyed && b.Destroyed;
    }

    public static bool operator !=(EngineObject? a, EngineObject? b) => !(a == b);

    public override bool Equals(object? obj) => ReferenceEquals(this, obj);

    public override int GetHashCode() => System.Runtime.CompilerServices.RuntimeHelpers.GetHashCode(this);

    /// <summary>For variables of an interface type, where == would see a destroyed object as present.</summary>
    public static bool Exists(object? thing) => thing is EngineObject known ? !known.Destroyed : thing is not null;

    /// <summary>Takes effect at the end of the frame, or of the frame in which the delay (game time) has passed.</summary>
    public static void Destroy(EngineObject? thing, float delay = 0)
    {
        if (thing == null) return;
        if (thing is SceneObject or Component) World.Current.Destructions.Add(thing, delay);
        else thing.DestroyNow();
    }

    /// <summary>Destroys within this call.</summary>
    public void DestroyNow()
    {
        // One of its final hooks may destroy it again.
        if (Destroyed || Ending) return;
        Ending = Condemned = true;
        OnDestroying();
        Destroyed = true;
    }

    private protected virtual void OnDestroying() { }
}
