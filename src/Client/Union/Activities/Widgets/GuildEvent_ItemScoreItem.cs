using Engine;

namespace ZarnGame.Client;

/// <summary>The picture of an ingredient or a target item, with a number: a count, or the points of one unit.</summary>
[NeedsRect]
public class GuildEvent_ItemScoreItem : Component
{
    [Part] public Image itemImg = null!;
    [Part] public Text itemNum = null!;

    /// <summary>Shows the points of one unit.</summary>
    public void SetData(ShoppingActComponentExcelEntity ingredient) => SetData(ingredient.itemImage, ingredient.score);

    public void SetData(string imageName, int number)
    {
        itemImg.Sprite = StaticDataGetter.LoadUnionEventIcon(imageName);
        itemNum.Content = $"{number}";
    }
}
