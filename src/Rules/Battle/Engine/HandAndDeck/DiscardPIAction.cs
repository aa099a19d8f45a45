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

    public override GameOPResultCode CheckAction(BattleController controller) => throw new NotImplementedException();

    public override GameOPResultCode ExecuteAction(BattleController controller) => throw new NotImplementedException();

    public override BattleRecordPIADBEntity getRecord() => throw new NotImplementedException();

    public override void AbsorbRecord(BattleRecordPIADBEntity row) => throw new NotImplementedException();

    public override string GetPIALog() => throw new NotImplementedException();
}
