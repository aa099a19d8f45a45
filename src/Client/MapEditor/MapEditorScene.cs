using Engine;

namespace ZarnGame.Client;

/// <summary>The map editor with each of its tabs, on a copy of one board. Saving writes no plan.</summary>
public sealed class MapEditorScene : Scene
{
    private const string Board = "MetaV3_1";

    protected override void Build()
    {
        var map = MapLoader.Instance.LoadMap(Board, null)!;
        map.originNPCs.Add(new StartNPCData(3, 0, "Angel", 1));
        var maps = new Dictionary<string, FullMapData> { [Board] = map };
        var files = new MapEditorFiles(Path.Combine(World.Current.Device.DataFolder, nameof(MapEditorScene)), () => maps, static (_, _) => []);
        var editor = MapEditor.Open(Canvas, files);

        // Maps, effects and NPCs go by their ids.
        Tolerate(ScreenFaultKind.Untranslated);
        foreach (var (index, tab) in editor.tabs.Index().Skip(1))
        {
            Step(tab.Object.Name, () =>
            {
                editor.OnClick_ChangeTab(index);
                editor.OnClick_MapSlot(editor.mapSlots[(2, 7)], executeTabFunction: false);
            });
        }
    }
}
