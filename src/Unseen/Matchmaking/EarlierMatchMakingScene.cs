/*
 * Walks from the deck grid to a tile's preview, then to the older list with a deck chosen, and
 * last to a single slide in an empty popup. The later steps use the first normal deck, read once
 * after the login.
 */
using Engine;

namespace ZarnGame.Unseen;

/// <summary>The earlier match-making screens, and the deck previews that only they open.</summary>
public sealed class EarlierMatchMakingScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.WeekOld);
        var player = Player;
        var deck = player.GetFirstDeckByType(EDeckType.Normal);
        var grid = Manager.ShowPanel<NewMatchMakingPanel>();
        Step("preview", () => grid.Object.GetComponentInChildren<NewDeckPanelInMatchPre>()!.OnClick_Me());
        // OnShow clears the choice, so the deck is chosen in the callback.
        Step("list", () => Manager.ShowPanel<MatchMakingPanel>(() => Manager.GetPanel<MatchMakingPanel>().SelectNewDeck(deck.Key)));
        Step("slide", () =>
        {
            var popup = Manager.PopupDirectly<EmptyPopupPanel>()!;
            var slide = SceneObject.Instantiate(StaticDataGetter.LoadUI(nameof(DeckPreviewSlide)), popup.container!.Transform);
            slide.GetComponent<DeckPreviewSlide>()!.SetData(deck.Key, deck, isValid: true);
        });
    }
}
