/*
 * Lets a player input trigger a cooldown step on an active skill. CheckAction accepts it only on
 * the acting player's turn, and ExecuteAction queues a SkillCooldownDA rather than touching the
 * skill itself.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>Scripted battles force a cooldown step with it.</summary>
[ProtoContract]
public class TestSkillCooldownPIAction : PlayerInputActionBase
{
    /// <summary>
    /// The member numbers identify the fields in serialized data, so changing one breaks the
    /// reading of data written before.
    /// </summary>
    [ProtoMember(30)] public int casterIndex;
    [ProtoMember(40)] public int cooldown;

    public TestSkillCooldownPIAction() { }

    public TestSkillCooldownPIAction(int playerIndex) : base(playerIndex) { }

    /// <summary>
    /// Uses one index for both the acting player and the skill's owner.
    /// </summary>
    public TestSkillCooldownPIAction(int index, int cooldown)
    {
        casterIndex = index;
        this.cooldown = cooldown;
        playerIndex = index;
    }

    public override bool requirePlayerIndex => true;

    public override GameOPResultCode CheckAction(BattleController controller) =>
        controller.dataModel.currentPlayerIndex == playerIndex ? GameOPResultCode.Success : GameOPResultCode.Battle_NotThisPlayersTurn;

    public override GameOPResultCode ExecuteAction(BattleController controller)
    {
        var result = base.ExecuteAction(controller);
        // Nothing is queued when the base class reports a failure; the result is passed on either
        // way.
        if (result.IsGeneralSuccsess()) controller.EnqueueDisplayAction(new SkillCooldownDA(casterIndex, cooldown));
        return result;
    }

    public override void AbsorbRecord(BattleRecordPIADBEntity row)
    {
        base.AbsorbRecord(row);
        playerIndex = row.intParam1;
    }
}
