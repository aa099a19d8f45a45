using System.Diagnostics;
using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>
/// Everything that lives: objects, clocks, routines and the systems that move and draw them. One world belongs
/// to the thread that made it, and that thread alone may touch it.
/// </summary>
public sealed partial class World : IDisposable
{
    private readonly int thread = Environment.CurrentManagedThreadId;
    private readonly List<SceneObject> roots = [];
    private readonly List<FrameSystem> systems = [];
    private readonly Device ownDevice = new();
    private readonly Device? givenDevice;
    private Action? nextScene;

    static World() => TaskScheduler.UnobservedTaskException += static (_, e) => Log.Error("A task failed and nobody waited for it", e.Exception);

    public World(DateTime? startedAt = null)
    {
        Clock = new WorldClock(startedAt);
        outside = current?.outside ?? Surroundings.Now;
        BeginLife();
        // Canvases take their size from the screen before what lies on them is laid out.
        System<DrawingSystem>();
        System<LayoutSystem>();
        System<PointerSystem>();
        Created?.Invoke();
    }

    public WorldClock Clock { get; }

    public InputState Input { get; } = new();

    public ScreenSize Screen { get; } = new();

    /// <summary>Gives the same numbers in every run unless its seed is set.</summary>
    public RandomSource Random { get; } = new();

    /// <summary>Where this frame's cameras draw.</summary>
    public ScreenPicture Picture { get; } = new();

    /// <summary>The machine beside picture, sound and keys; without one the world has a headless device that ends with it.</summary>
    [AllowNull]
    public Device Device { get => givenDevice ?? ownDevice; init => givenDevice = value; }

    public RoutineRunner Routines { get; } = new();

    /// <summary>Work that any thread hands to the main thread; it runs with the task continuations.</summary>
    public PostedWork Posted { get; } = new();

    /// <summary>Makes a run repeatable: a <see cref="Worker"/> then takes no frames, however long it takes in real time.</summary>
    public bool WaitsForWorkers { get; set; }

    /// <summary>The objects without parent, in order.</summary>
    public IReadOnlyList<SceneObject> Roots => roots;

    /// <summary>Counts up when any object gains, loses or reorders children.</summary>
    public int HierarchyVersion { get; internal set; }

    internal Dictionary<object, object> Locals { get; } = [];

    internal StepLists Steps { get; } = new();

    internal Destructions Destructions { get; } = new();

    /// <summary>The world's one system of a kind, made on first use.</summary>
    public T System<T>() where T : FrameSystem, new()
    {
        foreach (var system in systems)
        {
            if (system is T known) return known;
        }
        var made = new T { World = this };
        systems.Add(made);
        return made;
    }

    /// <summary>One frame. The order is a contract that hundreds of classes rely on.</summary>
    public void Step(double seconds)
    {
        using var scope = Enter();
        Clock.Advance(seconds);
        Input.BeginFrame();

        while (Clock.BeginFixedStep())
        {
            Steps.Step(Hook.FixedStep);
            Routines.Run(RoutinePhase.FixedStep, Clock);
        }

        for (var i = 0; i < systems.Count; i++) systems[i].SendPointerEvents();

        Steps.StartNew();
        Steps.Step(Hook.Frame);

        Routines.Run(RoutinePhase.Frame, Clock);
        Posted.Run();
        for (var i = 0; i < systems.Count; i++) systems[i].StepTweens();

        for (var i = 0; i < systems.Count; i++) systems[i].StepAnimators();

        Steps.Step(Hook.LateFrame);

        CarryOutEndings();

        for (var i = 0; i < systems.Count; i++) systems[i].Arrange();
        for (var i = 0; i < systems.Count; i++) systems[i].Draw();

        Routines.Run(RoutinePhase.EndOfFrame, Clock);
        CarryOutEndings();
    }

    /// <summary>Nothing moves by itself: no routine, posted work, tween or animation in a passing state.</summary>
    public bool IsIdle => !Routines.IsBusy && !Posted.IsBusy && !systems.Exists(system => system.IsBusy);

    public SceneObject? FindObject(string name, bool includeInactive = false) =>
        AllObjects(includeInactive).FirstOrDefault(thing => thing.Name == name);

    public T? FindComponent<T>(bool includeInactive = false) where T : class =>
        AllObjects(includeInactive).Select(thing => thing.GetComponent<T>()).FirstOrDefault(found => found is not null);

    /// <summary>Every object in hierarchy order.</summary>
    public IEnumerable<SceneObject> AllObjects(bool includeInactive = false)
    {
        var begun = new Stack<(SceneObject Thing, int NextChild)>();
        foreach (var root in roots.ToArray())
        {
            var thing = root;
            while (true)
            {
                if (includeInactive || thing.ActiveInHierarchy)
                {
                    yield return thing;
                    begun.Push((thing, 0));
                }
                while (begun.TryPeek(out var last) && last.NextChild >= last.Thing.Transform.ChildCount) begun.Pop();
                if (!begun.TryPop(out var parent)) break;
                begun.Push((parent.Thing, parent.NextChild + 1));
                thing = parent.Thing.Transform.GetChild(parent.NextChild).Object;
            }
        }
    }

    /// <summary>
    /// When this frame's steps are done, destroys the scene's objects, but for those that are to be kept, and builds
    /// the next one.
    /// </summary>
    public void ChangeScene(Action build) => nextScene = build;

    /// <summary>Tells every component that the window gained or lost the keyboard.</summary>
    public void TellFocus(bool focused) => Tell("OnFocusChanged", component => component.OnFocusChanged(focused));

    /// <summary>Tells every component that the window was minimised or the machine sleeps, or that this is over.</summary>
    public void TellPause(bool paused) => Tell("OnPauseChanged", component => component.OnPauseChanged(paused));

    /// <summary>Says goodbye to every component, then destroys everything.</summary>
    public void Dispose()
    {
        if (living?.Contains(this) != true) return;
        using var scope = Enter();
        foreach (var thing in AllObjects(includeInactive: true).ToArray())
        {
            foreach (var component in thing.Components.ToArray())
            {
                if (component.Created && !component.Destroyed) component.Hooks.Call(Hook.Quit, component);
            }
        }
        foreach (var root in roots.ToArray()) root.DestroyNow();
        foreach (var system in systems) system.Reset();
        Routines.StopEverything();
        ownDevice.Dispose();
        EndLife();
    }

    /// <summary>Nearly everything that touches an object comes by here.</summary>
    [Conditional("DEBUG")]
    internal void CheckThread()
    {
        if (Environment.CurrentManagedThreadId != thread)
            throw new InvalidOperationException("Objects may be touched on their world's thread alone; workers hand results over with World.Posted");
    }

    internal void AddRoot(SceneObject thing)
    {
        if (!thing.Inert && !roots.Contains(thing)) roots.Add(thing);
        HierarchyVersion++;
    }

    internal void RemoveRoot(SceneObject thing)
    {
        roots.Remove(thing);
        HierarchyVersion++;
    }

    internal int IndexOfRoot(SceneObject thing) => roots.IndexOf(thing);

    internal void MoveRoot(SceneObject thing, int to)
    {
        if (!roots.Remove(thing)) return;
        roots.Insert(Math.Clamp(to, 0, roots.Count), thing);
        HierarchyVersion++;
    }

    private void CarryOutEndings()
    {
        Destructions.CarryOut(Clock);
        if (nextScene is not { } build) return;
        nextScene = null;
        foreach (var root in roots.ToArray())
        {
            if (!root.KeepOnSceneChange) root.DestroyNow();
        }
        try
        {
            build();
        }
        catch (Exception fault)
        {
            Log.Error("The next scene could not be built", fault);
        }
    }

    private void Tell(string hook, Action<Component> call)
    {
        foreach (var thing in AllObjects().ToArray())
        {
            foreach (var component in thing.Components.ToArray())
            {
                if (!component.IsActiveAndEnabled || component.Dying) continue;
                try
                {
                    call(component);
                }
                catch (Exception fault)
                {
                    Log.Error($"{hook} of {component} failed", fault);
                }
            }
        }
    }
}
