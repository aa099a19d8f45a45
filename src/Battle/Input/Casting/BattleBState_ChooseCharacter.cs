/*
 * Settles which player on the chosen slot is meant, and asks only if there are several: nobody
 * leads back a step, and a single player is taken at once. Both ways of choosing end in
 * OnPlayerSelectionCallback, which stores the index before the cast goes on.
 */
namespace ZarnGame.Battle;

/// <summary>Several players stand on the chosen slot: which one is meant?</summary>
public class BattleBState_ChooseCharacter : BattleBState_SkillBase
{
    public override void OnStart()
    {
        base.OnStart();
        bottomArea.ControllAllVisible(false);
        switch (TargetsOnSlot(EBattleTargetType.AnyPlayer).ToList())
        {
            case []:
                OnClick_Skill_PrevStep();
                break;
            case [var only]:
                OnPlayerSelectionCallback(only.playerIndex);
                break;
            case var several:
                AskWhoIsMeant(several, DescribeCard(), OnPlayerSelectionCallback, OnClick_Skill_PrevStep);
                break;
        }
    }

    public void OnPlayerSelectionCallback(int index)
    {
        CardInput.targetPlayerIndex = index;
        OnClick_Skill_NextStep();
    }
}
