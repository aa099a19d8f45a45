using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>
/// Counts down to the end of a slot's discount if that ends before its shop does, else to the end of its shop. It turns into an alert in the last hour.
/// </summary>
public class ShopSlotTimeCounter : Component
{
    [Part] public SceneObject TimeCountParent = null!;
    [Part] public Text timeText = null!;
    public SKColor alertColor = new(0xFFFFD75E);

    /// <summary>In hours.</summary>
    public float finishRemindTime = 1;

    [NotCopied] private readonly Countdown countdown = new();
    [NotCopied] private Action? refreshCallback;
    [NotCopied] private DateTime slotEndDate;
    [NotCopied] private DateTime discountEndDate;
    [NotCopied] private bool needShowTimeCount;
    [NotCopied] private string? shownFormat;

    public void SetData(ShopSlotDBEntity slot, string shopId, Action? refreshCallback)
    {
        var shop = Player.GetShopByShopId(shopId);
        var discountEnd = slot.DiscountedProduct == null ? default : slot.timeLimitDiscountEndTime;
        SetData(shop?.endDate ?? default, discountEnd, refreshCallback, shop?.ShopMainExcel?.needShowTimeCounting == true);
    }

    /// <param name="refreshCallback">Called when the discount ends, when the alert begins, and when the time is up.</param>
    public void SetData(DateTime slotEndDate, DateTime discountEndDate, Action? refreshCallback, bool needShowTimeCount)
    {
        this.slotEndDate = slotEndDate;
        this.discountEndDate = discountEndDate;
        this.refreshCallback = refreshCallback;
        this.needShowTimeCount = needShowTimeCount;
        shownFormat = FormatNow();
        UpdateTimeCount();
    }

    protected override void OnFrame()
    {
        if (shownFormat is not null) UpdateTimeCount();
    }

    private string? FormatNow()
    {
        var now = TimeControl.GetNowTime();
        if (slotEndDate <= now) return null;
        if (now < discountEndDate && discountEndDate < slotEndDate) return "ShowDiscountTime";
        if (!needShowTimeCount) return null;
        return slotEndDate - now < TimeSpan.FromHours(finishRemindTime) ? "ShowAlertTime" : "ShowEndTime";
    }

    private void UpdateTimeCount()
    {
        var before = shownFormat;
        shownFormat = FormatNow();
        TimeCountParent.Active = shownFormat is not null;
        if (shownFormat is not null) timeText.Content = countdown.TextOf(shownFormat, shownFormat == "ShowDiscountTime" ? discountEndDate : slotEndDate);
        timeText.Color = shownFormat == "ShowEndTime" ? SKColors.White : alertColor;
        if (shownFormat != before) refreshCallback?.Invoke();
    }
}
