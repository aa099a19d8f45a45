/*
 * Sets up the counter with made-up values, then adds three steps that show the open recipe, an
 * affordable offer and one that costs too much. The steps share the one counter, and the shop
 * steps fill their popup through Offer.
 */
namespace ZarnGame.Battle;

/// <summary>The ingredient counter of a boss fight with the union's recipe, and the shop that sells an ingredient for mana.</summary>
public sealed class IngredientsScene : BattleScreenScene
{
    private const EGuildBossFightIngredientType Ingredient = EGuildBossFightIngredientType.RoseR;

    protected override void BuildScreens()
    {
        var counter = StaticDataGetter.Templates.Instantiate(nameof(BattleOwnedIngredientArea), Canvas.Transform)!.GetComponent<BattleOwnedIngredientArea>()!;
        // Init sets the number to 0 and closes the recipe, so the 12 has to come after it.
        counter.Init(Ingredient, 0, canShowReceipe: true);
        counter.ownedNumberText.SetNumberForce(12);

        Step("recipe", () =>
        {
            // Fills the items directly, so the recipe shows even without a union record; the item
            // at index 2 gets 90 of 120.
            foreach (var (index, item) in counter.materialLists.Index()) item.SetData(new ShoppingActComponentExcelEntity { neededQuantity = 120 }, 45 * index);
            counter.detailPopup.Active = true;
        });
        Step("shop", () =>
        {
            counter.detailPopup.Active = false;
            Offer(Manager.PopupDirectly<BattleIngredientShopPanel>()!, isAffordable: true);
        });
        Step("too dear", () => Offer(Manager.GetPopup<BattleIngredientShopPanel>(), isAffordable: false));
    }

    private static void Offer(BattleIngredientShopPanel shop, bool isAffordable)
    {
        // With null as the answer, the shop's buttons do nothing here.
        shop.SetData(new SelectBuyIngredientDA(0, Ingredient, accquireAmount: 3, requireMana: 20) { manaEnogh = isAffordable }, null);
        shop.turnTimeObject.Show(8);
    }
}
