namespace ZarnGame;

/// <summary>The side of an effect as the local player sees it.</summary>
public enum TeamType
{
    Alliance = 0,
    Opponent = 1,
}
