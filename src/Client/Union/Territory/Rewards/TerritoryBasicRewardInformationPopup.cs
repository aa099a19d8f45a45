/*
 * Lists the war's stages with goal and basic reward. SetData fills one row per stage and takes the
 * goal from the controller; a goal below 1 makes the row use the table's value.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The goal and the basic reward of every stage.</summary>
public class TerritoryBasicRewardInformationPopup : UIPopupBase
{
    [Part] public BasicRewardUI rowPattern = null!;

    [NotCopied] private readonly List<BasicRewardUI> rows = [];

    public void SetData(TerritoryController controller) =>
        rows.Fill(rowPattern, [.. controller.StageExcelEntities], (row, stage) => row.SetData(stage.Value, controller.GetMinRewardPointByStageKey(stage.Key)));

    public void OnClick_Close() => Screens.ClosePopupDirectly<TerritoryBasicRewardInformationPopup>();
}
