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

    public override void Execute(BattleModel model) => throw new NotImplementedException();

    public override void Undo(BattleModel model) => throw new NotImplementedException();

    public override string GetDALog() =>
        base.GetDALog() +
        $"[player = {controllerPlayerIndex}, ingredientName = {ingredientName}, " +
        $"amount = {accquireAmount}, requireMana = {requireMana}]";
}
