/*
 * Drives the map editor by keyboard, mouse and a few direct calls, then checks what it wrote to
 * disk. Each test works on its own temporary copy of the content folders, which the constructor
 * fills before the editor opens and Dispose deletes. Click waits until the host is quiet, while
 * ClickCell does not, so a test can act while the board is still being drawn. Saved boards are
 * read back through MapSources or compared with the editor's open map.
 */
using Engine;
using ProtoBuf;

namespace ZarnGame;

public sealed class MapEditorTests : IDisposable
{
    private readonly string copy = Directory.CreateTempSubdirectory("tolvane-maps-").FullName;
    private readonly HeadlessHost host = new();
    private readonly MapEditor editor;

    public MapEditorTests()
    {
        var source = ContentFolder.Find().Root;
        foreach (var file in ((string[])["tables", "texts", "maps", "art", "tutorial"]).SelectMany(folder => new ContentFolder(source).Files(folder, "*")))
        {
            var target = Path.Combine(copy, Path.GetRelativePath(source, file));
            // File.Copy does not create folders. Creating one that exists already does nothing, so
            // this can run for each file.
            Directory.CreateDirectory(Path.GetDirectoryName(target)!);
            File.Copy(file, target);
        }
        editor = MapEditorStart.Open(new ContentFolder(copy));
        host.WaitUntilQuiet();
    }

    public void Dispose()
    {
        // The host ends before the folder it works in is deleted.
        host.Dispose();
        Directory.Delete(copy, recursive: true);
    }

    [Fact]
    public void ABoardThatIsDrawnAndSavedPassesTheCheckAndCanBeFoughtOn()
    {
        editor.mapSizeXInputField.Value = "4";
        editor.mapSizeYInputField.Value = "4";
        Click("NewBoard");
        Click("TabPaint");
        host.PressKey(Key.Digit7);
        // On a 4 by 4 board this paints the 12 border cells and (1,1), 13 in all; clearing (1,1)
        // later leaves the 12 that are counted below.
        foreach (var (x, y) in editor.mapSlots.Keys.Where(cell => cell.x is 0 or 3 || cell.y is 0 or 3 || cell == (1, 1))) ClickCell(x, y);
        host.PressKey(Key.Digit5);
        ClickCell(2, 0);
        Click("TabClear");
        ClickCell(1, 1);
        // The blanks around the name are trimmed. The board is saved although it is unfinished,
        // and the state text lists what is missing.
        Save(" Square ");
        Assert.Equal("Saved Square, but it has no start for two players; slot (2,0) belongs to wonder 0, which is missing", editor.stateText.Content);

        Click("TabObjects");
        host.Find("ObjectKinds").GetComponent<Dropdown>()!.Selected = "Wonder";
        // This object becomes the wonder that slot (2,0) asks for; it stands on (2,1), a cell
        // without a slot.
        ClickCell(2, 1);
        Click("AddObject");
        Click("TabNPCs");
        ClickCell(3, 1);
        Click("AddNPC");
        Click("TabCell");
        ClickCell(0, 0);
        Click("AddStart");
        ClickCell(3, 3);
        Click("AddStart");
        Click("FaceLeft");
        Save("Square");

        Assert.Equal("Saved Square", editor.stateText.Content);
        Assert.Empty(ContentCheck.Run(copy));
        var board = new MapSources(new ContentFolder(copy)).ReadAll()["Square"];
        Assert.Equal((12, 1, 1), (board.originListData.Count, board.originSundryData.Count, board.originNPCs.Count));
        Assert.Equal([(0, 0, EDirection.Right), (3, 3, EDirection.Left)], board.startPoints.Select(start => (start.x, start.y, start.startDirection)));
        Assert.IsType<MapSlotEffect_Wonder>(board.originListData.Single(slot => (slot.x, slot.y) == (2, 0)).slotEffect);

        var battle = RandomBattle.Play(1, () =>
        {
            var setting = new RandomSetup(Board: 1, Players: 2).Make();
            // Only the map is replaced. The rest of the setup is made for two players, who fit the
            // two start points drawn above.
            setting.mapData = board;
            return setting;
        });
        Assert.Equal((EBattleModelState.Finish, 12), (battle.dataModel.modelState, battle.dataModel.mapData.GetAllSlots().Count));
    }

    [Fact]
    public void ARepaintedSlotSurvivesARedrawAndASaveWhileTheBoardIsBeingDrawn()
    {
        editor.LoadFile(editor.fileNameDropdown.Options.IndexOf("Orchard"));
        host.WaitUntilQuiet();
        var slots = editor.mapData.originListData.Count;
        Click("TabPaint");
        ClickCell(8, 3);
        // There is no wait between these calls, so the redraw, the save and the change of file
        // name can overlap, and none of them may lose the slot just painted.
        editor.OnClick_PreviewButton();
        editor.OnClick_SaveFile();
        editor.OnValueChaged_FileNameDropdown();

        Assert.Equal(slots, editor.mapData.originListData.Count);
        Assert.IsType<MapSlotEffect_None>(editor.mapData.getSlot(8, 3)!.slotEffect);
        Assert.StartsWith("# Forked Orchard", File.ReadAllText(Path.Combine(copy, "maps", "Orchard.map")));
        var folder = Path.Combine(host.World.Device.DataFolder, "MapEditor");
        var versions = new ExcelVersion();
        versions.LoadFromString(File.ReadAllText(Path.Combine(folder, "MapVersion.dat")));
        using var saved = new MemoryStream();
        // The version file is checked against the MD5 hash of the serialized map, so the same
        // bytes are built here from the editor's open map.
        Serializer.Serialize(saved, editor.mapData);
        Assert.True(versions.CheckHash("Orchard", ObjectExtensions.GetFileMD5Hash(saved.ToArray())));

        foreach (var name in (string[])[" ", "../Escape", "a:b", "a;b", @"a\b"]) Save(name);
        // The number of files must still match the list. The search covers the whole copy, so a
        // map that ../Escape put beside the maps folder would be counted too.
        Assert.Equal(editor.fileNameDropdown.Options.Count, Directory.GetFiles(copy, "*.map", SearchOption.AllDirectories).Length);
        Assert.DoesNotContain("Saved", editor.stateText.Content);
    }

    [Fact]
    public void EveryChangeOfADrawnSlotIsSaved()
    {
        editor.LoadFile(editor.fileNameDropdown.Options.IndexOf("MetaV3_1"));
        host.WaitUntilQuiet();
        Click("TabCell");
        var drawn = editor.mapData.First(static slot => slot.slotEffect is MapSlotEffect_PreEffect);
        var effect = drawn.slotEffect;
        ClickCell(drawn.x, drawn.y);
        // Selecting a cell must not put a new effect object in the place of the drawn one.
        Assert.Same(effect, drawn.slotEffect);
        Click("inputSubGroup");
        host.Type("bcd");
        Click("Save");

        var saved = new MapSources(new ContentFolder(copy)).ReadAll()["MetaV3_1"].originListData.Single(slot => (slot.x, slot.y) == (drawn.x, drawn.y));
        // Compared with the field rather than with the typed text, since the field may already
        // have held a name.
        Assert.Equal(host.Find("inputSubGroup").GetComponent<InputField>()!.Value, ((MapSlotEffect_PreEffect)saved.slotEffect!).subGroupName);
    }

    [Fact]
    public void ConvertingAllMapsAlsoConvertsTheOpenOneAndKeepsItsUnsavedChanges()
    {
        editor.LoadFile(editor.fileNameDropdown.Options.IndexOf("Orchard"));
        host.WaitUntilQuiet();
        Assert.Contains(editor.mapData.originListData, slot => slot.slotEffect is MapSlotEffect_GainCardBase);
        Click("TabClear");
        ClickCell(8, 3);
        Click("TabSystem");
        Click("Convert");
        Click("Convert");

        Assert.DoesNotContain(editor.mapData.originListData, slot => slot.slotEffect is MapSlotEffect_GainCardBase);
        Assert.Null(editor.mapData.getSlot(8, 3));
        var stored = new MapSources(new ContentFolder(copy)).ReadAll()["Orchard"];
        Assert.DoesNotContain(stored.originListData, slot => slot.slotEffect is MapSlotEffect_GainCardBase);
        // Only the editor's map lacks (8,3), because that removal was not saved: 39 open slots
        // would mean 40 in the file.
        Assert.Equal(editor.mapData.originListData.Count + 1, stored.originListData.Count);
    }

    private void Save(string name)
    {
        editor.saveFileNameInputField.Value = name;
        Click("Save");
    }

    /// <summary>
    /// Aims at the cell's place on the screen, so the cell has to be in mapSlots and in view of the
    /// main camera.
    /// </summary>
    private void ClickCell(int x, int y) => host.Click(ScreenPoints.FromWorld(editor.mapSlots[(x, y)].Transform.Position, Camera.Main!));

    private void Click(string name)
    {
        host.Click(name);
        host.WaitUntilQuiet();
    }
}
