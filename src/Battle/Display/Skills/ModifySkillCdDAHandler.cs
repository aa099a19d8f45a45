/*
 * Refreshes the hand and skill inputs in one call and finishes the action without waiting a frame.
 */
using System.Collections;

namespace ZarnGame.Battle;

public class ModifySkillCdDAHandler : ClientDAHandlerBase<ModifySkillCdDA>
{
    protected override IEnumerator ExecuteDAInternal(ModifySkillCdDA action, ClientBattleControllerBase controller)
    {
        controller.RefreshInputs(EUIType.Hand | EUIType.Skill);
        FinishHandler(action);
        yield break;
    }
}
