namespace ZarnGame;

/// <summary>Several players stand on the chosen slot: which one is meant?</summary>
public class BattleBState_ChooseCharacter : BattleBState_SkillBase
{
    public override void OnStart()
    {
        base.OnStart();
        bottomArea.ControllAllVisible(false);
        if (TargetsOnSlot(EBattleTargetType.AnyPlayer).FirstOrDefault() is { } target)
        {
            CardInput.targetPlayerIndex = target.playerIndex;
            OnClick_Skill_NextStep();
        }
        else OnClick_Skill_PrevStep();
    }
}
