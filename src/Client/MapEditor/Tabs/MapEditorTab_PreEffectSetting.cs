/*
 * Edits the map's dictionary of group names and their lists of effects. Each button changes the
 * dictionary or the selected group's list and then calls Refresh, which rebuilds the group and
 * effect dropdowns and the text from the map. The main group dropdown decides which list the
 * effect buttons work on.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The groups of effects from which the map's drawn slots get theirs.</summary>
public sealed class MapEditorTab_PreEffectSetting : MapEditorTabBase
{
    [Part] public Dropdown mainGroupDropDown = null!;
    [Part] public Dropdown usingEffectDropDown = null!;
    [Part] public Dropdown allEffectDropDown = null!;
    [Part] public InputField mainGroupInput = null!;
    [Part] public Text contentText = null!;

    /// <summary><c>null</c> if the map has no group.</summary>
    private List<MapSlotEffectBase>? Group => Map.effectByGroup.GetValueOrDefault(mainGroupDropDown.Selected);

    public override void OnTabOpen()
    {
        base.OnTabOpen();
        Refresh();
    }

    public void Refresh()
    {
        // The chosen name is kept across the new options and selected again only if its group
        // still exists, which it doesn't after a removal.
        var chosen = mainGroupDropDown.Selected;
        mainGroupDropDown.SetOptions([.. Map.effectByGroup.Keys]);
        if (Map.effectByGroup.ContainsKey(chosen)) mainGroupDropDown.Selected = chosen;
        // Comes after the main group is restored, because Group reads that dropdown.
        usingEffectDropDown.SetOptions([.. (Group ?? []).Select(SlotEffectLabels.Of)]);
        contentText.Content = string.Concat(Map.effectByGroup.Select(static group =>
            $"##### Main Group Name #####\n\n{group.Key}\n\n===== Effect =====\n\n"
            + string.Concat(group.Value.Select(static effect => SlotEffectLabels.Of(effect) + "\n"))
            + "\n######################\n\n"));
    }

    public void OnAddMainGroupButtonClick()
    {
        var name = mainGroupInput.Value.Trim();
        // An empty or blank name adds nothing, and TryAdd leaves the effects of an existing group
        // alone.
        if (name != "" && Map.effectByGroup.TryAdd(name, [])) mainGroupDropDown.Selected = name;
        Refresh();
    }

    public void OnRemoveMainGroupButtonClick()
    {
        Map.effectByGroup.Remove(mainGroupDropDown.Selected);
        Refresh();
    }

    public void OnAddEffectButtonClick()
    {
        // Does nothing without a group. Duplicates aren't checked, so an effect can be in a group
        // twice.
        Group?.Add(SlotEffectLabels.Create(allEffectDropDown.Selected));
        Refresh();
    }

    public void OnRemoveEffectButtonClick()
    {
        // Compares labels, so if the group holds the chosen effect twice, one click removes both.
        Group?.RemoveAll(effect => SlotEffectLabels.Of(effect) == usingEffectDropDown.Selected);
        Refresh();
    }

    protected override void init() =>
        allEffectDropDown.SetOptions(
        [.. MapSlotEffectGetter.Instance.mapTypeEffectsTable.Values.Where(static effect => effect is not MapSlotEffect_PreEffect).Select(SlotEffectLabels.Of)]);
}
