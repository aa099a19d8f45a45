namespace ZarnGame;

public static class EBattleTargetResultCodeExtension
{
    private const string Category = "EBattleTargetResultCodeCatrgory";

    public static bool IsGeneralSuccsess(this EBattleTargetResult result) => result > 0;

    /// <summary>The localised text, or the result's name if there is no text.</summary>
    public static string getDisplayString(this EBattleTargetResult result, params object[] parameters)
    {
        var text = Localizer.GetLocalization(Category, result.ToString(), isShowErrorLog: true);
        return text == "" ? result.ToString() : string.Format(text, parameters);
    }
}
