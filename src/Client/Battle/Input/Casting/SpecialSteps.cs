/*
 * Ends each of these steps as soon as it starts: OnStart runs the base start and then goes back
 * one step, so no answer is awaited.
 */
using System.Numerics;

namespace ZarnGame;

/// <summary>How many steps shall the dice show?</summary>
public class BattleBState_Spec_RemoteDice : BattleBState_SkillBase
{
    public override void OnStart() { base.OnStart(); OnClick_Skill_PrevStep(); }
}

public class BattleBState_Spec_RemoteDiceNew : BattleBState_SkillBase
{
    public override void OnStart() { base.OnStart(); OnClick_Skill_PrevStep(); }
}

public class BattleBState_Spec_Reconstruction : BattleBState_SkillBase
{
    public override void OnStart() { base.OnStart(); OnClick_Skill_PrevStep(); }
}
