/*
 * Produces replay data without a server. Record plays a random battle from a seed, copies its
 * record and fills in header and ratings; Entry and Source build on Record for lists and for
 * playback. Views, likes and shares follow from the seed, while the times count back from now.
 */
using ProtoBuf;

namespace ZarnGame.Client;

/// <summary>Records of random play under made-up names, for scenes and tests.</summary>
public static class SampleReplays
{
    /// <summary>
    /// Indexed by seat, so a battle can have four players at most.
    /// </summary>
    private static readonly string[] Names = ["Alexandra", "Kenta", "Mirabel", "Tilda"];

    private static readonly List<int> PartyDeck = [5002, 5005, 5006, 5007, 5009, 5013, 5087, 5088];

    public static CompleteBattleReplay Record(int seed, int players = 2)
    {
        // The deep copy lets the changes below leave the battle's own record alone.
        var record = Serializer.DeepClone(BattleReplayManager.CreatePlayableRecord(RandomBattle.Play(seed, () => Setting(players), static _ => { }))!);
        var header = record.recordBase;
        header.key = seed;
        header.version = ReplayVersion.OfClient;
        header.gameMode = EGameMode.PvP;
        // Seed 2 gives 1280 views, 34 likes and 2 shares, and a finish 190 minutes ago.
        header.views = 640 * seed;
        header.likes = 17 * seed;
        header.shares = seed;
        header.finishTime = TimeControl.GetNowTime().AddMinutes(-95 * seed);
        header.startTime = header.finishTime.AddSeconds(-277);
        foreach (var row in record.players.Values)
        {
            row.ELO = 240;
            row.afterELO = row.isWin ? 268 : 221;
        }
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
            info.playerAccountId = $"seat{seat}";
            info.playerAccountName = Names[seat];
            info.unionName = seat == 0 ? "Dice Friends" : "";
            info.thisBattleArenaLv = setting.arenaLevel;
            info.playerAccountLevel = 7 + seat;
            // Two players keep the race and the deck that the random set-up gave them.
            if (players <= 2) continue;
            // In a party everybody plays alone, with party cards.
            info.belongRace = seat;
            info.SetFakeDeckData(PartyDeck);
        }
        return setting;
    }
}
