/*
 * Stores and finds the tournament's matches and their games. Matches lie in fightTable by tier and
 * place, games in fightDetailTable by match key and sequence, and adding one at a taken position
 * replaces the old one. The inner and outer order of fightTable gives GetAllFights its order, on
 * which getMaxFight and GetNextMatch rely. The child and parent queries compute a neighbour's
 * position in the tree.
 */
namespace ZarnGame;

public partial class KnockoutDataBase
{
    public void AddOrUpdateFight(KnockoutFightDBEntity fight)
    {
        if (!fightTable.TryGetValue(fight.tier, out var fights)) fightTable[fight.tier] = fights = [];
        fights[fight.gameIndex] = fight;
    }

    public void AddOrUpdateFightDetail(KnockoutFightDetailDBEntity? game)
    {
        if (game == null) return;
        if (!fightDetailTable.TryGetValue(game.fightKey, out var games)) fightDetailTable[game.fightKey] = games = [];
        games[game.sequence] = game;
    }

    public KnockoutFightDBEntity? getFight(int tier, int gameIndex) => fightTable.GetValueOrDefault(tier)?.GetValueOrDefault(gameIndex);

    /// <summary>
    /// An unknown tier gives a new empty dictionary that is not part of fightTable, so add matches
    /// through AddOrUpdateFight.
    /// </summary>
    public SortedDictionary<int, KnockoutFightDBEntity> getAllFightInOneTier(int tier) => fightTable.GetValueOrDefault(tier, []);

    /// <summary>By tier and place.</summary>
    public List<KnockoutFightDBEntity> GetAllFights() => [.. fightTable.Values.SelectMany(static fights => fights.Values)];

    /// <summary>The final.</summary>
    public KnockoutFightDBEntity? getMaxFight() => GetAllFights().LastOrDefault();

    /// <summary>The player's next match; <c>null</c> if none is to be fought, or it has begun, or it is too late to start it.</summary>
    public KnockoutNextMatch? GetNextMatch(string playerKey, DateTime now)
    {
        // Takes the lowest tier's match that has a negative status, is not being fought and has no
        // empty side.
        var own = GetAllFights().Find(fight => fight.isPlayerInThisFight(playerKey) && fight is
        {
            status: < 0, battleStatus: not EKnockoutBattleStatus.IsFighting,
            leftPlayerStatus: not EKnockoutFightPlayerStatus.EmptyPlayer, rightPlayerStatus: not EKnockoutFightPlayerStatus.EmptyPlayer,
        });
        if (own == null) return null;
        var (start, windows) = GetFightTime(own.tier);
        // The windows count from the tier's start, hence the elapsed time.
        return windows.GetStatus(now - start) switch
        {
            EKnockoutFightStatus.BeforeThePeriod => new(own, IsWaiting: false, start + windows.StartTime),
            EKnockoutFightStatus.QueueAble when own.CanBeHandleAsNormal => new(own, IsWaiting: true, start + windows.LastQueueTime),
            _ => null,
        };
    }

    // The matches that feed one, and the one that it feeds. The first tier is fed by slots.

    public KnockoutFightDBEntity? GetLeftChildFight(int tier, int gameIndex) => getFight(tier - 1, 2 * gameIndex);

    public KnockoutFightDBEntity? GetRightChildFight(int tier, int gameIndex) => getFight(tier - 1, 2 * gameIndex + 1);

    /// <summary>
    /// Integer division leads both feeding matches to the same one: 6 / 2 and 7 / 2 are both 3.
    /// Above the final the result is null.
    /// </summary>
    public KnockoutFightDBEntity? GetParentFight(int tier, int gameIndex) => getFight(tier + 1, gameIndex / 2);

    public KnockoutFightDetailDBEntity? GetFirstFightDetail_OfAFight(int tier, int gameIndex) =>
        getFight(tier, gameIndex) is { } fight ? GetFirstFightDetail_OfAFight(fight.key) : null;

    /// <summary>
    /// Gives the game with the lowest sequence, or null while none of the match's games are loaded.
    /// </summary>
    public KnockoutFightDetailDBEntity? GetFirstFightDetail_OfAFight(int fightKey) => GetAllFightDetail_OfAFight(fightKey).Values.FirstOrDefault();

    public SortedDictionary<int, KnockoutFightDetailDBEntity> GetAllFightDetail_OfAFight(int fightKey) => fightDetailTable.GetValueOrDefault(fightKey, []);
}
