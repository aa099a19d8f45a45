using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>In the daily shop its template's colour tells the payment; elsewhere it takes the shop's colour, or an event's.</summary>
public class ShopItemBG_NormalBG : ShopItemBG_Base
{
    [Part] public Image bgImage = null!;

    [NotCopied] private ShopRightEventUIExcelEntity? eventUIExcel;

    public override void SetEventUIData(ShopRightEventUIExcelEntity? eventUIExcel) => this.eventUIExcel = eventUIExcel;

    public override void SetBG(ShopSlotDBEntity? slotDB, EShopType shopType)
    {
        if (eventUIExcel is not null) bgImage.Sprite = StaticDataGetter.LoadShopSlotBG(eventUIExcel.singleItemBgImage);
        else if (shopType != EShopType.DailyRefresh && slotDB is not null && ShopSlotBase.BackgroundOf(slotDB, slotDB.shopMainId) is { } own)
            bgImage.Sprite = own;
    }

    public override void SetColor(SKColor toColor) => bgImage.Color = eventUIExcel is null ? toColor : SKColors.White;
}
