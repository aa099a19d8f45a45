/*
 * Answers questions about a mode. Being a single battle is decided by exclusion, so a new mode
 * counts as single until it is listed here; the table lookup gives null for a mode without a row.
 */
namespace ZarnGame;

public static class GameEnumExtension
{
    /// <summary>No other person takes part.</summary>
    public static bool IsSingleBattle(this EGameMode mode) => mode is not (
        EGameMode.PvP
        or EGameMode.PvPFreindFight
        or EGameMode.PvPFreindFairFight
        or EGameMode.PvPFairFight
        or EGameMode.UnionTerritoryFight
        or EGameMode.KnockoutFairFight
        or EGameMode.MultiPlayer_FFA_Connect);

    public static GameModeExcelEntity? GetExcel(this EGameMode mode) => GameModeExcelManager.Instance.GetDataByGameMode(mode);
}
