using Engine;

namespace ZarnGame.Client;

/// <summary>The window of a chest that draws from the player's own pool: the pool's first card, and whether it is certain.</summary>
public class OnlyForYouContent : FeaturedPackageContent
{
    [Part] private Transform contentsTrans = null!;
    [Part] private SceneObject chanceToGet_Icon = null!;
    [Part] private SceneObject Guaranteed_Icon = null!;

    public override void Init(ShopSlotDBEntity slot)
    {
        ShowOthers(slot.itemList);
        if (slot.itemList.FindLast(static item => item.ChestRow is not null) is not { ChestRow.ChestImgForGiftType: var kind } chest) return;
        chanceToGet_Icon.Active = kind is EChestImgForGiftType.VIPType1 or EChestImgForGiftType.FixChestType1;
        Guaranteed_Icon.Active = kind == EChestImgForGiftType.FixChestType2;
        contentsTrans.Object.Active = chanceToGet_Icon.Active || Guaranteed_Icon.Active;
        if (ShopFakeItemGenerator.FixedCardOf(chest) is { } card) Feature(contentsTrans, card, slot).HideCardLevelUpCountText();
    }
}
