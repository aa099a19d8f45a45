/*
 * Fills the panel of a slot in which one item lists several cards. SetData divides the items among
 * a main place, a bonus place and a row of cells copied from choicePattern, then writes the line
 * about how many cards are drawn or chosen. Places without an item are hidden.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A chest or card, the row of cards that may come with it, and a bonus.</summary>
[NeedsRect]
public class SingleShopEventItemGroupNInOneSlot : Component
{
    [Part] public Text nchooseOneText = null!;
    [Part] private SingleShopEventItemGroupSubItem firstItem = null!;
    [Part] private SingleShopEventItemGroupSubItem bonusItem = null!;
    [Part] private SingleShopEventItemGroupSubItem choicePattern = null!;
    public int placeCount = 4;

    [NotCopied] private readonly List<SingleShopEventItemGroupSubItem> choices = [];

    public void SetData(List<ShopSlotItemDBEntity> items, bool isFortuneChest)
    {
        // The caller must pass at least one item with a filled ListOfInt, because the result is
        // used without a null check.
        var choice = items.FindLast(static item => item.ListOfInt.Count > 0)!;
        // Cards and chests compete for the first place and other kinds for the bonus; with several
        // candidates the last one wins.
        var plain = items.Where(static item => item.ListOfInt.Count == 0).ToLookup(static item => item.rewardType is EShopItemType.Card or EShopItemType.Chest);
        Show(firstItem, plain[true].LastOrDefault());
        Show(bonusItem, plain[false].LastOrDefault());

        var arena = Player.playerDBEntity!.ArenaLV;
        var fortune = isFortuneChest ? ChestInfoExcelManager.Instance.getDataByTypeTier("fortune", arena) : null;
        var cards = choice.ListOfInt;
        // Outside a fortune chest the list stays empty, which makes each cell fall back to the
        // quantity of the choice item.
        var quantities = fortune is null ? [] : cards.ConvertAll(id => FortuneCardsSubPanel.QuantityOf(id, fortune));
        choices.Fill(
            choicePattern, [.. Enumerable.Range(0, Math.Min(placeCount, cards.Count))], (cell, index) => cell.SetNInOneData(choice, 0, index, quantities));
        nchooseOneText.Content = FortuneChestParamExcelManager.Instance.GetDataByID(fortune?.fortuneChestParamId ?? "") is { } draw
            ? ShopText.Of("FortuneDraws", draw.NumberOfCardsDraw)
            : string.Format(Localizer.GetLocalization("UIShopPanel", "NChooseOneText"), cards.Count);
    }

    private static void Show(SingleShopEventItemGroupSubItem cell, ShopSlotItemDBEntity? item)
    {
        cell.Object.Active = item is not null;
        if (item is not null) cell.SetData(item, order: 1);
    }
}
