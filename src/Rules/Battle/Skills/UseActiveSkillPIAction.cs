using ProtoBuf;

namespace ZarnGame;

[ProtoContract]
public class UseActiveSkillPIAction : PlayerInputActionBase
{
    [ProtoMember(30, IsRequired = true)] public UsingCardInput useCardInput = new();
    public PlayerBase? caster;
    public CharacterActiveSkillCardBase? targetCard;
    public int diceCount;

    public UseActiveSkillPIAction() { }

    public UseActiveSkillPIAction(int playerIndex, UsingCardInput useCardInput) : base(playerIndex) => this.useCardInput = useCardInput;

    public override bool requirePlayerIndex => true;

    public override void DetermineRandomValue(BattleController controller) => throw new NotImplementedException();

    public override GameOPResultCode CheckAction(BattleController controller) => throw new NotImplementedException();

    public override GameOPResultCode ExecuteAction(BattleController controller) => throw new NotImplementedException();

    public override BattleRecordPIADBEntity getRecord() => throw new NotImplementedException();

    public override void AbsorbRecord(BattleRecordPIADBEntity row) => throw new NotImplementedException();

    public override string ToString() => throw new NotImplementedException();
}
