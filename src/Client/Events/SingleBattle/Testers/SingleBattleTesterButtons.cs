/*
 * Adds two testers' buttons to the lobby, one for the single-battle tools and one that opens the
 * single-battle panel.
 */
namespace ZarnGame.Client;

internal sealed class SingleBattleTesterButtons : LobbyFeature
{
    public override IEnumerable<TesterButton> TesterButtons =>
    [
        new("SingleBattleTools", static _ => Screens.PopupDirectly<TestSingleBattlePopup>()),
        new("SingleBattlePanel", static _ => Screens.ClosePopupDirectly<TestFunctionPopup>(SingleModeMatchMakingPanel.Open)),
    ];
}
