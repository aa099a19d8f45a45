using System.Diagnostics.CodeAnalysis;
using Engine;

namespace ZarnGame;

/// <summary>Gives its place a name by which windows find it that are loaded later.</summary>
public class UITransformReference : Component
{
    public const string PopupCanvas = "PopupCanvas";
    public const string PanelCanvas = "PanelCanvas";

    public string _transformKey = "";

    // A world lives on one thread, and several may live side by side.
    [field: ThreadStatic]
    private static Dictionary<string, Transform> _transformDict => field ??= [];

    public static bool TryGetTransform(string key, [NotNullWhen(true)] out Transform? place) => _transformDict.TryGetValue(key, out place) && place != null;

    protected override void OnCreated() => _transformDict[_transformKey] = Transform;

    protected override void OnDestroyed()
    {
        if (_transformDict.GetValueOrDefault(_transformKey) == Transform) _transformDict.Remove(_transformKey);
    }
}
