/*
 * Sets the caption and the plate's colour from a rarity, with a rarity and its night variant
 * sharing one colour.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A card's rarity as a label in the colour of its frame.</summary>
[NeedsRect]
public class RarityTag : Component
{
    [Part] public PieceImage plate = null!;
    [Part] public Text caption = null!;

    public void Show(CardRarityType rarity)
    {
        caption.Content = rarity.GetDisplayString();
        // The switch is evaluated before the plus, so epic and epic_night both give "tag
        // color=violet"; an unlisted rarity gives "tag color=night".
        plate.Piece = "tag color=" + rarity switch
        {
            CardRarityType.rare or CardRarityType.rare_night => "blue",
            CardRarityType.epic or CardRarityType.epic_night => "violet",
            CardRarityType.character or CardRarityType.character_night => "gold",
            CardRarityType.legendary or CardRarityType.legendary_night => "red",
            _ => "night",
        };
    }
}
