namespace ZarnGame.Ui;

/// <summary>What the interface asks of the game around it. The game's one class that implements it is found by type.</summary>
public interface IScreenSurroundings
{
    private static readonly Lazy<IScreenSurroundings> OfGame = new(static () => ScreenAssemblies.Instances<IScreenSurroundings>().Single());

    public static IScreenSurroundings Current => OfGame.Value;

    /// <summary>A battle runs, so elements that it needs stay in memory.</summary>
    bool IsInBattle { get; }

    /// <summary>A lesson points at the screen, and the back key waits until it ends.</summary>
    bool IsGuided { get; }

    /// <summary>Set while screens change in several steps, which lessons shouldn't look at.</summary>
    bool AreLessonsPaused { set; }

    /// <summary>Another screen is shown: lessons look whether they have something to say there.</summary>
    void RecheckLessons();

    /// <summary>Keeps the settings with the player's account.</summary>
    /// <param name="onAnswer">Called for any answer, and at once if nobody is logged in.</param>
    void SendSettings(PlayerSettingDBEntity settings, Action? onAnswer);

    /// <summary>The client for a picture's address; that of the game's own storage trusts its certificate.</summary>
    HttpClient ClientFor(Uri address);
}
