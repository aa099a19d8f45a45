/*
 * Shows and fills the ingredient area when the battle's data yields a boss stage, and hides it
 * otherwise.
 */
using Engine;

namespace ZarnGame.Battle;

// Boss fights: what players gather on the board.
public partial class BattleInputPanel1
{
    [Part] public BattleOwnedIngredientArea ownedIngredientArea = null!;

    private void InitIngredients()
    {
        var stage = UnionBossFightExcelManager.StageOf(Executor.controller.dataModel);
        ownedIngredientArea.Object.Active = stage is not null;
        if (stage is not null) ownedIngredientArea.Init(stage.ingredientType, Executor.ownPlayer.playerIndex, canShowReceipe: true);
        // Runs in both cases, so the handler gets the area even when it is hidden.
        DisplayerHandler.Instance.InitialShopIngredientUIPlace(ownedIngredientArea);
    }
}
