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

    public override GameOPResultCode CheckAction(BattleController controller) => throw new NotImplementedException();

    public override GameOPResultCode ExecuteAction(BattleController controller) => throw new NotImplementedException();

    public override BattleRecordPIADBEntity getRecord() => throw new NotImplementedException();

    public override void AbsorbRecord(BattleRecordPIADBEntity row) => throw new NotImplementedException();

    public override string GetPIALog() => throw new NotImplementedException();
}
