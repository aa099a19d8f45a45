/*
 * Binds the generic leaderboard container to fair-fight items, string and int.
 */
namespace ZarnGame;

public class FairFight_LeaderboardContainer(int maxCount) : LeaderBoardContainerBase<FairFight_LeaderboardItem, string, int>(maxCount);
