using Engine;

namespace ZarnGame.Client;

/// <summary>The sign and the name of the stage that a battle was fought on.</summary>
[NeedsRect]
public class TerritoryStageLabel : Component
{
    [Part] public Image territoryImage = null!;
    [Part] public Text territoryName = null!;

    /// <summary>The label hides for an unknown stage.</summary>
    public void SetStageUI(string? stageExcelId)
    {
        var stage = TerritoryStageExcelManager.Instance.GetDataByID(stageExcelId ?? "");
        Object.Active = stage is not null;
        if (stage is null) return;
        territoryImage.Sprite = StaticDataGetter.LoadTerritoryStageIcon(stage.iconName, loadSmallIcon: true);
        territoryName.Content = stage.GetLocalizationStageName();
    }
}
