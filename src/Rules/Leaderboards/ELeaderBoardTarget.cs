namespace ZarnGame;

/// <summary>Whom a board ranks, or what it counts.</summary>
public enum ELeaderBoardTarget
{
    None = -1,
    TopPlayers = 0,
    Guild = 1,
    InGameFriends = 2,
    SocialNetFriends = 3,
    Self = 4,
    TotalWinCount = 11,
    WinCountWithDesireHero = 12,
}
