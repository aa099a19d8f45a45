namespace ZarnGame.Content;

internal sealed class ShopReferences : IContentReferences
{
    public void Check(ReferenceChecker check)
    {
        CheckShops(check);
        CheckItems(check);
        CheckSlots(check);
        CheckGifts(check);
    }

    private static void CheckShops(ReferenceChecker check)
    {
        HashSet<(string Tab, int Sequence)> places = [];
        check.Each<ShopMainExcelEntity>(shop =>
        {
            check.Row<ShopMainGroupExcelEntity>(shop.shopMainGroupId);
            check.Row<ShopMainColorExcelEntity>(shop.shopMainColorId);
            check.Row<GiftExcelEntity>(shop.giftExcelId);
            check.Require(shop.startDate < shop.endDate, "a shop starts before it ends");
            check.Require(
                !shop.isLooping || shop.endDate < shop.startDate + shop.loopingTime, "a looping shop ends before its next start, or it is never open");
            check.Require(shop.sequence <= 2000, "a shop's sequence is at most 2000");
            check.Require(shop.sequence < 0 || places.Add((shop.shopMainGroupId, shop.sequence)), "the shops of a tab have different sequences");
        });
        check.Each<ShopMainGroupExcelEntity>(tab =>
        {
            check.Rows<ShopRightGridLayoutExcelEntity>([tab.layout1SettingID, tab.layout2SettingID, tab.verticalLayoutGroupSettingID]);
            check.Rows<ShopRightContentExcelEntity>([tab.content1SettingID, tab.content2SettingID]);
            check.Sprite("Sprite/ShopMainGroupButton/", tab.buttonImage);
            check.Row<ShopRightEventUIExcelEntity>(tab.eventSettingID);
        });
        check.Each<ShopRightEventUIExcelEntity>(look =>
        {
            check.Row<PlayerItemExcelEntity>(look.eventItemID);
            check.Sprite("Sprite/ShopRight/", look.bannerImage, look.bgImage, look.frameImage, look.decoImage1);
            check.Sprite("Sprite/ShopSlotBg/", look.singleItemBgImage, look.singleItemContentBgImage);
        });
        // Reading a malformed one is a FormatException.
        check.Each<ShopRightGridLayoutExcelEntity>(static grid => _ = (grid.spacing, grid.cellSize, grid.padding));
        check.Each<ShopMainColorExcelEntity>(
            colors => check.Sprite("Sprite/ShopSlotBg/", colors.SlotBgImgNameFormat.Contains('{') ? "" : colors.SlotBgImgNameFormat));
        check.Each<ShopItemExtendExcelEntity>(look =>
        {
            check.Sprite("Sprite/shop/", look.itemImageName);
            check.Text("ShopItemNameCategory", look.itemName);
        });
    }

    private static void CheckItems(ReferenceChecker check)
    {
        check.Each<ShopPriceExcelEntity>(price =>
        {
            check.Require(price.paymentType is not (EShopPayment.Cash or EShopPayment.Soul), "nothing is sold for cash or souls");
            check.Require(
                price.pricePerItem > 0 || (price.pricePerItem == 0 && price.paymentType is EShopPayment.Free or EShopPayment.Advertisement),
                "a price is above 0, unless the paymentType is Free or Advertisement");
            if (price.paymentType == EShopPayment.Advertisement) check.Row<AdTokenExcelEntity>(price.priceId);
            if (price.paymentType == EShopPayment.PlayerItem) check.Row<PlayerItemExcelEntity>(price.stringParam1);
        });
        check.Each<ShopItemExcelEntity>(item =>
        {
            check.Row<ShopPriceExcelEntity>(item.priceId);
            check.Value<ShopQuantityExcelEntity>(static row => row.multiplierId, item.multiplierId);
            check.Require(item.quantityMultiplicand > 0, "an item needs a quantity");
            Action<object>? checkName = item.itemType switch
            {
                EShopItemType.Card => check.Row<BaseCardExcelEntity>,
                EShopItemType.Chest => check.Row<ChestMainExcelEntity>,
                EShopItemType.PlayerItem => check.Row<PlayerItemExcelEntity>,
                EShopItemType.GuildSharedItem => check.Row<UnionSharedGiftExcelEntity>,
                EShopItemType.CharacterSkin => check.Row<CharacterModelExcelEntity>,
                EShopItemType.DiceSkin => check.Row<CustomDiceExcelEntity>,
                EShopItemType.WonderSkin => check.Row<WonderSkinExcelEntity>,
                EShopItemType.SpecificEmoji => check.Row<MotionEmojiExcelEntity>,
                EShopItemType.SpecificProfilePhoto => check.Row<ProfilePhotoExcelEntity>,
                _ => null,
            };
            checkName?.Invoke(item.itemName);
        });
        check.Each<ShopQuantityExcelEntity>(row => check.Value<ShopItemExcelEntity>(static item => item.multiplierId, row.multiplierId));
        check.Each<CustomDiceExcelEntity>(dice => check.Row<ShopSlotContentExcelEntity>(dice.shopExcelGroupID));
        check.Each<CharacterModelExcelEntity>(skin => check.Row<ShopSlotContentExcelEntity>(skin.shopExcelGroupID));
        check.Each<WonderSkinExcelEntity>(skin => check.Row<ShopSlotContentExcelEntity>(skin.shopExcelGroupID));
    }

    private static void CheckSlots(ReferenceChecker check)
    {
        Dictionary<string, EShopPayment> payments = [];
        Dictionary<string, ShopItemExcelEntity> items = [];
        List<ShopGroupExcelEntity> members = [];
        check.Each<ShopPriceExcelEntity>(price => payments.TryAdd(price.priceId, price.paymentType));
        check.Each<ShopItemExcelEntity>(item => items.TryAdd(item.itemId, item));
        check.Each<ShopGroupExcelEntity>(member =>
        {
            members.Add(member);
            check.Row<ShopItemExcelEntity>(member.itemId);
            check.Require(member.chance >= 0, "a chance is not negative");
        });
        check.Each<ShopSlotContentExcelEntity>(slot =>
        {
            check.Row<ShopMainExcelEntity>(slot.shopId);
            check.Value<ShopGroupExcelEntity>(static row => row.groupId, slot.groupId);
            check.Row<AdTokenExcelEntity>(slot.timeTableId == "N/A" ? "" : slot.timeTableId);
            check.Row<BaseCardExcelEntity>(slot.slotContentPrefabParam);
            check.Row<ShopItemExcelEntity>(slot.FocusShopItemID);
            check.Require(slot.slotIndex is >= 0 and < 100, "a slot's index is 0 to 99");
            check.Require(slot.itemAmount > 0 == slot.dayOfWeek.Count > 0, "a slot has an amount and the days of the week on which it is filled, or neither");
            check.Require(
                slot.slotConstrainType.TrueForAll(static cell => IsWellFormed(SlotConstarin.Parse(cell))), "a constraint has a known name and two numbers");

            var pool = members.Where(member => member.groupId == slot.groupId)
                .Select(member => items.GetValueOrDefault(member.itemId)).OfType<ShopItemExcelEntity>().ToList();
            var priced = pool.Count(item => payments.GetValueOrDefault(item.priceId) != EShopPayment.Free);
            check.Require(Math.Min(priced, slot.itemAmount) <= 1, "a slot holds at most one item with a price");
            check.Require(priced > 0 || slot.allowFree, "a slot without a priced item allows free ones");
            check.Require(
                pool.TrueForAll(item => payments.GetValueOrDefault(item.priceId) != EShopPayment.Advertisement
                    || item.itemType is EShopItemType.Chest or EShopItemType.Gacha),
                "only chests and gachas are sold for an ad");
        });

        static bool IsWellFormed(SlotConstarin? rule) => rule != null
            && (rule.constrainType is EShopSlotConstrainType.NoConstrain or EShopSlotConstrainType.AdItem_Ad or EShopSlotConstrainType.AdItem_Diamond
                || (rule.paramList is { Count: 2 } numbers && numbers.TrueForAll(static text => int.TryParse(text, out _))));
    }

    private static void CheckGifts(ReferenceChecker check)
    {
        check.Each<GiftSlotExcelEntity>(slot =>
        {
            check.Row<GiftExcelEntity>(slot.giftId);
            check.Row<GiftPaymentTagExcelEntity>(slot.paymentTagId);
        });
        check.Each<GiftItemExcelEntity>(item =>
        {
            check.Row<GiftSlotExcelEntity>($"{item.giftId}_{item.sequence}");
            check.Row<GiftItemRuleExcelEntity>(item.itemRuleId);
        });
        check.Each<GiftItemRuleExcelEntity>(rule =>
        {
            if (rule.itemRule is GiftItemRuleType.CurrentArenaChest or GiftItemRuleType.CurrentArenaWithDifferentChest)
                check.Rows<ChestMainExcelEntity>(rule.stringListParam);
            if (rule.itemRule == GiftItemRuleType.RandomPlayerItemFromStrListParam) check.Rows<PlayerItemExcelEntity>(rule.stringListParam);
        });
        check.Each<GiftItemPriceExcelEntity>(price =>
        {
            if (price.itemPriceType == GiftItemPriceType.Card) check.Member<CardRarityType>(price.strParam);
            if (price.itemPriceType == GiftItemPriceType.Chest) check.Row<ChestMainExcelEntity>(price.strParam);
            if (price.itemPriceType == GiftItemPriceType.PlayerItem) check.Row<PlayerItemExcelEntity>(price.strParam);
        });
        check.Each<GiftItemGroupExcelEntity>(group => check.Rows<GiftItemRuleExcelEntity>([group.itemRuleId, group.subItemRuleId]));
        check.Each<GiftItemCardRuleExcelEntity>(
            cards => check.Require(0 < cards.minValue && cards.minValue <= cards.maxValue, "a gift needs at least one piece of its card"));
        check.Each<GiftPaymentTagExcelEntity>(tag => check.Require(
            tag.paymentTag is GiftPaymentTag.FixMoney or GiftPaymentTag.FixDiamond or GiftPaymentTag.DirectMappingPayment, "a gift costs gold or diamonds"));
    }
}
