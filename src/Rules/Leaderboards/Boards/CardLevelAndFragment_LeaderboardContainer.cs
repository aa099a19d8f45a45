namespace ZarnGame;

/// <summary>Ranks the owners of one card by its level, then by their fragments of it.</summary>
public class CardLevelAndFragment_LeaderboardContainer(int maxCount)
    : LeaderBoardContainerBase<CardLevelAndFragment_LeaderboardItem, string, CardLevelAndFragment_Score>(maxCount);
