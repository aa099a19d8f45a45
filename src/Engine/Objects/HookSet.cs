using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

[Flags]
internal enum Hook
{
    None = 0,
    Created = 1,
    Enabled = 2,
    Disabled = 4,
    Started = 8,
    FixedStep = 16,
    Frame = 32,
    LateFrame = 64,
    Destroyed = 128,
    Quit = 256,
}

/// <summary>
/// Which hooks a component class overrides, so that the world steps only those that have something to do,
/// and the one place that calls them: a failure is logged with the object's path and stops only that call.
/// </summary>
internal sealed class HookSet
{
    private static readonly ConcurrentDictionary<Type, HookSet> Known = new();

    private readonly Hook overridden;

    private HookSet(Type type)
    {
        foreach (var hook in Enum.GetValues<Hook>())
        {
            if (hook == Hook.None) continue;
            var method = type.GetMethod("On" + hook, BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public, []);
            if (method is not null && method.DeclaringType != typeof(Component)) overridden |= hook;
        }
    }

    public static HookSet Of(Type type) => Known.GetOrAdd(type, static t => new HookSet(t));

    public bool Has(Hook hook) => (overridden & hook) != 0;

    public void Call(Hook hook, Component on)
    {
        if (!Has(hook)) return;
        try
        {
            switch (hook)
            {
                case Hook.Created: on.OnCreated(); break;
                case Hook.Enabled: on.OnEnabled(); break;
                case Hook.Disabled: on.OnDisabled(); break;
                case Hook.Started: on.OnStarted(); break;
                case Hook.FixedStep: on.OnFixedStep(); break;
                case Hook.Frame: on.OnFrame(); break;
                case Hook.LateFrame: on.OnLateFrame(); break;
                case Hook.Destroyed: on.OnDestroyed(); break;
                case Hook.Quit: on.OnQuit(); break;
            }
        }
        catch (Exception fault)
        {
            Log.Error($"On{hook} of {on} failed", fault);
        }
    }
}
