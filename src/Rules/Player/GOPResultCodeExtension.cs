namespace ZarnGame;

public static class GOPResultCodeExtension
{
    private const string Category = "GOPResultCodeCatrgory";

    public static bool IsGeneralSuccsess(this GameOPResultCode code) => code > 0;

    /// <summary>The localised text, or the code's name if there is no text.</summary>
    public static string getDisplayString(this GameOPResultCode code, params object[] paramList) =>
        Localizer.GetTextOrName(Category, code.ToString(), paramList);
}
