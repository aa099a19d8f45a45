/*
 * Shows a deck and starts battles with it. SetDeck comes first: it stores the key that the buttons
 * use and enables them only for a startable deck. The main button then leads to the tutorial
 * battle if that is still owed, else to a ranked search.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A deck in full, with the buttons that take it into battle.</summary>
public class DeckPreviewPopup : UIPopupBase
{
    [Part] private DoubleNewSelectedDeck deckView = null!;
    [Part] private SceneObject areaNotValid = null!;
    [Part] private MatchTestArea areaTest = null!;
    [Part] private List<ButtonAnimationComponent> buttonsEnableByDeckComplete = [];
    [NotCopied] private int deckKey = -1;

    private static bool OwesTutorialBattle => Player.GO_TO_TUTORIAL_BATTLE;

    public void SetDeck(PlayerDBEntity playerDB, DeckDBEntity? deck, IReadOnlyDictionary<int, CardDBEntity> cardDatas)
    {
        // Without a deck, the popup keeps what it showed before.
        if (deck is null) return;
        deckKey = deck.Key;
        deckView.SetDeck(playerDB, deck, cardDatas);
        // A deck must fill every slot, but the tutorial battle may start with an incomplete one.
        var canStart = deck.CardsInDeck.Count == DeckTotals.SlotsOf(playerDB) || OwesTutorialBattle;
        foreach (var button in buttonsEnableByDeckComplete) button.SetInteractableAndGrey(canStart);
        areaNotValid.Active = !canStart;
        areaTest.Init(deckKey);
    }

    public void OnClick_Close() => Screens.ClosePopupDirectly<DeckPreviewPopup>();

    public void OnClick_StartBattle()
    {
        Screens.ClearAllUIWithNotImportant();
        if (OwesTutorialBattle) BattleBridgeController.Instance.StartTutorialFakeBattle(deckKey);
        else DeckStarts.Ranked(deckKey);
    }

    public void OnClick_StartLocal() => DeckStarts.Training(deckKey);

    public void Onclick_MatchPrentendPvAI() => areaTest.Onclick_MatchPrentendPvAI();
}
