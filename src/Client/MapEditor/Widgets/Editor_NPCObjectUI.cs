/*
 * Shows one starting NPC and takes edits of its level. Deletion is left to the tab, which gets
 * this row through the delegate.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A row of the NPC tab.</summary>
[NeedsRect]
public sealed class Editor_NPCObjectUI : Component
{
    [Part] public Text coordinateText = null!;
    [Part] public Text npcTypeText = null!;
    [Part] public InputField npcLvInputField = null!;

    [NotCopied] public StartNPCData data = new();
    [NotCopied] public Action<Editor_NPCObjectUI>? OnClickDeleteDelegate;

    public void SetData(StartNPCData start)
    {
        data = start;
        coordinateText.Content = MapEditor.TextOf("Coordinates", start.x, start.y);
        npcTypeText.Content = start.npcName;
        npcLvInputField.Value = $"{start.npcLv}";
    }

    public void OnClick_Delete() => OnClickDeleteDelegate?.Invoke(this);

    public void OnInputLvChange()
    {
        // A text that is no integer, such as an emptied field, keeps the last level, though the
        // field still shows what was typed.
        if (int.TryParse(npcLvInputField.Value, out var level)) data.npcLv = level;
    }
}
