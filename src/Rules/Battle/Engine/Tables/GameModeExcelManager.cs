namespace Morvia.Game.Entity;

public sealed class GameModeExcelManager : ExcelManager<GameModeExcelManager, GameModeExcelEntity, int>
{
    public GameModeExcelEntity? GetDataByGameMode(EGameMode mode) => GetDataByID((int)mode);
}
