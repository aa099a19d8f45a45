namespace ZarnGame;

public static class GOPResultCodeExtension
{
    private const string Category = "GOPResultCodeCatrgory";

    private static readonly Dictionary<GameOPResultCode, string> Names = typeof(GameOPResultCode).GetFields()
        .Where(static member => member.IsLiteral)
        .OrderBy(static member => member.MetadataToken)
        .GroupBy(static member => (GameOPResultCode)member.GetValue(null)!)
        .ToDictionary(static sameNumber => sameNumber.Key, static sameNumber => sameNumber.First().Name);

    public static bool IsGeneralSuccsess(this GameOPResultCode code) => code > 0;

    /// <summary>The localised text, or the code's name if there is no text.</summary>
    public static string getDisplayString(this GameOPResultCode code, params object[] paramList) =>
        Localizer.GetTextOrName(Category, code.GetName(), paramList);

    /// <summary>Of two names with the same number, the one declared first; <see cref="Enum.ToString()"/> may return either.</summary>
    public static string GetName(this GameOPResultCode code) => Names.GetValueOrDefault(code) ?? code.ToString();
}
