/*
 * The hooks have empty bodies, so a cell can call them on whichever window it instantiated, and a
 * subclass overrides only what it uses.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>The window behind the goods of a cell.</summary>
[NeedsRect]
public abstract class ShopItemBG_Base : Component
{
    public virtual void SetEventUIData(ShopRightEventUIExcelEntity? eventUIExcel) { }

    public virtual void SetBG(ShopSlotDBEntity? slotDB, EShopType shopType) { }

    public virtual void SetColor(SKColor toColor) { }

    public virtual void SetDescriptionText(string desc) { }
}
