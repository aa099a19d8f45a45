using System.Numerics;
using Engine;

namespace ZarnGame.Unseen;

/// <summary>Will show several amounts at a place of the screen. So far nothing is to be shown.</summary>
public class ResourceValueDisplayManager : Component
{
    private static readonly WorldLocal<ResourceValueDisplayManager?> InstanceOfWorld = new();

    public static ResourceValueDisplayManager? Instance { get => InstanceOfWorld.Value; private set => InstanceOfWorld.Value = value; }

    public void ShowValue(List<SingleResourceValueData> values, Vector3 place) { }

    public void ShowSingleValue(SingleResourceValueData value, Vector3 place) { }

    protected override void OnCreated() => Instance = this;
}

public class SingleResourceValueData;
