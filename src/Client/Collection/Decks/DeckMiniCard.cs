/*
 * Draws one card of a deck as a small picture with its rarity frame and mana cost, and with its
 * name where the template has a text for it.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A thumbnail of a card in a <see cref="DeckPanelPre"/>.</summary>
[NeedsRect]
public class DeckMiniCard : Component
{
    [Part] private SceneObject face = null!;
    [Part] private Image frame = null!;
    [Part] private Image picture = null!;
    [Part] private Text costText = null!;
    public Text? nameText;

    /// <param name="card"><c>null</c> shows an empty place.</param>
    public void Show(CardDBEntity? card)
    {
        // A card without a table row counts as empty too.
        face.Active = card?.cardExcel != null;
        if (card?.cardExcel is not { } row) return;
        frame.Sprite = StaticDataGetter.LoadCardBack(row.rarityType, owned: true);
        picture.Sprite = StaticDataGetter.LoadUICardIcon(row.imageName);
        if (nameText != null) nameText.Content = row.cardName;
        costText.Content = $"{card.levelExcel?.manaCost}";
    }
}
