using Engine;

namespace ZarnGame.Battle;

/// <summary>Shows a wonder as it is and as it will be one level higher, side by side.</summary>
[NeedsRect]
public class WonderGrowthView : Component
{
    [Part] public Text wonderName = null!;

    // Each has two entries: the present level and the next.
    [Part] public List<Image> pictures = [];
    [Part] public List<Text> levels = [];
    [Part] public List<Text> gains = [];

    /// <param name="skinId"><c>null</c> for the default skin.</param>
    /// <param name="owner">Whose wonder power and attack count; <c>null</c> for the lowest power.</param>
    public void Show(EWonderType type, string? skinId, int level, PlayerBase? owner)
    {
        if (WonderExcelManager.Instance.GetDataByID($"{type}") is not { } row) return;

        wonderName.Content = row.wonderName;
        WonderSundry sample = new();
        sample.SetWonder(type, skinId);
        for (var i = 0; i < pictures.Count; i++)
        {
            sample.level = level + i;
            if (sample.GetWonderPrefabExcel() is { } look) pictures[i].Sprite = StaticDataGetter.LoadWonderInBattleIcon(look.imageName);
            levels[i].Content = string.Format(Localizer.GetLocalization("BattleScreen", "Level"), sample.level);
            gains[i].Content = WonderWords.Of(row, sample.level, owner);
        }
    }
}
