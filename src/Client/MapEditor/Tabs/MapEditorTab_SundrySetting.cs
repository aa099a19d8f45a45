/*
 * Edits the objects that the map keeps under integer indices. Opening the tab builds a row for
 * each of them, and the rows' buttons call back here. Moving and refreshing change the data first
 * and then have the editor put the object into its scene by index. That index ties everything
 * together: it is the key of the map's data and of the rows, and it is stored in the object as
 * well.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The wonders and the scenery beside the track.</summary>
public sealed class MapEditorTab_SundrySetting : MapEditorTabBase
{
    private const string DefaultScenery = "SceneryTree";

    [Part] public Dropdown newSundryDropDown = null!;
    [Part] public Editor_SundryObjectUI sundryUIPrefab = null!;

    [NotCopied] private readonly Dictionary<int, Editor_SundryObjectUI> sundryUITable = [];

    public override void OnTabOpen()
    {
        base.OnTabOpen();
        // The rows of an earlier opening must go first, or they would stay beside the new ones.
        ClearSundryUI();
        foreach (var index in Map.originSundryData.Keys) AddSundryUI(index);
    }

    /// <summary>Adds an object of the chosen kind on the selected cell.</summary>
    public void OnClick_NewSundry()
    {
        var index = GetAvalibleSundryIndex();
        // Goes by position, so the cases must follow the order of the options set in init: 0 is
        // scenery, 1 a wonder, 2 a party wonder.
        var thing = Map.originSundryData[index] = newSundryDropDown.SelectedIndex switch
        {
            1 => new WonderSundry(),
            2 => new MultiWonderSundry(),
            _ => new UselessSundryObject { prefabName = DefaultScenery },
        };
        thing.direction = EDirection.Down;
        // Must precede the move, which needs the row and the index that are set here.
        AddSundryUI(index);
        MoveToSelectedCell(sundryUITable[index]);
    }

    /// <summary>
    /// Finds the lowest free index. Among n + 1 candidates, n keys leave at least one free, so
    /// First succeeds: keys 0, 1 and 3 give the candidates 0 to 3 and the result 2.
    /// </summary>
    public int GetAvalibleSundryIndex() => Enumerable.Range(0, Map.originSundryData.Count + 1).First(index => !Map.originSundryData.ContainsKey(index));

    protected override void init() => newSundryDropDown.SetOptions([MapEditor.TextOf("Scenery"), MapEditor.TextOf("Wonder"), MapEditor.TextOf("PartyWonder")]);

    private void ClearSundryUI()
    {
        foreach (var entry in sundryUITable.Values) Destroy(entry.Object);
        sundryUITable.Clear();
    }

    private void AddSundryUI(int index)
    {
        var thing = Map.originSundryData[index];
        // The callbacks know an object only by its own index, so it must equal the key.
        thing.index = index;
        var entry = sundryUITable[index] = SceneObject.Instantiate(sundryUIPrefab, sundryUIPrefab.Transform.Parent);
        entry.Object.Active = true;
        entry.SetData(thing);
        entry.OnClickRefreshDelegate = OnClick_SingleSundryRefresh;
        entry.OnClickDeleteDelegate = OnClick_SingleSundryDelete;
        entry.OnClickMoveDelegate = MoveToSelectedCell;
    }

    private void MoveToSelectedCell(Editor_SundryObjectUI entry)
    {
        // Copies the cell's position in the scene, not its cell numbers. Without a selected cell
        // the object keeps its position but is still passed to the scene.
        if (Editor.currentSlot is { Transform.LocalPosition: var place })
        {
            entry.data.x = place.X;
            entry.data.y = place.Y;
            entry.data.z = place.Z;
        }
        entry.SetData(entry.data);
        Editor.Scene_AddSundry(entry.data.index);
    }

    private void OnClick_SingleSundryRefresh(Editor_SundryObjectUI entry)
    {
        var thing = entry.data;
        // Runs before the row's name and direction are written, so that those have the last word.
        Editor.renewSundry_SceneToData(thing.index);
        // A wonder's template follows from its class.
        if (thing is not WonderSundry) thing.SetPrefabName(entry.inpModelname.Value.Trim());
        thing.direction = entry.GetCurDirection();
        entry.SetData(thing);
        Editor.Scene_AddSundry(thing.index);
    }

    private void OnClick_SingleSundryDelete(Editor_SundryObjectUI entry)
    {
        var index = entry.data.index;
        sundryUITable.Remove(index);
        Destroy(entry.Object);
        // The other objects keep their indices; the gap is filled by a later new object.
        Editor.Data_RemoveSundry(index);
        Editor.Scene_RemoveSundry(index);
    }
}
