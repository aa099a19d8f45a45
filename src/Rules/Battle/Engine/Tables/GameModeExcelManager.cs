namespace Morvia.Game.Entity;

public sealed class GameModeExcelManager : ExcelManager<GameModeExcelManager, GameModeExcelEntity, int>
{
    public GameModeExcelEntity? GetDataByGameMode(EGameMode mode) => GetDataByID((int)mode);

    /// <summary>A random map of the mode, or the first map of the table if the mode lists none.</summary>
    public ArenaSettingExcelEntity? GetRandomSetting(EGameMode mode) =>
        ArenaSettingExcelManager.Instance.GetRandomMapFromIds(GetDataByGameMode(mode)?.mapIds)
        ?? ArenaSettingExcelManager.Instance.GetList().FirstOrDefault();
}
