using ProtoBuf;

namespace ZarnGame;

/// <summary>Records of random play under made-up names, for scenes and tests.</summary>
public static class SampleReplays
{
    private static readonly string[] Names = ["Alexandra", "Kenta", "Mirabel", "Tilda"];

    public static CompleteBattleReplay Record(int seed, int players = 2)
    {
        var record = Serializer.DeepClone(BattleReplayManager.CreatePlayableRecord(RandomBattle.Play(seed, () => Setting(players), static _ => { }))!);
        var header = record.recordBase;
        (header.key, header.version, header.gameMode) = (seed, ReplayVersion.OfClient, EGameMode.PvP);
        (header.views, header.likes, header.shares) = (640 * seed, 17 * seed, seed);
        header.finishTime = TimeControl.GetNowTime().AddMinutes(-95 * seed);
        header.startTime = header.finishTime.AddSeconds(-277);
        foreach (var row in record.players.Values) (row.ELO, row.afterELO) = (240, row.isWin ? 268 : 221);
        return record;
    }

    public static SimpleBattleReplay Entry(int seed, int players = 2) => Record(seed, players).GetSimpleReplay();

    public static ReplaySource Source(int seed, int players = 2)
    {
        var record = Record(seed, players);
        return new(record, record.GetSimpleReplay());
    }

    private static BattleSetting Setting(int players)
    {
        var setting = new RandomSetup(Players: players).Make();
        setting.arenaType = players > 2 ? EArenaType.FFA : EArenaType.Standard;
        foreach (var (seat, info) in setting.playerInfoList.Index())
        {
            (info.playerAccountId, info.playerAccountName, info.unionName) = ($"seat{seat}", Names[seat], seat == 0 ? "Dice Friends" : "");
            (info.thisBattleArenaLv, info.playerAccountLevel) = (setting.arenaLevel, 7 + seat);
        }
        return setting;
    }
}
