using ProtoBuf;

namespace ZarnGame;

[ProtoContract]
public class SellCardPIAction : PlayerInputActionBase
{
    [ProtoMember(20)] public int cardIndex;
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
        var result = controller.dataModel.CheckToAct(playerIndex, out player);
        return result.IsGeneralSuccsess() ? player!.FindOwnCard(cardIndex, isFromSlotDeck, out targetSoldCard) : result;
    }

    public override GameOPResultCode ExecuteAction(BattleController controller)
    {
        var result = base.ExecuteAction(controller);
        if (result.IsGeneralSuccsess()) controller.EnqueueDisplayAction(new SellCardDA(playerIndex, cardIndex, isFromSlotDeck));
        return result;
    }

    public override BattleRecordPIADBEntity getRecord()
    {
        var row = base.getRecord();
        (row.intParam1, row.intParam2, row.intParam3) = (playerIndex, cardIndex, targetSoldCard?.GetSellValue() ?? 0);
        row.intParam4 = RecordedPile.Write(isFromSlotDeck);
        return row;
    }

    public override void AbsorbRecord(BattleRecordPIADBEntity row)
    {
        base.AbsorbRecord(row);
        (playerIndex, cardIndex) = (row.intParam1, row.intParam2);
        isFromSlotDeck = RecordedPile.Read(row.intParam4, isFromSlotDeck);
    }

    public override string GetPIALog() => base.GetPIALog() + $"[playerIndex = {playerIndex}, Card = {targetSoldCard}]";
}
