namespace ZarnGame.Client;

/// <summary>A hero's token, for the rewards of the story.</summary>
public class ShopItemContent_SmallChar : ShopItemContent_Picture
{
    protected override string? Show(ShopSlotItemDBEntity item)
    {
        if (item.CardRow is not { } hero) return null;
        picture.Sprite = StaticDataGetter.LoadRoleToken(hero.id, "");
        return hero.cardName;
    }
}
