/*
 * Opens the chest catalogue at arena level 1 and adds a step that selects the magic chest and then
 * level 6.
 */
namespace ZarnGame.Client;

public sealed class ChestCatalogueScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        var catalogue = Manager.GetPopup<ChestDetailInfoPanel>();
        catalogue.Init(1);
        Manager.PopupDirectly<ChestDetailInfoPanel>();
        Step("magic chest of arena 6", () =>
        {
            catalogue.SelectChest("magic");
            catalogue.SelectLv(6);
        });
    }
}
