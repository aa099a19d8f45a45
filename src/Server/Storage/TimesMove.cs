namespace ZarnGame.Server;

/// <summary>What becomes of a table's times after the server's clock was wrong.</summary>
public enum TimesMove
{
    /// <summary>Each one moves that the wrong clock gave. An end moves with its beginning.</summary>
    Singly,

    /// <summary>All times of a record move if its first one does: the phases of a round belong together.</summary>
    Together,

    /// <summary>The record belongs to its dates, and is found again when they come.</summary>
    Never,
}
