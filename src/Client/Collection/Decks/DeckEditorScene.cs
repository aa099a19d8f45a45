/*
 * Takes the deck editor of a veteran account through a series of named steps. They share one
 * panel, so each step builds on the state that the one before it left.
 */
namespace ZarnGame.Client;

/// <summary>A veteran's decks, and one of them in the editor.</summary>
public sealed class DeckEditorScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.Veteran);
        Manager.ShowBar<NewPlayerDataBarPanel>().UpdatePlayerInfo();
        var panel = Manager.ShowPanel<NewCardDeckPanel>();
        Step("edit", () =>
        {
            panel.EditDeck(panel.playerData.GetDecksByType(EDeckType.Normal).Values.Last());
            // The removed card is what leaves the deck short when the last step confirms it.
            panel.RemoveCardFromDeck(2);
        });
        Step("options", panel.OnClick_ShowEdit);
        Step("choose hero", panel.ChangeCharButton);
        Step("one card short", () =>
        {
            panel.OnClick_BackFromChooseChar();
            panel.ConfirmEdit();
        });
    }
}
