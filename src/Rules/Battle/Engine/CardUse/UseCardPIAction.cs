using ProtoBuf;

namespace ZarnGame;

[ProtoContract]
public class UseCardPIAction : PlayerInputActionBase
{
    [ProtoMember(30, IsRequired = true)] public UsingCardInput useCardInput = new();
    public PlayerBase? caster;
    public AbstractZarnCardBase? targetCard;

    public UseCardPIAction() { }

    public UseCardPIAction(int playerIndex, UsingCardInput useCardInput) : base(playerIndex) => this.useCardInput = useCardInput;

    public override bool requirePlayerIndex => true;

    public override void DetermineRandomValue(BattleController controller) => throw new NotImplementedException();

    public override GameOPResultCode CheckAction(BattleController controller) => throw new NotImplementedException();

    public override GameOPResultCode ExecuteAction(BattleController controller) => throw new NotImplementedException();

    public override BattleRecordPIADBEntity getRecord() => throw new NotImplementedException();

    public override void AbsorbRecord(BattleRecordPIADBEntity row) => throw new NotImplementedException();

    public override string GetPIALog() => base.GetPIALog() + $"{useCardInput}";
}
