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

    public override GameOPResultCode CheckAction(BattleController controller) => throw new NotImplementedException();

    public override GameOPResultCode ExecuteAction(BattleController controller) => throw new NotImplementedException();

    public override BattleRecordPIADBEntity getRecord() => throw new NotImplementedException();

    public override void AbsorbRecord(BattleRecordPIADBEntity row) => throw new NotImplementedException();

    public override string GetPIALog() => throw new NotImplementedException();
}
