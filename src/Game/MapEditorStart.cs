using Engine;

namespace ZarnGame.Game;

public static class MapEditorStart
{
    /// <summary>Opens the editor in the current world, on the plans of a content folder.</summary>
    public static MapEditor Open(ContentFolder content)
    {
        GameWorld.Enter();
        var sources = new MapSources(content);
        var files = new MapEditorFiles(Path.Combine(World.Current.Device.DataFolder, "MapEditor"), sources.ReadAll, sources.Write);
        return MapEditor.Open(new SceneObject("Canvas", rect: true).AddComponent<Canvas>(), files);
    }
}
