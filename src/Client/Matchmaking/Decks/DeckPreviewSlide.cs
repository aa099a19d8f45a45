/*
 * Shows a deck's hero, name and mana total with its start buttons. SetData stores the key and
 * decides by the given validity what the buttons do: start a ranked or a local battle, or ask
 * whether to open the deck editor. Show and Hide switch only the container, so the data stays.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A deck in one line, with start buttons. With an invalid deck they lead to the deck editor.</summary>
[NeedsRect]
public class DeckPreviewSlide : Component
{
    [Part] private SceneObject container = null!;
    [Part] private Text deckNameText = null!;
    [Part] private Text totalPointText = null!;
    [Part] private LocalizationWithParam charLevelText = null!;
    [Part] private Image deckCharImage = null!;
    [Part] private ButtonAnimationComponent startMatchmakingButton = null!;
    [Part] private ButtonAnimationComponent startLocalButton = null!;
    [Part] private MatchTestArea gameObjectTestMode = null!;
    [NotCopied] private int deckKey = -1;

    public void Show() => container.Active = true;

    public void Hide() => container.Active = false;

    public void SetData(int deckKey, DeckDBEntity deck, bool isValid)
    {
        this.deckKey = deckKey;
        // A player whose cards aren't there yet counts as having none.
        var shown = new DeckTotals(deck, Player.playerCard ?? []);
        deckCharImage.Sprite = StaticDataGetter.LoadUIPortraitCharCard(shown.Hero.cardExcel!.imageName);
        deckNameText.Content = DeckNames.Shown(deck.DeckName);
        totalPointText.Content = $"{shown.Mana}";
        charLevelText.Init($"{shown.Hero.CardLevel}");
        // With an invalid deck the button only looks disabled. It must stay clickable, since the
        // click is what leads the player to the editor.
        startMatchmakingButton.SetInteractable(isValid ? OnClick_StartBattle : OnClick_LeadToDeckPage, interactable: true, showInteractable: isValid);
        startLocalButton.SetInteractable(isValid ? OnClick_StartLocal : OnClick_LeadToDeckPage, interactable: true, showInteractable: isValid);
        gameObjectTestMode.Init(deckKey);
    }

    public void OnClick_StartBattle() => DeckStarts.Ranked(deckKey);

    public void OnClick_StartLocal() => DeckStarts.Training(deckKey);

    public void OnClick_LeadToDeckPage()
    {
        // If the popup can't be opened, the click has no effect.
        if (Screens.PopupDirectly<TwoButtonPopUpPanel>() is not { } question) return;
        question.SetText(Localizer.GetLocalization("UITextCategory", "DeckNotValidNeedEdit"));
        // The left button gets no action of its own, so only the right one leads to the cards
        // page.
        question.ButtonLeftDel = null;
        question.ButtonRightDel = static () => LobbyFeatures.Open("cards");
    }
}
