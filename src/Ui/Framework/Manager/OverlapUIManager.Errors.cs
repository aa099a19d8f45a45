/*
 * Offers a refused result code to the game's IRefusalHelp classes and shows a timed message if
 * none handles it.
 */
namespace ZarnGame.Ui;

/// <summary>Tells the player why something was refused.</summary>
public partial class OverlapUIManager
{
    public const string CategoryErrorDisplay = "CategoryErrorDisplay";

    private static readonly Lazy<IReadOnlyList<IRefusalHelp>> Helps = new(ScreenAssemblies.Instances<IRefusalHelp>);

    public void ShowErrorMessage(GameOPResultCode errorCode, float time = 1, params object[] paramList)
    {
        // Any stops at the first that returns true.
        if (!Helps.Value.Any(help => help.TryHelp(this, errorCode))) ShowLifeTimeMessage(errorCode.getDisplayString(paramList), time);
    }
}
