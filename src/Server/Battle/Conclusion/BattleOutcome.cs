namespace ZarnGame.Server;

/// <summary>How a battle went for all of its seats. A battle of four may still be running for some of them.</summary>
public sealed class BattleOutcome
{
    internal BattleOutcome(RoomBattle battle, BattleMode mode, IReadOnlyList<RoomSeat> seats)
    {
        Battle = battle;
        Mode = mode;
        Seats = seats;
        Ratings = battle.battleSetting.playerInfoList.ToDictionary(static info => info.playerAccountId, Standing);
        if (mode.RatingFlag == null) return;
        PlayerELOChangeComputer.FillPVPELO(Ratings, mode.Ladder);
        foreach (var info in battle.battleSetting.playerInfoList)
        {
            var rating = Ratings[info.playerAccountId];
            // Tied players share the lower place, which would cost all of them points.
            if (rating.isTie || rating.rank == 0)
            {
                rating.afterElo = rating.originElo;
                rating.eloChange = 0;
            }
            info.afterELO = rating.afterElo;
        }
    }

    public RoomBattle Battle { get; }

    public BattleMode Mode { get; }

    public IReadOnlyList<RoomSeat> Seats { get; }

    /// <summary>Place, result and rating of every player by account id. The place is 0 for somebody who is still fighting.</summary>
    public Dictionary<string, PlayerELOChange> Ratings { get; }

    /// <summary><c>null</c> while the battle is running.</summary>
    public int? ReplayKey { get; internal set; }

    private PlayerELOChange Standing(BattlePlayerInfo info)
    {
        // A campaign's quest ends a battle without ranking its players.
        var rank = info.rank > 0 || Battle.End is not { } end ? info.rank : info.belongRace == end.winnerRace ? 1 : 2;
        return new PlayerELOChange
        {
            playerId = info.playerAccountId,
            race = info.belongRace,
            originElo = info.elo,
            afterElo = info.elo,
            originHighestElo = info.highestELO,
            rank = rank,
            isTie = info.isTie,
            battleResult = info.isTie ? EBattleResult.Tie : rank == 1 ? EBattleResult.Win : EBattleResult.Lose,
        };
    }
}
