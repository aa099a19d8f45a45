/*
 * Stores the light part of each replay and names the values that queries filter and sort by, such
 * as the score for TopReplays and the finish time for ReplayExpiry.
 */
namespace ZarnGame.Server;

/// <summary>What lists show of each replay: header, players and cards.</summary>
public sealed class ReplayTable : RecordTable<int, SimpleBattleReplay>
{
    public ReplayTable() : base("replays")
    {
        Index("game_mode", static replay => replay.recordBase.gameMode);
        Index("arena_level", static replay => replay.recordBase.arenaLv);
        Index("version", static replay => replay.recordBase.version);
        Index("score", static replay => replay.recordBase.recordScore);
        Index("finished", static replay => replay.recordBase.finishTime);
        Index("shares", static replay => replay.recordBase.shares);
        // DefaultIfEmpty gives 0 for a replay without players, where Max alone would throw.
        Index("last_seat_key", static replay => replay.players.Values.Select(static seat => seat.key).DefaultIfEmpty().Max());
    }
}
