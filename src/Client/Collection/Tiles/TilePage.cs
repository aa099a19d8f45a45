using Engine;

namespace ZarnGame.Client;

/// <summary>A grid of card or hero tiles. Tiles are created when first needed and refilled for every page.</summary>
[NeedsRect]
public class TilePage : Component
{
    [Part] private CollectionTile tilePrefab = null!;
    [NotCopied] private readonly List<CollectionTile> tiles = [];

    public IEnumerable<CollectionTile> ShownTiles => tiles.Where(tile => tile.Object.Active);

    public void Show(List<NewCardController> cards, NewCardDeckPanel panel) =>
        tiles.Fill(tilePrefab, cards, (tile, card) => tile.InitData(card, panel, panel.panelState));
}
