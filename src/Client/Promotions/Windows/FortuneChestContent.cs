using Engine;

namespace ZarnGame.Client;

/// <summary>The window of a fortune chest: the player's fortune cards, each with the pieces that the chest would give of it.</summary>
public class FortuneChestContent : FeaturedPackageContent
{
    [Part] private List<Transform> NInOnePivotList = [];

    public override void Init(ShopSlotDBEntity slot)
    {
        ShowOthers(slot.itemList);
        var chest = slot.itemList.Find(static item => item.ChestRow?.chestFunctionalType == ChestFunctionalType.Fortune);
        if (ChestInfoExcelManager.Instance.getDataByTypeTier(chest?.itemName ?? "", Player.playerDBEntity!.ArenaLV) is not { } content) return;
        var cards = Player.fortuneCardList?.ConvertAll(static card => card.cardId) ?? [];
        ShowPool(NInOnePivotList, new() { quantity = 1, ListOfInt = cards }, cards.ConvertAll(id => FortuneCardsSubPanel.QuantityOf(id, content)));
    }
}
