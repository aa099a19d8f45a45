namespace Files;

/// <summary>
/// What a player reads when the game can't start or go on. These texts stand beside the code that finds the fault, because the tables of
/// texts may be what is broken.
/// </summary>
public static class FaultTexts
{
    private const string Chinese = "zh";

    /// <summary>Adds the Chinese text to an exception, whose message is in English.</summary>
    public static T InChinese<T>(this T fault, string text) where T : Exception
    {
        fault.Data[Chinese] = text;
        return fault;
    }

    /// <summary>The text in a language, or the message if it has none.</summary>
    public static string TextIn(this Exception fault, string language) => fault.Data[language] as string ?? fault.Message;
}
