namespace ZarnGame;

/// <summary>How far a prepared account of a test or a scene has come. Each stage includes the ones before it.</summary>
public enum AccountStage
{
    New,
    WeekOld,

    /// <summary>Has something of everything.</summary>
    Veteran,
}
