using System.Collections.Frozen;

namespace ZarnGame.Client;

/// <summary>The condition values and actions that one feature gives to the tutorial's tree. Subclasses are found by type and hold no state.</summary>
public abstract class TutorialVocabulary
{
    private static readonly IReadOnlyList<TutorialVocabulary> All = ScreenAssemblies.Instances<TutorialVocabulary>();

    public static FrozenDictionary<ETutorialConditionType, Func<string, object?>> Values { get; } =
        All.SelectMany(static feature => feature.OwnValues).ToDictionary().ToFrozenDictionary();

    public static FrozenDictionary<ETutorialActionType, Action<TutorialActionData>> Actions { get; } =
        All.SelectMany(static feature => feature.OwnActions).ToDictionary().ToFrozenDictionary();

    /// <summary>A reader gets the condition's index and returns <c>null</c> if the value doesn't exist. It must be cheap and must not load a screen.</summary>
    protected virtual Dictionary<ETutorialConditionType, Func<string, object?>> OwnValues => [];

    protected virtual Dictionary<ETutorialActionType, Action<TutorialActionData>> OwnActions => [];

    protected static PlayerDBEntity? Account => Player.playerDBEntity;

    protected static ClientLocalData LocalData => ClientDataController.Instance.clientLocalData;

    protected static DateTime Now => TimeControl.GetNowTime();

    /// <summary>
    /// Whether the lobby has already offered this result since the player left the login screen. A new day or a reconnect loads the player anew, and a
    /// result that is just being claimed mustn't come back with it; nor may a refusal repeat for ever.
    /// </summary>
    protected static bool WasOffered(string result) => LocalData.tempFlagTable.ContainsKey(result);

    protected static void MarkOffered(string result) => LocalData.tempFlagTable[result] = "true";

    /// <summary>Reads a timer of the lobby. One that is older than a day, as one that was never set, starts over and falls due after the delay.</summary>
    protected static int SecondsSince(ref DateTime timer, int interval, int firstDelay)
    {
        if (timer <= Now.AddDays(-1)) timer = Now.AddSeconds(firstDelay - interval);
        return (int)Math.Round((Now - timer).Duration().TotalSeconds);
    }

    /// <summary>An action without parameters that needs something, and does nothing while that is absent.</summary>
    protected static Action<TutorialActionData> With<T>(Func<T?> find, Action<T> act) where T : class => _ =>
    {
        if (find() is { } found) act(found);
    };
}
