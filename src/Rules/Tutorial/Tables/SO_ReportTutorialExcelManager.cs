/*
 * Looks up how a report presents a step flag, by tutorial type and flag name together, since the
 * same flag may occur under several types. The getters share Find and return a default if there is
 * no row.
 */
namespace Morvia.Game.Entity;

public sealed class SO_ReportTutorialExcelManager : ExcelManager<SO_ReportTutorialExcelManager, SO_ReportTutorialExcelEntity, int>
{
    private readonly RowGroups<(int TutorialType, string FlagName), SO_ReportTutorialExcelEntity> dataTable;

    public SO_ReportTutorialExcelManager() => dataTable = GroupBy(row => (row.tutorialType, row.flagName));

    public string GetText(int tutorialType, string flagName) => Find(tutorialType, flagName)?.flagDesc ?? "";

    public bool GetIsShowInMain(int tutorialType, string flagName) => Find(tutorialType, flagName)?.isMainReortFlag ?? false;

    /// <summary>
    /// The -1 sets a missing row apart from one whose order is 0.
    /// </summary>
    public int GetOrder(int tutorialType, string flagName) => Find(tutorialType, flagName)?.order ?? -1;

    /// <summary>
    /// If several rows have the same type and flag, the last of the group counts.
    /// </summary>
    private SO_ReportTutorialExcelEntity? Find(int tutorialType, string flagName) => dataTable.Find((tutorialType, flagName))?[^1];
}
