using Engine;

namespace ZarnGame.Battle;

/// <summary>An ingredient of the shopping event's recipe: how many the union has, and how many it needs.</summary>
[NeedsRect]
public class GuildEvent_SingleMaterialItem : Component
{
    [Part] public Image itemImg = null!;
    public Text? txtOwn;
    public Text? txtNeed;

    public void SetData(ShoppingActComponentExcelEntity ingredient, int ownCount)
    {
        if (StaticDataGetter.FindAsset<Sprite>("Sprite/UnionEventIcon/", ingredient.itemImage) is { } icon) itemImg.Sprite = icon;
        if (txtOwn != null) txtOwn.Content = $"{ownCount}";
        if (txtNeed != null) txtNeed.Content = $"{ingredient.neededQuantity}";
    }
}
