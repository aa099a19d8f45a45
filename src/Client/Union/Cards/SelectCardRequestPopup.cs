/*
 * Lets the player choose a card to request. Open calls Init before showing the popup, and Init
 * writes the hint and calls SetCards, which selects and sorts the cards. ShowMoreCards then makes
 * the tiles in batches, one at once and another in each frame, with shownCount telling how many
 * cards already have a tile.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>Lists the owned cards whose rarity may still be asked for today.</summary>
public class SelectCardRequestPopup : UIPopupBase
{
    private const string Category = "UISelectCardRequest";

    /// <summary>About a screen of tiles is made at once, and as many in each further frame.</summary>
    private const int TilesPerFrame = 14;

    [Part] public Text Hint = null!;
    [Part] public ScrollView scrollRect = null!;
    [Part] public CardInCardRequestPre cardPattern = null!;
    [Part] public SceneObject noCards = null!;

    [NotCopied] private readonly List<CardInCardRequestPre> tiles = [];
    [NotCopied] private List<CardDBEntity> cards = [];
    [NotCopied] private int shownCount;

    public static void Open()
    {
        Screens.GetPopup<SelectCardRequestPopup>().Init();
        Screens.PopupDirectly<SelectCardRequestPopup>();
    }

    public void Init()
    {
        var level = UnionDonationExcelManager.Instance.GetDonationRelatedLevel(Player.playerDBEntity!);
        // Rarities with a request size of zero, or not on offer today, are left out of the hint.
        var sizes = UnionDonationExcelManager.Instance.GetRequestableCountDic(level)
            .Where(static size => size.Value != 0 && CardRequestRules.TodaysRarities.ContainsKey(size.Key))
            .Select(static size => UnionTexts.Of(Category, "Hint2", size.Value, size.Key.GetDisplayString()));
        Hint.Content = UnionTexts.Of(Category, "Hint1", level) + string.Join(UnionTexts.Of(Category, "Hint3"), sizes);
        SetCards();
    }

    public void SetCards()
    {
        // Cards without a table row or of other types drop out. The sort is stable, so cards of
        // the same rarity keep the order of the player's collection.
        cards =
        [
            .. Player.playerCard!.Values
                .Where(static card => card.cardExcel is { cardType: ECardType.Normal or ECardType.Character } row
                    && CardRequestRules.HasRequestsLeft(Player, row.rarityType))
                .OrderBy(static card => card.cardExcel!.rarityType, new CardRarityComparerForDonateCard()),
        ];
        noCards.Active = cards.Count == 0;
        // Must return to zero with a new list, or the first tiles would keep showing the cards of
        // the old one.
        shownCount = 0;
        scrollRect.Content!.AnchoredPosition = Vector2.Zero;
        ShowMoreCards();
    }

    public void OnClick_Close() => Screens.ClosePopupDirectly<SelectCardRequestPopup>();

    protected override void OnFrameWhileShown()
    {
        if (shownCount < cards.Count) ShowMoreCards();
    }

    private void ShowMoreCards()
    {
        var filled = shownCount;
        // With 30 cards the count goes 14, 28, 30, after which OnFrameWhileShown has nothing more
        // to do.
        shownCount = Math.Min(cards.Count, shownCount + TilesPerFrame);
        tiles.Fill(cardPattern, [.. Enumerable.Range(0, shownCount)], (tile, index) =>
        {
            // Fill receives the indexes from zero each time, so tiles of earlier batches are
            // skipped here and not drawn again.
            if (index >= filled) tile.Init(cards[index]);
        });
    }
}
