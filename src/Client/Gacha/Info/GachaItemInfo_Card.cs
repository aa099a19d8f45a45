/*
 * Shows a card in a row of the gacha's list and opens its details on a click. The base class's Set
 * writes the count and the chance and then calls Init, which also remembers the card for the
 * click.
 */
using Engine;

namespace ZarnGame.Client;

public sealed class GachaItemInfo_Card(GachaItemInfo_PrefabSetting row) : GachaItemInfo_Base(row)
{
    private BaseCardExcelEntity? cardExcelEntity;

    public override void OnClickSelfBtn()
    {
        if (cardExcelEntity is { } card)
            CardInfoPopups.Open(card.id, card.cardType == ECardType.Character ? CardDeckPanelState.ChooseChar : CardDeckPanelState.EditDeck);
    }

    protected override void Init(GachaItemExcelEntity item)
    {
        // Stored before the check, so an unknown card leaves null behind and a click on the row
        // does nothing.
        if ((cardExcelEntity = item.CardRow) is not { } card)
        {
            Log.Error($"The gacha {item.GachaID} names no card with {item.itemName}");
            return;
        }
        // Cards show their rarity as text and decorations as an image. Both are switched, because
        // the same row can serve either kind.
        Row.rarityImg.Object.Active = false;
        Row.rarityText.Object.Active = true;
        Row.itemName.Content = card.cardName;
        Row.rarityText.Content = card.cardRarityLocalization;
        Row.rarityText.Color = BuyingGachaInfoPanel.CardColors.GetColorOfCard(card.rarityType);
        Row.decoImg.Sprite = card.cardType == ECardType.Character
            ? StaticDataGetter.LoadRoleToken(card.id, "")
            : StaticDataGetter.LoadUICardSprite(card.imageName);
    }
}
