namespace ZarnGame.Content;

internal sealed class PlayerReferences : IContentReferences
{
    public void Check(ReferenceChecker check)
    {
        check.Each<PlayerBuffExcelEntity>(buff => check.Sprite("Sprite/PlayerBuff/", buff.buffImageName));
        check.Each<PlayerItemExcelEntity>(item =>
        {
            if (item.ItemEffectType == EItemEffectType.GetPlayerBuff) check.Row<PlayerBuffExcelEntity>(item.strParam);
            if (item.ItemEffectType == EItemEffectType.SendShareGift) check.Row<PlayerItemExcelEntity>(item.strParam);
            check.Sprite("Sprite/Consumable/", item.itemImage, item.GainItemImage);
        });
    }
}
