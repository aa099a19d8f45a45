/*
 * Adds a tester button, "Ads", that opens the AD_Area_Test popup.
 */
namespace ZarnGame.Client;

internal sealed class AdTesterButton : LobbyFeature
{
    public override IEnumerable<TesterButton> TesterButtons => [new("Ads", static _ => Screens.PopupDirectly<AD_Area_Test>())];
}
