/*
 * Builds a scene that visits the lobby's screens with a week-old account whose flag for skipping
 * first visits is cleared. The flag and a single chest are set before the lobby is shown. Each
 * step then opens one screen, either directly or by its name through LobbyFeatures.
 */
namespace ZarnGame.Client;

/// <summary>The tips that a player meets on the first visit to a screen.</summary>
public sealed class FirstVisitsScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.WeekOld);
        var player = Player;
        player.ClearFlag(PlayerData.SkipFirstVisits);
        player.playerChest = new() { [1] = new ChestDBEntity { Key = 1, ChestTypeID = "silver", ArenaLv = 1 } };
        Manager.ShowPanel<MainPanel>();
        Step("collection", () => Manager.ShowPanel<NewCardDeckPanel>());
        // First throws on an empty table, so the account needs at least one deck.
        Step("deck editor", () => Manager.GetPanel<NewCardDeckPanel>().EditDeck(player.playerDeck!.Values.First()));
        Step("match-making", () => Manager.ShowPanel<DoubleNewMatchMakingPanel>());
        Step("shop", () => Manager.ShowPanel<ShopPanel>());
        foreach (var screen in (string[])["mail", "friend", "announcement", "crown", "replay", "quest", "backpack", "union"])
        {
            Step(screen, () =>
            {
                // Removes what the step before has opened.
                Manager.ClearPopUp();
                LobbyFeatures.Open(screen);
            });
        }
    }
}
