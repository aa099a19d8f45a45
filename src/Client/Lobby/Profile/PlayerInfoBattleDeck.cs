using Engine;

namespace ZarnGame.Client;

/// <summary>The deck of a player's last battle. One's own can be shared, another player's copied.</summary>
[NeedsRect]
public class PlayerInfoBattleDeck : Component
{
    private const string Category = "UITextCategory";
    private const int UsualCards = 8;
    private const int UsualColumns = 4;

    [Part] public CardInPlayerInfo cardInPlayerInfoPrefab = null!;
    [Part] public CharCardInPlayerInfo charCard = null!;
    [Part] private GridGroup cardGrid = null!;
    [Part] public LocalizationWithParam totalCost = null!;
    [Part] public Text totalHP = null!;
    [Part] public SceneObject noDataText = null!;
    [Part] public SceneObject totalCostObj = null!;
    [Part] private SceneObject shareButton = null!;
    [Part] private SceneObject copyDeckBtn = null!;

    [NotCopied] private readonly List<CardInPlayerInfo> cardViews = [];

    /// <summary>The hero first; empty for a player who has not fought yet.</summary>
    [NotCopied] private List<int> cardIds = [];

    public void SetData(LastBattleDeckDBEntity? lastDeck, Dictionary<int, CardDBEntity> cards, bool isSelf)
    {
        cardIds = lastDeck is { CardsInDeck.Count: > 0 } ? [lastDeck.CharacterCardId, .. lastDeck.GetCardsList().Select(static card => card.CardId)] : [];
        var isEmpty = cardIds.Count == 0;
        noDataText.Active = isEmpty;
        totalCostObj.Active = !isEmpty;
        charCard.Object.Active = !isEmpty;
        shareButton.Active = isSelf;
        copyDeckBtn.Active = !isSelf;

        List<CardDBEntity> shown =
            [.. cardIds.Skip(1).Select(id => Shown(id, CardLevelExcelManager.Instance.GetDataBy_CardID_WithLvOrLeastLv(id, LevelOf(id))?.cardLevel))];
        cardViews.Fill(cardInPlayerInfoPrefab, shown, static (view, card) => view.InitData(card));
        // A fair fight adds a ninth card. Five smaller ones in a row keep all in view.
        SetColumns(shown.Count > UsualCards ? UsualColumns + 1 : UsualColumns);
        if (isEmpty) return;

        var levels = CharCardLevelExcelManager.Instance;
        var hero = levels.GetDataByIdLevel(cardIds[0], LevelOf(cardIds[0])) ?? levels.GetDataBy_CardID_WithLeastLevel(cardIds[0]);
        charCard.InitData(Shown(cardIds[0], hero?.cardLevel));
        totalCost.Init($"{shown.Sum(static card => card.levelExcel?.manaCost ?? 0)}");
        totalHP.Content = $"{(int)(hero?.Life ?? 0) + shown.Sum(static card => card.levelExcel?.providedHP ?? 0)}";

        int LevelOf(int id) => cards.GetValueOrDefault(id)?.CardLevel ?? 0;

        // A record of its own, so that a level that had to be replaced never reaches the owner's.
        static CardDBEntity Shown(int id, int? level) => new() { CardID = id, CardLevel = level ?? 0 };
    }

    public void OnClick_ShareButton()
    {
        var deck = OwnCopy();
        if (deck.Count == 0 || deck.Count < cardIds.Count) Screens.Tell(Localizer.GetLocalization(Category, "CantShareDeck"));
        else ClickPlayerSubPanel.Open(SubPanelManager.Instance.GetShareDeckButtons(deck));
    }

    public void OnClick_CopyButton()
    {
        var deck = OwnCopy();
        if (cardIds.Count == 0) Screens.Tell(Localizer.GetLocalization(Category, "InvalidCopyDeck"));
        else if (deck.Count < cardIds.Count) Screens.Tell(string.Format(Localizer.GetLocalization(Category, "CantCopyDeck"), cardIds.Count - deck.Count));
        else NewCardDeckPanel.OfferCopy(Localizer.GetLocalization(Category, "CopyDeckPopUpMessage"), UrlBuildAndParse.GenerateShareDeckURL(deck));
    }

    private void SetColumns(int columns)
    {
        var scale = (float)UsualColumns / columns;
        cardGrid.Columns = columns;
        cardGrid.Transform.LocalScale = new(scale);
        // The grid is as wide as its parent; scaled down, it has to be wider to fill it.
        cardGrid.Object.Rect.SizeDelta = new(cardGrid.Transform.Parent!.Object.Rect.Width * (1 / scale - 1), cardGrid.Object.Rect.SizeDelta.Y);
    }

    /// <summary>The cards of the deck that the viewer owns, at the viewer's levels.</summary>
    private List<DeckCard> OwnCopy()
    {
        var owned = Player.playerCard ?? [];
        return [.. cardIds.Where(owned.ContainsKey).Select(id => new DeckCard { cardID = id, cardLevel = owned[id].CardLevel })];
    }
}
