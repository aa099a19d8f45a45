using System.Collections;

namespace ZarnGame.Battle;

/// <summary>A turn nearer to the next use of a skill; when it is ready, its card comes back.</summary>
public class SkillCooldownDAHandler : ClientDAHandlerBase<SkillCooldownDA>
{
    protected override IEnumerator ExecuteDAInternal(SkillCooldownDA action, ClientBattleControllerBase controller)
    {
        controller.RefreshInputs(EUIType.Info);
        var isReady = controller.runtimeModel.players[action.playerIndex].activeSkillCard.IsSkillUsable;
        if (isReady && controller.GetInputPanel() is { } panel) panel.SkillCardAnimation(action, () => FinishHandler(action));
        else
        {
            controller.RefreshInputs(EUIType.Hand | EUIType.Skill);
            FinishHandler(action);
        }
        yield break;
    }
}
