using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>Fills a row of a gacha's list with one item, and answers a click on it.</summary>
public abstract class GachaItemInfo_Base(GachaItemInfo_PrefabSetting row)
{
    protected GachaItemInfo_PrefabSetting Row { get; } = row;

    /// <param name="item">Its weight is its share of all draws.</param>
    public virtual void Set(GachaItemExcelEntity item)
    {
        Row.numText.Content = Counts.Times(item.quantity);
        Row.probText.Content = $"{item.probability * 100:0.###}%";
        Row.pickUpPanel.Active = item.isPickUpItem;
        Init(item);
    }

    public virtual void SetBgColor(SKColor color) => Row.bg.Color = color;

    public virtual void OnClickSelfBtn() { }

    protected abstract void Init(GachaItemExcelEntity item);
}
