/*
 * Show, which the base class calls while filling, resets the decorations and turns on the view for
 * a normal card or a hero. The Init overrides call the base first and then add what depends on the
 * player's own record: the glass over a hero, the piece bar and the number of pieces missing for a
 * level. In the opposite order, Show would wipe these out again.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A card or hero, with the pieces that the player has of it. Its name plate shows the quantity.</summary>
public class ShopItemContent_Card : ShopItemContent_Base
{
    [Part] public GeneralCard generalCard = null!;
    [Part] public GeneralCharCard generalCharCard = null!;
    [Part] public PieceProgressBarPanel progressBar = null!;
    [Part] public SceneObject legendaryEffect = null!;
    [Part] public Text cardLevelUpCountText = null!;

    /// <summary>
    /// A hero without a record makes the test below null, and null != false is true, so such a hero
    /// is covered just like one who isn't active yet.
    /// </summary>
    public override void Init(ShopSlotItemDBEntity item, ShopSlotDBEntity slot, Text? nameTextFromOut)
    {
        base.Init(item, slot, nameTextFromOut);
        // In the shop a hero lies under glass until the player has them.
        if (item.CardRow is { cardType: ECardType.Character } hero && OwnedRecord(item)?.ThisIsCharCardAndNotActiveYet() != false)
            generalCharCard.InitBasicImage(hero, showActiveCard: false);
        // Once the slot can't be bought, the bar stays hidden as Show left it.
        if (slot.AbleToBuy) SetBar(item);
    }

    public override void InitShopEventItem(ShopSlotItemDBEntity item, int orderInGroup, Text? nameTextFromOut)
    {
        base.InitShopEventItem(item, orderInGroup, nameTextFromOut);
        if (orderInGroup == 0) SetBar(item);
        // Without a record, or at the highest level, the count stays empty.
        if (OwnedRecord(item) is not { } owned || new NewCardController(owned).IsMaxLevel()) return;
        owned.GetProgressBarUseParams(out _, out int pieces, out int required);
        // The text appears only if this item completes the level. With 7 of 10 pieces, a quantity
        // of 3 shows 3, while a quantity of 2 shows nothing; with 10 of 10 nothing is missing, so
        // nothing is shown.
        if (pieces < required && required - pieces <= item.quantity) cardLevelUpCountText.Content = ShopText.Of("CardLevelUpCountFormat", required - pieces);
    }

    /// <summary>Shows one of the several cards that the item lists.</summary>
    public void InitShopEventItemNInOne(ShopSlotItemDBEntity item, int index) =>
        Show(ShopSlotItemDBEntity.Of(EShopItemType.Card, item.quantity, item.ListOfInt[index]));

    public override void CloseLegendaryParticle() => legendaryEffect.Active = false;

    public override void HideLevelCountText() => cardLevelUpCountText.Content = "";

    public override void HideProgressBarAndLevelCountText()
    {
        HideLevelCountText();
        progressBar.Object.Active = false;
    }

    protected override string? Show(ShopSlotItemDBEntity item)
    {
        // Without a row each comparison below is false, so both views and the effect are hidden,
        // and the null name makes the base class set HasItem to false.
        var card = item.CardRow;
        HideProgressBarAndLevelCountText();
        generalCard.Object.Active = card?.cardType == ECardType.Normal;
        generalCharCard.Object.Active = card?.cardType == ECardType.Character;
        legendaryEffect.Active = card?.rarityType == CardRarityType.legendary;
        if (card?.cardType == ECardType.Normal)
        {
            generalCard.InitBasicImage(card);
            generalCard.InitDecoration(card.id, 0, showCardFuncTypeIcon: true, showName: false, showLevel: false, showCost: false);
        }
        else if (card?.cardType == ECardType.Character)
        {
            generalCharCard.InitBasicImage(card, showActiveCard: true);
            generalCharCard.InitDecoration(card.id, 0, showName: false, showLevel: false);
        }
        return card?.cardName;
    }

    /// <summary>
    /// Null both for an item that isn't a card and for a card that the player doesn't have.
    /// </summary>
    private static CardDBEntity? OwnedRecord(ShopSlotItemDBEntity item) => item.CardRow is { } card ? Player.playerCard?.GetValueOrDefault(card.id) : null;

    private void SetBar(ShopSlotItemDBEntity item)
    {
        if (item.CardRow is not { } row) return;
        // A card that the player lacks gets a preview controller, so its bar can be drawn as well.
        var card = OwnedRecord(item) is { } owned ? new NewCardController(owned) : NewCardController.Preview(row.id);
        progressBar.Object.Active = true;
        card.cardInfo.GetProgressBarUseParams(out bool isActive, out int pieces, out int required);
        // The highest level is tested first, because the other branch measures the pieces against
        // a requirement.
        if (card.IsMaxLevel()) progressBar.UpdateMaxBar();
        else progressBar.UpdateBar(pieces, required, canLevelUp: isActive && card.cardNextLevelExcel is not null, alwaysUseWhiteBar: !isActive);
    }
}
