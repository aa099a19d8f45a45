/*
 * Binds the shared leaderboard container to single-battle items with long scores.
 */
namespace ZarnGame;

public class SingleBattle_LeaderBoardContainer(int maxCount) : LeaderBoardContainerBase<SingleBattle_LeaderBoardItem, string, long>(maxCount);
