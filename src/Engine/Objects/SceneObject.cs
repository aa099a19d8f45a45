namespace Engine;

/// <summary>A node of the scene: a name, a transform, flags and components.</summary>
public sealed partial class SceneObject : EngineObject
{
    private readonly List<Component> components = [];
    private bool active = true;
    private bool inert;

    /// <summary>Its pending destruction was cancelled, so the hooks held back meanwhile must still run.</summary>
    private bool isSaved;

    /// <summary>Makes an active object; an inert one stays without hooks until it is copied.</summary>
    public SceneObject(string name, Transform? parent = null, bool rect = false, bool inert = false)
    {
        World = World.Current;
        Name = name;
        this.inert = inert;
        Transform = rect ? new RectTransform() : new Transform();
        Transform.Attach(this);
        Transform.Created = true;
        components.Add(Transform);
        if (parent != null)
        {
            Transform.JoinParent(parent);
            SettleDying();
        }
        else if (!inert) World.AddRoot(this);
        SyncActivity();
    }

    public World World { get; }

    public string Name { get; set; }

    public string Tag { get; set; } = "";

    /// <summary>A number from 0 to 31 that cameras and rays select by.</summary>
    public int ObjectLayer { get; set; }

    public Transform Transform { get; private set; }

    /// <summary>The rectangle of an interface object; an error on others.</summary>
    public RectTransform Rect => (RectTransform)Transform;

    /// <summary>The object's own flag.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active == value) return;
            active = value;
            SyncActivity();
        }
    }

    /// <summary>The object and all its parents are active.</summary>
    public bool ActiveInHierarchy { get; private set; }

    /// <summary>Incremented whenever the object becomes inactive, so that callers can detect an off-and-on since they last looked.</summary>
    internal int Deactivations { get; private set; }

    /// <summary>Part of a loaded template: readable and writable, but no hook runs.</summary>
    public bool Inert => inert;

    /// <summary>Outlives a change of scene.</summary>
    public bool KeepOnSceneChange { get; set; }

    public IReadOnlyList<Component> Components => components;

    /// <summary>The same list for the walks of every frame, which would feel the calls through the interface.</summary>
    internal List<Component> ComponentList => components;

    internal ComponentKinds Kinds { get; private set; }

    public SceneObject? Parent => Transform.Parent is { } parent ? parent.Object : null;

    /// <summary>The names from the root down, for logs and searches.</summary>
    public string Path => Parent is { } parent ? parent.Path + "/" + Name : Name;

    public void SetActive(bool value) => Active = value;

    public T AddComponent<T>() where T : Component, new() => (T)AddComponent(new T());

    public Component AddComponent(Type type) => AddComponent((Component)Activator.CreateInstance(type, nonPublic: true)!);

    /// <summary>Adds a component made before; on an active object its creation hooks run inside this call.</summary>
    public Component AddComponent(Component component)
    {
        if (component is Transform place) return ReplaceTransform(place);
        component.Attach(this);
        component.Dying = Dying;
        component.Destroyed = Destroyed;
        components.Add(component);
        Kinds |= KindOf(component);
        if (ActiveInHierarchy) component.SyncActivity();
        return component;
    }

    /// <summary>Activates the tree of an inert copy once its fields are filled, and runs its hooks.</summary>
    internal void Awaken(bool isRoot)
    {
        MarkLive(this);
        if (isRoot && Transform.Parent is null) World.AddRoot(this);
        SyncActivity();

        static void MarkLive(SceneObject thing)
        {
            thing.inert = false;
            foreach (var child in thing.Transform.Children) MarkLive(child.Object);
        }
    }

    /// <summary>
    /// Brings this object and those below to the state that the flags ask for, parents first. A hook may switch
    /// objects around it: the inner call then does the rest, and the outer one stops.
    /// </summary>
    internal void SyncActivity()
    {
        var wanted = active && !inert && !Destroyed && (Parent is not { } parent || parent.ActiveInHierarchy);
        if (wanted == ActiveInHierarchy && !isSaved) return;
        isSaved = false;
        if (wanted != ActiveInHierarchy)
        {
            ActiveInHierarchy = wanted;
            if (Transform.Parent is { } above) above.ChildSwitched();
            if (!wanted) Deactivations++;
        }
        for (var i = 0; i < components.Count; i++)
        {
            var component = components[i];
            component.SyncActivity();
            if (ActiveInHierarchy != wanted) return;
            // A hook removed components: restart the loop; those already synchronised return immediately.
            if (i >= components.Count || !ReferenceEquals(components[i], component)) i = -1;
        }
        for (var i = 0; i < components.Count && !wanted; i++) World.Routines.StopAll(components[i]);
        for (var i = 0; i < Transform.ChildCount; i++)
        {
            var order = Transform.ChildrenVersion;
            Transform.GetChild(i).Object.SyncActivity();
            if (ActiveInHierarchy != wanted) return;
            if (order != Transform.ChildrenVersion) i = -1;
        }
    }

    internal void Forget(Component component)
    {
        components.Remove(component);
        Kinds = components.Aggregate(ComponentKinds.None, static (kinds, left) => kinds | KindOf(left));
    }

    private static ComponentKinds KindOf(Component component) => component switch
    {
        Graphic => ComponentKinds.Graphic,
        Renderer => ComponentKinds.Renderer,
        Canvas => ComponentKinds.Canvas,
        CanvasGroup => ComponentKinds.Group,
        SeparatePicture => ComponentKinds.Separate,
        ImageMask => ComponentKinds.ImageMask,
        RectMask => ComponentKinds.RectMask,
        _ => ComponentKinds.None,
    };

    private protected override void OnDestroying()
    {
        SettleDying();
        active = false;
        SyncActivity();
        DestroyParts();
        Transform.LeaveParent();
        World.RemoveRoot(this);
    }

    /// <summary>Descendants are destroyed too, unless they are re-parented in time.</summary>
    internal void SettleDying()
    {
        var dying = Condemned || (Parent is { } parent && parent.Dying);
        if (dying == Dying) return;
        Dying = dying;
        isSaved = !dying;
        foreach (var component in components) component.Dying = dying || component.Condemned;
        foreach (var child in Transform.Children) child.Object.SettleDying();
    }

    private void DestroyParts()
    {
        // Hooks may add components. One that is already ending, and whose hook led here, finishes by itself.
        while (true)
        {
            if (Transform.Children.LastOrDefault(static child => !child.Object.Ending) is { } child) child.Object.DestroyNow();
            else if (components.FindLast(part => !part.Ending && !ReferenceEquals(part, Transform)) is { } part) part.DestroyNow();
            else break;
        }
        Transform.Destroyed = true;
    }

    private Transform ReplaceTransform(Transform place)
    {
        if (place is RectTransform == Transform is RectTransform) return Transform;
        place.Attach(this);
        place.Created = true;
        place.TakePlaceOf(Transform);
        components[0] = place;
        Transform.Destroyed = true;
        Transform = place;
        return place;
    }
}
