/*
 * Carries out the discard that a player has chosen while the battle is in AcceptDiscard.
 * CheckAction looks up player and card and keeps both in fields, ExecuteAction queues the
 * DiscardDA and the end of the turn, and the record methods share their column layout with selling
 * through GivenUpCard.
 */
using ProtoBuf;

namespace ZarnGame;

[ProtoContract]
public class DiscardPIAction : PlayerInputActionBase
{
    [ProtoMember(20)] public int cardIndex;
    [ProtoMember(30)] public bool isFromSlotDeck;
    public PlayerBase? player;
    public AbstractZarnCardBase? targetDiscardCard;

    public DiscardPIAction() { }

    public DiscardPIAction(int playerIndex, int cardIndex, bool isFromSlotDeck) : base(playerIndex)
    {
        this.cardIndex = cardIndex;
        this.isFromSlotDeck = isFromSlotDeck;
    }

    public override EBattleModelState AllowBreakState => EBattleModelState.AcceptDiscard;

    public override bool requirePlayerIndex => true;

    public override GameOPResultCode CheckAction(BattleController controller) =>
        controller.dataModel.CheckToGiveUp(playerIndex, cardIndex, isFromSlotDeck, out player, ref targetDiscardCard);

    /// <summary>A discard ends the turn.</summary>
    public override GameOPResultCode ExecuteAction(BattleController controller)
    {
        var result = base.ExecuteAction(controller);
        // A refused discard leaves the model state and the queue as this method found them, so the
        // turn doesn't end.
        if (!result.IsGeneralSuccsess()) return result;
        controller.dataModel.modelState = EBattleModelState.WaitingSystemAction;
        // Queued before the turn end below, so that the discard comes ahead of whatever the turn
        // end adds.
        controller.EnqueueDisplayAction(new DiscardDA(playerIndex, cardIndex, isFromSlotDeck));
        controller.MainSequence_SomeoneTurnEnd(player ?? controller.dataModel.players[playerIndex]);
        return result;
    }

    public override BattleRecordPIADBEntity getRecord() => base.getRecord().WithGivenUpCard(playerIndex, cardIndex, isFromSlotDeck, targetDiscardCard);

    /// <summary>
    /// A row without a recorded pile keeps the field's present value, which is false on a new
    /// action and so means the hand.
    /// </summary>
    public override void AbsorbRecord(BattleRecordPIADBEntity row)
    {
        base.AbsorbRecord(row);
        (playerIndex, cardIndex, isFromSlotDeck) = row.ReadGivenUpCard(isFromSlotDeck);
    }

    public override string GetPIALog() => base.GetPIALog() + $"[player = {playerIndex}, Card to discard = {targetDiscardCard}]";
}
