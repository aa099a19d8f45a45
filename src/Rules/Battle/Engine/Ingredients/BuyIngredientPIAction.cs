/*
 * Answers an ingredient offer from SelectBuyIngredientDA, either by buying or by declining.
 * CheckAction compares a purchase with the offer and notes whether the mana suffices.
 * ExecuteAction queues payment and ingredient for a purchase, a FinishBuyIngredientDA in both
 * cases, and then resumes the main sequence. The record methods store the whole answer, so that a
 * replay can repeat it.
 */
using ProtoBuf;

namespace ZarnGame;

[ProtoContract]
public class BuyIngredientPIAction : PlayerInputActionBase
{
    [ProtoMember(20)] public EGuildBossFightIngredientType ingredientType;
    [ProtoMember(30)] public int accquireAmount;
    [ProtoMember(40)] public int requireMana;
    [ProtoMember(50)] public bool buyIngredientOrNot;
    public bool manaIsEnoughToBuy;
    public PlayerBase? player;

    public BuyIngredientPIAction() { }

    public BuyIngredientPIAction(
        int playerIndex, EGuildBossFightIngredientType ingredientType, int accquireAmount, int requireMana, bool buyIngredientOrNot) : base(playerIndex)
    {
        this.ingredientType = ingredientType;
        this.accquireAmount = accquireAmount;
        this.requireMana = requireMana;
        this.buyIngredientOrNot = buyIngredientOrNot;
    }

    public override EBattleModelState AllowBreakState => EBattleModelState.AcceptBuyIngredient;

    public override bool requirePlayerIndex => true;

    public override GameOPResultCode CheckAction(BattleController controller)
    {
        player = controller.dataModel.getPlayer(playerIndex);
        if (player == null) return GameOPResultCode.Battle_PlayerNotExist;
        // Worked out before the exit for a declined offer, because the finishing action and the
        // record report it in that case too.
        manaIsEnoughToBuy = player.currentMana >= requireMana;
        // Declining costs nothing, so it needs neither a matching offer nor enough mana.
        if (!buyIngredientOrNot) return GameOPResultCode.Success;
        // Fails if the last such action is missing or differs in any value: when 2 pieces were
        // offered for 3 mana, a request for 2 pieces at 1 mana is refused.
        if (!IsOffered(controller.dataModel)) return GameOPResultCode.BattlePIA_ErrorState;
        return manaIsEnoughToBuy ? GameOPResultCode.Success : GameOPResultCode.Battle_NoEnoughMoneyToBuyIngredient;
    }

    /// <summary>Checks kind, amount and price against the offer; the buyer's values are not trusted.</summary>
    private bool IsOffered(BattleModel model) => model.LastDA(typeof(SelectBuyIngredientDA)) is SelectBuyIngredientDA offer
        && (offer.controllerPlayerIndex, offer.ingredientName, offer.accquireAmount, offer.requireMana)
            == (playerIndex, ingredientType, accquireAmount, requireMana);

    public override GameOPResultCode ExecuteAction(BattleController controller)
    {
        var result = base.ExecuteAction(controller);
        if (!result.IsGeneralSuccsess()) return result;
        // Leaves AcceptBuyIngredient before the results are queued, as the offer has now been
        // answered.
        controller.dataModel.modelState = EBattleModelState.WaitingSystemAction;
        if (buyIngredientOrNot)
        {
            // The price is held as a positive number and negated here: requireMana 3 changes the
            // mana by -3.
            controller.EnqueueDisplayAction(new ModifyManaDA(
                playerIndex, -requireMana, EModifyManaSourceType.BuyIngredient, useSound: false, shouldLog: true, showUI: false));
            controller.EnqueueDisplayAction(new ModifyPlayerIngredientDA(playerIndex, ingredientType, accquireAmount, useSound: false, shouldLog: true));
        }
        // Queued for a declined offer as well, and after payment and ingredient, so that it closes
        // the exchange.
        controller.EnqueueDisplayAction(new FinishBuyIngredientDA(playerIndex, buyIngredientOrNot, manaIsEnoughToBuy, isServerForceAction));
        // Comes last, so that the purchase is already queued when the main sequence goes on.
        controller.MainSequence_ResumeAfterOffer(controller.dataModel.players[playerIndex]);
        return result;
    }

    public override BattleRecordPIADBEntity getRecord()
    {
        var row = base.getRecord();
        row.intParam1 = playerIndex;
        row.intParam2 = (int)ingredientType;
        row.intParam3 = accquireAmount;
        row.intParam4 = requireMana;
        row.otherParam1 = buyIngredientOrNot.ToString();
        // Written for information only: AbsorbRecord doesn't read it, and CheckAction works it out
        // again from the player's mana.
        row.otherParam2 = manaIsEnoughToBuy.ToString();
        return row;
    }

    public override void AbsorbRecord(BattleRecordPIADBEntity row)
    {
        base.AbsorbRecord(row);
        playerIndex = row.intParam1;
        accquireAmount = row.intParam3;
        requireMana = row.intParam4;
        ingredientType = (EGuildBossFightIngredientType)row.intParam2;
        // Missing or unreadable text counts as declined, so such a row buys nothing.
        buyIngredientOrNot = bool.TryParse(row.otherParam1, out bool buys) && buys;
    }

    public override string GetPIALog() => base.GetPIALog() +
        $"[player = {playerIndex}, Ingredient Type = {ingredientType}, AccquireAmount = {accquireAmount}, RequireMana = {requireMana} , " +
        $"WhetherBuy = {buyIngredientOrNot}] {(isServerForceAction ? "FORCE" : "")}";
}
