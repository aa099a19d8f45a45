namespace ZarnGame;

/// <summary>Ranks party ratings.</summary>
public class Party_LeaderboardContainer(int maxCount) : LeaderBoardContainerBase<Party_LeaderboardItem, string, int>(maxCount);
