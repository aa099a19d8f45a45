using System.Numerics;
using Engine;

namespace ZarnGame;

/// <summary>Will show several amounts at a place of the screen. So far nothing is to be shown.</summary>
public class ResourceValueDisplayManager : Component
{
    // A world lives on one thread, and several may live side by side.
    [field: ThreadStatic]
    public static ResourceValueDisplayManager? Instance { get; private set; }

    public void ShowValue(List<SingleResourceValueData> values, Vector3 place) { }

    public void ShowSingleValue(SingleResourceValueData value, Vector3 place) { }

    protected override void OnCreated() => Instance = this;
}

public class SingleResourceValueData;
