/*
 * Opens an ingredient offer to one player by switching the battle model into the state that waits
 * for the answer. Execute notes whether the player's mana covers the price, stores the current
 * state and then sets AcceptBuyIngredient. Undo puts the stored state back, so it only makes sense
 * after Execute.
 */
namespace ZarnGame;

/// <summary>Offers a player ingredients for mana.</summary>
public class SelectBuyIngredientDA : DisplayActionBase
{
    public int controllerPlayerIndex;
    public EGuildBossFightIngredientType ingredientName;
    public int accquireAmount;
    public int requireMana;
    public bool manaEnogh = true;
    public EBattleModelState storedState;

    public SelectBuyIngredientDA(
        int controllerPlayerIndex, EGuildBossFightIngredientType ingredientName, int accquireAmount, int requireMana)
    {
        this.controllerPlayerIndex = controllerPlayerIndex;
        this.ingredientName = ingredientName;
        this.accquireAmount = accquireAmount;
        this.requireMana = requireMana;
    }

    public override bool isInterruptAction => true;

    /// <summary>
    /// The pattern also fails on null, so the offer is pointless for a missing player, one without
    /// a slot, or one whose life is 0.
    /// </summary>
    public override bool IsPointless(BattleModel model) =>
        model.getPlayer(controllerPlayerIndex) is not { currentSlot: not null, currentLife: > 0 };

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        // Exact mana is enough: a price of 3 gives true at 3 mana and false at 2. The offer opens
        // either way.
        manaEnogh = this.FindPlayer(model, controllerPlayerIndex).currentMana >= requireMana;
        storedState = model.modelState;
        model.SetRemainTime?.Invoke(GameDefinitions.Instance.ServerForceMoveTime_SelectBuyIngredientState, false);
        model.modelState = EBattleModelState.AcceptBuyIngredient;
    }

    public override void Undo(BattleModel model) => model.modelState = storedState;

    public override string GetDALog() =>
        base.GetDALog() +
        $"[player = {controllerPlayerIndex}, ingredientName = {ingredientName}, " +
        $"amount = {accquireAmount}, requireMana = {requireMana}]";
}
