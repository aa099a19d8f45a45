namespace ZarnGame;

/// <summary>The storage's status file holds one of these names, and nothing else.</summary>
public enum EServerStatus
{
    NoData = 0,
    Open = 1,
    Maintain = 2,
}
