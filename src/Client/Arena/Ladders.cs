using Engine;

namespace ZarnGame.Client;

/// <summary>Ladder lookups for screens, which always need a level to show.</summary>
public static class Ladders
{
    private const float SecondsPerBoard = 2;

    /// <summary>The lowest level for a rating that no level holds.</summary>
    public static int LevelOf(this EArenaType ladder, int elo) =>
        ArenaExcelManager.Instance.GetDataByELO(elo, ladder)?.arenaLv ?? ArenaExcelManager.Instance.GetMinLv(ladder);

    /// <summary>The logged-in player's rating on this ladder.</summary>
    public static int PlayerRating(this EArenaType ladder)
    {
        var player = Player;
        return (ladder == EArenaType.FFA ? player.ffaPlayerData?.nowElo : player.playerDBEntity?.ELO) ?? 0;
    }

    public static int PlayerLevel(this EArenaType ladder) => ladder.LevelOf(ladder.PlayerRating());

    public static string NumberText(this EArenaType ladder, int level) =>
        Localizer.GetTextOrName(ladder == EArenaType.FFA ? "MultiplayerMatchMaking" : "UIMainPanel", "ArenaLevel", level);

    public static ArenaExcelEntity RowOf(this EArenaType ladder, int level) => ArenaExcelManager.Instance.GetDataByLv(level, ladder)!;

    /// <summary>The level's standard map.</summary>
    public static ArenaSettingExcelEntity LookOf(this EArenaType ladder, int level) =>
        ArenaSettingExcelManager.Instance.GetMapFileNameByArenaLv(level, ladder)!;

    public static Sprite MiniMapOf(this EArenaType ladder, int level) => StaticDataGetter.GetBattleMiniMap(ladder.LookOf(level).miniMapIconName);

    /// <summary>A battle's board is drawn from <paramref name="boards"/>, so their pictures take turns. To be called in each frame.</summary>
    public static Sprite MiniMapInTurn(List<int> boards)
    {
        var board = ArenaSettingExcelManager.Instance.GetDataByID(boards[(int)(Clock.RealTime / SecondsPerBoard) % boards.Count])!;
        return StaticDataGetter.GetBattleMiniMap(board.miniMapIconName);
    }

    public static Sprite SkyOf(this EArenaType ladder, int level) => StaticDataGetter.GetBattleBG(ladder.LookOf(level).bgName);

    /// <summary>"300+", or empty for a level that no rating reaches.</summary>
    public static string EntryText(this ArenaExcelEntity arena) => arena.minELO < 0 ? "" : $"{arena.minELO}+";
}
