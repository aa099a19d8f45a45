using Engine;

namespace ZarnGame.Client;

/// <summary>The wonders, heroes and cards that an arena level unlocks. It hides itself if there are none.</summary>
[NeedsRect]
public class ArenaUnlockRow : Component
{
    private const float TileWidth = 162;
    private const float Margins = 54;
    private const float SidePadding = 16;

    /// <summary>The row is as wide as its tiles, up to this.</summary>
    public float largestWidth = 1840;

    [Part] private CardInUnlockCardPanelPrefab cardPrefab = null!;
    [Part] private ScrollView scroll = null!;
    [NotCopied] private readonly List<CardInUnlockCardPanelPrefab> unlockList = [];

    public IEnumerable<CardInUnlockCardPanelPrefab> Tiles => unlockList.Where(static tile => tile.Object.Active);

    /// <param name="originLv">The level that decides which tiles are locked; -1 for the player's own.</param>
    public void Show(EArenaType ladder, int level, bool canClick, int originLv, int most = int.MaxValue)
    {
        // The row can be several screens long, so the rarest come first.
        var wonders = ArenaExcelManager.Instance.GetUnlockWonders(level, ladder);
        var cards = BaseCardExcelManager.Instance.getDataListArena(level, ladder)
            .Where(static card => card is { functionalType: ECardFunctionalType.Normal, cardType: ECardType.Normal or ECardType.Character })
            .OrderByDescending(static card => card.cardType == ECardType.Character).ThenByDescending(static card => card.rarityType).ToList();
        var count = Math.Min(most, wonders.Count + cards.Count);
        Object.Active = count > 0;
        Object.Rect.Width = Math.Clamp(count * TileWidth + Margins, 2 * TileWidth + Margins, largestWidth);
        unlockList.Fill(cardPrefab, [.. Enumerable.Range(0, count)], (tile, index) =>
        {
            if (index < wonders.Count) tile.SetWonderData(wonders[index], ladder, canClick, originLv);
            else tile.SetCardData(cards[index - wonders.Count], canClick, originLv);
        });
        var content = scroll.Content!;
        // A single tile stands in the middle, as the caption needs the width of two.
        content.GetComponent<LayoutGroup>()!.Padding = new(count == 1 ? SidePadding + TileWidth / 2 : SidePadding, 0, SidePadding, 0);
        scroll.Velocity = default;
        content.AnchoredPosition = new(0, content.AnchoredPosition.Y);
    }
}
