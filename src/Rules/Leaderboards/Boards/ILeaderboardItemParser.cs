namespace ZarnGame;

/// <summary>A key or score type that converts itself to and from the text of a stored row.</summary>
public interface ILeaderboardItemParser
{
    void ParseItem(LeaderBoardGeneral_ItemDBEntity record);

    string ParseToScoreString();
}
