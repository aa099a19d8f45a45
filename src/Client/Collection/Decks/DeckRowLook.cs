using Engine;

namespace ZarnGame.Client;

/// <summary>A card drawn as a row of a deck: cost, picture, name and level.</summary>
[NeedsRect]
public class DeckRowLook : Component
{
    [Part] private PieceImage bgImage = null!;
    [Part] private Image image = null!;
    [Part] private Text cardName = null!;
    [Part] private Text costText = null!;
    [Part] private LocalizationWithParam levelText = null!;
    [Part] private PieceImage rarityMark = null!;

    // The pieces of the row's plate in normal and in party decks.
    private string normalSkin = "";
    private string multiplayerSkin = "";

    public void SetUI(NewCardController card)
    {
        var row = card.cardExcel;
        bgImage.Piece = row.rarityType.GetCardDeckType() == EDeckType.Night ? multiplayerSkin : normalSkin;
        rarityMark.Piece = "tag color=" + row.rarityType switch
        {
            CardRarityType.rare or CardRarityType.rare_night => "blue",
            CardRarityType.epic or CardRarityType.epic_night => "violet",
            CardRarityType.legendary or CardRarityType.legendary_night => "gold",
            _ => "night",
        };
        image.Sprite = StaticDataGetter.LoadUICardIcon(row.imageName);
        cardName.Content = row.cardName;
        costText.Content = $"{card.cardLevelExcel?.manaCost}";
        levelText.Init($"{card.cardInfo.CardLevel}");
    }
}
