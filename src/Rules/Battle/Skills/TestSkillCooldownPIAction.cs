using ProtoBuf;

namespace ZarnGame;

/// <summary>Scripted battles force a cooldown step with it.</summary>
[ProtoContract]
public class TestSkillCooldownPIAction : PlayerInputActionBase
{
    [ProtoMember(30)] public int casterIndex;
    [ProtoMember(40)] public int cooldown;

    public TestSkillCooldownPIAction() { }

    public TestSkillCooldownPIAction(int playerIndex) : base(playerIndex) { }

    public TestSkillCooldownPIAction(int index, int cooldown)
    {
        casterIndex = index;
        this.cooldown = cooldown;
        playerIndex = index;
    }

    public override bool requirePlayerIndex => true;

    public override void DetermineRandomValue(BattleController controller) => throw new NotImplementedException();

    public override GameOPResultCode CheckAction(BattleController controller) => throw new NotImplementedException();

    public override GameOPResultCode ExecuteAction(BattleController controller) => throw new NotImplementedException();

    public override void AbsorbRecord(BattleRecordPIADBEntity row) => throw new NotImplementedException();
}
