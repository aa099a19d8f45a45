using Engine;

namespace ZarnGame.Client;

/// <summary>The portrait of a deck's hero, framed by the hero's rarity.</summary>
[NeedsRect]
public class DeckPortrait : Component
{
    [Part] private Image deckCharImage = null!;
    [Part] private PieceImage deckFrame = null!;

    /// <summary>Empty for an id without a table row.</summary>
    public void Show(int charID)
    {
        var hero = BaseCardExcelManager.Instance.GetDataByID(charID) is { cardType: ECardType.Character } row ? row : null;
        deckCharImage.Object.Active = hero != null;
        if (hero != null) deckCharImage.Sprite = StaticDataGetter.LoadUIPortraitSizeM(hero.imageName);
        deckFrame.Piece = hero?.rarityType is CardRarityType.legendary or CardRarityType.legendary_night ? "portrait ring=#FF6FB5" : "portrait";
    }

    public void SetGray(bool isGray) => deckCharImage.Material = deckFrame.Material = CardLooks.Tone(isGray);
}
