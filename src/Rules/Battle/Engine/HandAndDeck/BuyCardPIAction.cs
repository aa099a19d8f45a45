/*
 * Turns a player's wish to draw into a paid BuyCardDA. CheckAction first asks whether the player
 * may act and only then whether a card can be drawn, which also fills nextCard. The record and the
 * log read that field, so they can show the card only after a check.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>Draws the next card of the deck.</summary>
[ProtoContract]
public class BuyCardPIAction : PlayerInputActionBase
{
    public PlayerBase? player;
    public AbstractZarnCardBase? nextCard;

    public BuyCardPIAction() { }

    public BuyCardPIAction(int playerIndex) : base(playerIndex) { }

    public override bool requirePlayerIndex => true;

    public override GameOPResultCode CheckAction(BattleController controller)
    {
        var result = controller.dataModel.CheckToAct(playerIndex, out player);
        return result.IsGeneralSuccsess() ? player!.isAbleToDrawCard(out nextCard) : result;
    }

    public override GameOPResultCode ExecuteAction(BattleController controller)
    {
        var result = base.ExecuteAction(controller);
        if (result.IsGeneralSuccsess()) controller.EnqueueDisplayAction(new BuyCardDA(playerIndex, hasCost: true));
        return result;
    }

    public override BattleRecordPIADBEntity getRecord()
    {
        var row = base.getRecord();
        row.intParam1 = playerIndex;
        // Card id and cost are 0 while nextCard is null, and AbsorbRecord doesn't read them back:
        // a replay takes only the player index from the row.
        row.intParam2 = nextCard?.cardBaseExcel?.id ?? 0;
        row.intParam3 = nextCard?.GetCost() ?? 0;
        return row;
    }

    public override void AbsorbRecord(BattleRecordPIADBEntity row)
    {
        base.AbsorbRecord(row);
        playerIndex = row.intParam1;
    }

    public override string GetPIALog() => base.GetPIALog() + $"[player = {playerIndex}, NextCard = {nextCard}";
}
