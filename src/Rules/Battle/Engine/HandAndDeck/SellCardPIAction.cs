/*
 * Handles a player's wish to sell a card. CheckAction finds player and card through the check
 * shared with discarding and also refuses used-up cards; ExecuteAction queues a SellCardDA and,
 * unlike a discard, doesn't end the turn.
 */
using ProtoBuf;

namespace ZarnGame;

[ProtoContract]
public class SellCardPIAction : PlayerInputActionBase
{
    [ProtoMember(20)] public int cardIndex;
    /// <summary>
    /// protobuf-net leaves out a false bool unless it is required. Without IsRequired, false would
    /// not be sent, and the receiver would keep the initial true and sell from the wrong pile.
    /// </summary>
    [ProtoMember(30, IsRequired = true)] public bool isFromSlotDeck = true;
    public PlayerBase? player;
    public AbstractZarnCardBase? targetSoldCard;

    public SellCardPIAction() { }

    public SellCardPIAction(int playerIndex, int cardIndex, bool isFromSlotDeck) : base(playerIndex)
    {
        this.cardIndex = cardIndex;
        this.isFromSlotDeck = isFromSlotDeck;
    }

    public override bool requirePlayerIndex => true;

    public override GameOPResultCode CheckAction(BattleController controller)
    {
        var result = controller.dataModel.CheckToGiveUp(playerIndex, cardIndex, isFromSlotDeck, out player, ref targetSoldCard);
        // The card is looked at only after a successful lookup, because it may be null otherwise.
        return result.IsGeneralSuccsess() && targetSoldCard!.IsUsedUp(controller.dataModel) ? GameOPResultCode.BattleCard_UsedUp : result;
    }

    public override GameOPResultCode ExecuteAction(BattleController controller)
    {
        var result = base.ExecuteAction(controller);
        if (result.IsGeneralSuccsess()) controller.EnqueueDisplayAction(new SellCardDA(playerIndex, cardIndex, isFromSlotDeck));
        return result;
    }

    public override BattleRecordPIADBEntity getRecord() => base.getRecord().WithGivenUpCard(playerIndex, cardIndex, isFromSlotDeck, targetSoldCard);

    /// <summary>
    /// A row without a recorded pile keeps the present value, which on a new action is true, the
    /// slot deck; for DiscardPIAction it is the hand.
    /// </summary>
    public override void AbsorbRecord(BattleRecordPIADBEntity row)
    {
        base.AbsorbRecord(row);
        (playerIndex, cardIndex, isFromSlotDeck) = row.ReadGivenUpCard(isFromSlotDeck);
    }

    public override string GetPIALog() => base.GetPIALog() + $"[playerIndex = {playerIndex}, Card = {targetSoldCard}]";
}
