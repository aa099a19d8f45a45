/*
 * Loads, starts, saves and converts maps, and reports the outcome in the status line. A map
 * becomes the open one through Edit, which prepares its slots, fills the input fields, sets the
 * preview camera and draws the board. Before a save the way is reversed: sundry positions and the
 * camera are copied back into mapData. Refreshing, saving and converting run inside WithFiles,
 * which turns file faults into a status text.
 */
using Engine;

namespace ZarnGame.Client;

public sealed partial class MapEditor
{
    private const int MaxSide = 40;

    [Part] public Dropdown fileNameDropdown = null!;
    [Part] public InputField saveFileNameInputField = null!;
    [Part] public InputField mapSizeXInputField = null!;
    [Part] public InputField mapSizeYInputField = null!;

    [NotCopied] private MapEditorFiles files = null!;

    public void OnClick_RefreshFiles() => WithFiles(() =>
    {
        fileNameDropdown.SetOptions(files.Refresh());
        // Selects the name in the input field again after the options were replaced; a name that
        // is not among them leaves the selection alone.
        if (fileNameDropdown.Options.Contains(saveFileNameInputField.Value)) fileNameDropdown.Selected = saveFileNameInputField.Value;
    });

    public void OnValueChaged_FileNameDropdown() => LoadFile(fileNameDropdown.SelectedIndex);

    public void LoadFile(int index)
    {
        var name = fileNameDropdown.Selected = fileNameDropdown.Options[index];
        // If loading fails, the dropdown already shows the new name, while the board and the name
        // field keep the former map.
        if (files.Load(name) is not { } map)
        {
            Update_StateText(TextOf("LoadFailed", name));
            return;
        }
        Edit(name, map);
        Update_StateText(TextOf("Loaded", name));
    }

    /// <summary>Starts an empty board. It has no name, so that saving can't replace the map that was open before.</summary>
    public void OnClick_SetButton()
    {
        if (SideIn(mapSizeXInputField) is not { } width || SideIn(mapSizeYInputField) is not { } depth)
        {
            Update_StateText(TextOf("BadSize", MaxSide));
            return;
        }
        Edit("", new FullMapData { xSize = width, ySize = depth, cameraData = CameraData.Framing(width, depth) });
        Update_StateText(TextOf("NewBoard"));

        // Both ends are allowed: 1 and 40 pass, while 0, 41 and "abc" give null.
        static int? SideIn(InputField input) => int.TryParse(input.Value, out var side) && side is >= 1 and <= MaxSide ? side : null;
    }

    public void OnClick_SaveFile()
    {
        // Outer blanks are cut before the check, so " Arena_2 " is saved as "Arena_2".
        var name = saveFileNameInputField.Value.Trim();
        if (!MapEditorFiles.IsValidName(name))
        {
            Update_StateText(TextOf(name == "" ? "EmptyName" : "BadName"));
            return;
        }
        // A battle can't start on a map with such an object.
        if (mapData.originSundryData.Values.FirstOrDefault(static thing => TemplateOf(thing) == null) is { } unknown)
        {
            Update_StateText(TextOf("NoTemplate", unknown.GetPrefabName()));
            return;
        }
        WithFiles(() => SaveFile(name));
    }

    /// <summary>Asks first, because it rewrites the plans of all maps.</summary>
    public void TransformAllToGeneralMap()
    {
        var question = TextOf("ConvertQuestion");
        // The status line itself remembers the question. The first call shows it, and a second
        // call converts only while it still stands there; after another message the question is
        // asked again.
        if (stateText.Content != question) Update_StateText(question);
        else WithFiles(ConvertAll);
    }

    private void ConvertAll()
    {
        var changed = files.TransformAllToGeneralMap();

        // Otherwise the next save would bring the open map's old slots back. Its unsaved changes are kept.
        var name = saveFileNameInputField.Value;
        // Edit sets the preview camera from the map, so a camera moved since the last save would
        // jump back without this copy.
        mapData.cameraData = mapPreviewPanel.GetCameraData();
        Edit(name, MapEditorFiles.ToGeneralMap(name, mapData));
        Update_StateText(TextOf("Converted", changed));
    }

    private void SaveFile(string name)
    {
        // Sundries and camera may have changed in the scene only, so both are copied into the map
        // before it is written.
        renewAllSundryPos_FromWorldToData();
        mapData.cameraData = mapPreviewPanel.GetCameraData();
        var mistakes = files.Save(name, mapData);
        // This has to precede the refresh, which selects the dropdown entry by the field's value.
        saveFileNameInputField.Value = name;
        OnClick_RefreshFiles();
        // The map is written in spite of mistakes. Of three mistakes, the first two are named.
        Update_StateText(mistakes.Count == 0 ? TextOf("Saved", name) : TextOf("SavedWithMistakes", name, string.Join("; ", mistakes.Take(2))));
    }

    private void Edit(string name, FullMapData map)
    {
        mapData = map;
        map.init();
        // The tabs change the board's slots, which are copies of the stored ones.
        map.originListData = map.GetAllSlots();
        map.renewSize();
        saveFileNameInputField.Value = name;
        mapSizeXInputField.Value = $"{map.xSize}";
        mapSizeYInputField.Value = $"{map.ySize}";
        mapPreviewPanel.SetPreviewCamera(map.cameraData);
        // Drawing reads mapData and replaces the former map's cells, sundries and NPCs, so it
        // comes last.
        ShowMap(showPreview: false);
    }

    /// <summary>
    /// Other kinds of exceptions pass through. Whatever the work had done before the fault stays
    /// done.
    /// </summary>
    private void WithFiles(Action work)
    {
        try
        {
            work();
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Update_StateText(TextOf("FileFault", fault.Message));
        }
    }
}
