/*
 * Lists up to four cards that a chest features. SetData gathers them from the player's fortune
 * cards and the chest's table, and tells the caller whether any were found. The panel remembers
 * the chest, and builds the list again whenever the player's data is loaded.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The player's fortune cards, or the cards that a chest names in its table.</summary>
public class FortuneCardsSubPanel : Component
{
    private const int Places = 4;

    [Part] private SingleShopEventItemGroupSubItem fortuneCardPrefab = null!;

    [NotCopied] private readonly List<SingleShopEventItemGroupSubItem> fortuneCardList = [];
    [NotCopied] private ChestInfoExcelEntity? chest;
    [NotCopied] private ClientDataController? data;

    /// <summary>How many pieces the chest gives of a fortune card when it holds it.</summary>
    public static int QuantityOf(int cardId, ChestInfoExcelEntity chestInfo) => BaseCardExcelManager.Instance.GetDataByID(cardId)?.rarityType switch
    {
        CardRarityType.legendary => GameDefinitions.Instance.LEGENDARY_FORTUNE_CARD_NUM,
        var rarity => Math.Max(1, chestInfo.GetCardMustQuantity(rarity ?? CardRarityType.None)),
    };

    /// <returns>Whether there are cards to show.</returns>
    public bool SetData(ChestInfoExcelEntity chestInfo)
    {
        chest = chestInfo;
        // Only a fortune chest shows the player's own cards; the cards named in its table are
        // added in both cases.
        var fortune = chestInfo.isFortune ? Player.fortuneCardList ?? [] : [];
        // An entry of the table must be an id and a whole number: [17, 3] gives three pieces of
        // card 17. Any other form becomes an empty item, which the filter on CardRow removes.
        // Normal cards come first, then character cards, then the rest by rarity value, and
        // whatever exceeds four places is cut off.
        var cards = fortune.Select(card => ShopSlotItemDBEntity.Of(EShopItemType.Card, QuantityOf(card.cardId, chestInfo), card.cardId))
            .Concat(chestInfo.spe_cards_must.Select(static named => named.List is [var id, var count] && int.TryParse(count, out int pieces)
                ? ShopSlotItemDBEntity.Of(EShopItemType.Card, pieces, id)
                : new()))
            .Where(static item => item.CardRow is not null)
            .OrderBy(static item => item.CardRow!.rarityType switch { CardRarityType.normal => 0, CardRarityType.character => 1, var rarity => (int)rarity })
            .Take(Places).ToList();
        fortuneCardList.Fill(fortuneCardPrefab, cards, static (cell, card) =>
        {
            cell.SetData(card, order: 1);
            cell.HideBar();
        });
        return cards.Count > 0;
    }

    protected override void OnCreated() => (data = ClientDataController.Instance).Loaded += OnPlayerLoaded;

    /// <summary>
    /// Uses the stored controller, so that the handler leaves the same instance it was added to. It
    /// is null if OnCreated never ran.
    /// </summary>
    protected override void OnDestroyed() => data?.Loaded -= OnPlayerLoaded;

    /// <summary>A reconnect may bring the next day's cards.</summary>
    private void OnPlayerLoaded()
    {
        if (chest is not null) SetData(chest);
    }
}
