/*
 * Fixes the generic leaderboard item's type arguments to string and int.
 */
namespace ZarnGame;

public class FairFight_LeaderboardItem : LeaderBoardItemBase<string, int>;
