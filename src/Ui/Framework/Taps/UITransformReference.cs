/*
 * Registers its transform under a key for as long as it exists, in a dictionary held per world, so
 * that other code can look the place up by name.
 */
using System.Diagnostics.CodeAnalysis;
using Engine;

namespace ZarnGame.Ui;

/// <summary>Gives its place a name by which windows find it that are loaded later.</summary>
public class UITransformReference : Component
{
    public const string PopupCanvas = "PopupCanvas";
    public const string PanelCanvas = "PanelCanvas";

    public string _transformKey = "";

    private static readonly WorldLocal<Dictionary<string, Transform>> _transformDict = new(static () => []);

    public static bool TryGetTransform(string key, [NotNullWhen(true)] out Transform? place) =>
        _transformDict.Value.TryGetValue(key, out place) && place != null;

    /// <summary>
    /// The key must be set by now. A later object with the same key replaces the earlier one.
    /// </summary>
    protected override void OnCreated() => _transformDict.Value[_transformKey] = Transform;

    protected override void OnDestroyed()
    {
        // Removes the entry only if it is still its own; otherwise destroying a replaced object
        // would unregister its successor.
        if (_transformDict.Value.GetValueOrDefault(_transformKey) == Transform) _transformDict.Value.Remove(_transformKey);
    }
}
