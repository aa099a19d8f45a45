/*
 * Init switches the tile between its filled and its empty face and binds the click to the deck it
 * was given, so a tile that is filled again reports its new deck.
 */
using Engine;

namespace ZarnGame.Unseen;

/// <summary>A tile of <see cref="NewMatchMakingPanel"/>: a deck's hero and name, or an empty place.</summary>
[NeedsRect]
public class NewDeckPanelInMatchPre : Component
{
    [Part] private SceneObject objHasDeck = null!;
    [Part] private SceneObject objHasNoDeck = null!;
    [Part] private Image deckCharImage = null!;
    [Part] private SceneObject invalidImage = null!;
    [Part] private Text deckNameText = null!;
    [NotCopied] private Action? Del_OnClick_Select;

    public void Init(DeckDBEntity? deck, Action<DeckDBEntity?> onSelect)
    {
        objHasDeck.Active = deck is not null;
        objHasNoDeck.Active = deck is null;
        // Set before the early return, so that an empty tile also answers a click, with null.
        Del_OnClick_Select = () => onSelect(deck);
        if (deck is null) return;
        var player = Player;
        deckCharImage.Sprite = StaticDataGetter.LoadUIPortraitCharCard(BaseCardExcelManager.Instance.GetDataByID(deck.CharacterCardId)!.imageName);
        deckNameText.Content = DeckNames.Shown(deck.DeckName);
        // The mark for a failed card count is held back while GO_TO_TUTORIAL_BATTLE is set.
        invalidImage.Active = !player.GO_TO_TUTORIAL_BATTLE && !deck.CheckCardCountValid(player);
    }

    public void OnClick_Me() => Del_OnClick_Select?.Invoke();
}
