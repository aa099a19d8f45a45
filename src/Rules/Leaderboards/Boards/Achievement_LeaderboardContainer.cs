namespace ZarnGame;

/// <summary>A board of plain counts, such as medals.</summary>
public class Achievement_LeaderboardContainer(int maxCount) : LeaderBoardContainerBase<Achievement_LeaderboardItem, string, int>(maxCount);
