/*
 * Closes an ingredient offer and tells how it ended. It overrides neither Execute nor Undo, as
 * mana and ingredient are changed by the actions that BuyIngredientPIAction queues before it.
 */
namespace ZarnGame;

public class FinishBuyIngredientDA : DisplayActionBase
{
    public int controllerPlayerIndex;
    public bool buyOrNot;
    public bool manaEnoughToBuy;
    public bool isServerForceAction;

    public FinishBuyIngredientDA(int controllerPlayerIndex, bool buyOrNot, bool manaEnoughToBuy, bool isServerForceAction)
    {
        this.controllerPlayerIndex = controllerPlayerIndex;
        this.buyOrNot = buyOrNot;
        this.manaEnoughToBuy = manaEnoughToBuy;
        this.isServerForceAction = isServerForceAction;
    }

    public override string GetDALog() =>
        base.GetDALog() + $"[player = {controllerPlayerIndex}, buyOrNot = {buyOrNot}, manaEnoughToBuy = {manaEnoughToBuy},]";
}
