/*
 * Walks a veteran's lobby through the slot states by calling the same handlers as real clicks,
 * then shows the popup with the compact summary inside it. The steps build on each other and on
 * the account's chest order.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A veteran's chests in the lobby, the popup of each state, and the slots' two other forms.</summary>
public sealed class ChestSlotsScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.Veteran);
        var slots = Manager.ShowPanel<MainPanel>().GetComponentInChildren<FourChestsInMain>(includeInactive: true)!.fourChests;
        Step("counting", slots[1].Onclick_Me);
        Step("idle", slots[2].Onclick_Me);
        // Needs the info popup that the idle step opened.
        Step("queued", () => Manager.GetPopup<ChestInfoPanel>().Onclick_InsertSortByAd());
        Step("chest won", () =>
        {
            var lobby = MainPanel.Loaded!;
            // The highest possible key keeps this made-up chest apart from the account's own.
            lobby.SaveFadeInChest([new ChestDBEntity { Key = int.MaxValue, ChestTypeID = "magic", ArenaLv = 8 }]);
            lobby.OnShowOver();
        });
        Step("popup and summary", () =>
        {
            var popup = Manager.PopupDirectly<MainChestPanel>()!;
            SceneObject.Instantiate(StaticDataGetter.LoadUI(nameof(CrownChestInMain)), popup.container!.Transform).GetComponent<CrownChestInMain>()!.Refresh();
        });
    }
}
