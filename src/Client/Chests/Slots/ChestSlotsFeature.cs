/*
 * Adds the row of chest slots to the lobby and passes chest events on to it; OnLobbyCreated has to
 * run first, as it creates the row.
 */
namespace ZarnGame.Client;

internal sealed class ChestSlotsFeature : LobbyFeature
{
    private FourChestsInMain? row;

    public override IEnumerable<TesterButton> TesterButtons => [new("ChestCatalogue", static _ => Screens.PopupDirectly<ChestDetailInfoPanel>())];

    public override void OnLobbyCreated(MainPanel lobby) => row = lobby.AddWidget<FourChestsInMain>(LobbyPlace.ChestSlots);

    public override void OnShowOver(MainPanel lobby)
    {
        // Must precede Refresh, which would otherwise show these chests before their arrival.
        row!.Expect(PendingBattleGains.Instance.FadeInChests);
        row.Refresh(isUseMasterKey: false);
    }

    public override void OnChestsChanged(bool isUseMasterKey) => row!.Refresh(isUseMasterKey);

    public override void OnChestWon(ChestDBEntity chest) => row!.AddNewChest(chest);
}
