/*
 * Changes how much of one ingredient a player owns. Execute keeps the change that the player
 * object reports, and Undo applies the opposite of it.
 */
namespace ZarnGame;

public class ModifyPlayerIngredientDA : DisplayActionBase
{
    /// <summary>
    /// May differ from quantityOffset: if -5 is asked for and -3 is reported, Undo adds 3, not 5.
    /// </summary>
    public int realChangeOffset;
    public int playerIndex;
    public EGuildBossFightIngredientType ingredient;
    public int quantityOffset;
    public bool useSound;
    public bool shouldLog;
    public EModifyManaSourceType manaSource;

    public ModifyPlayerIngredientDA(
        int playerIndex, EGuildBossFightIngredientType ingredient, int quantityOffset, bool useSound, bool shouldLog)
    {
        this.playerIndex = playerIndex;
        this.ingredient = ingredient;
        this.quantityOffset = quantityOffset;
        this.useSound = useSound;
        this.shouldLog = shouldLog;
    }

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        realChangeOffset = this.FindPlayer(model, playerIndex).ModifyPlayerOwnedIngredient(ingredient, quantityOffset);
        // The amount is logged without its sign, so gaining 2 and losing 2 both log 2.
        if (shouldLog) model.Log(ELogType.IngredientChange, playerIndex, Math.Abs(realChangeOffset));
    }

    public override void Undo(BattleModel model) => model.players[playerIndex].ModifyPlayerOwnedIngredient(ingredient, -realChangeOffset);

    public override string GetDALog() =>
        base.GetDALog() + $"[player = {playerIndex},Ingredient = {ingredient} , Value = {realChangeOffset}]";
}
