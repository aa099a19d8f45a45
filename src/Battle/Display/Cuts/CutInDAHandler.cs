/*
 * Starts a cut-in for the caster and, if there is one, the receiver. An ordinary one finishes its
 * action right after the start; an Ultimate also opens its own panel and holds the action until
 * the show time is over. Battles that are only watched skip all this.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Battle;

/// <summary>Announces what a player does. The battle continues meanwhile, except during a hero's skill cut-in.</summary>
public class CutInDAHandler : ClientDAHandlerBase<CutInDA>
{
    protected override IEnumerator ExecuteDAInternal(CutInDA action, ClientBattleControllerBase controller)
    {
        if (!controller.IsOnlyWatched())
        {
            var caster = controller.FindCharacter(action.casterIndex, this);
            yield return null;
            DisplayerHandler.Instance.SetCutIn(action, caster, controller.GetCharacter(action.receiverIndex), null);
            if (action.cutInType == ECutInType.Ultimate)
            {
                var isSelf = controller.LooksOwn(action.casterIndex);
                OverlapUIManager.Instance.GetPanel<UltimateCutInPanel>(EUIPanelType.CutIn).Init(caster, null, isSelf, controller.dataModel.players.Count);
                OverlapUIManager.Instance.CutIn<UltimateCutInPanel>();
                var settings = GameDefinitions.Instance;
                // Divided by the battle's speed, so a faster battle waits less: 2 + 0.5 seconds at
                // speed 2 would make 1.25.
                yield return Wait.Seconds(
                    (settings.CUTIN_ULTIMATE_SHOW_TIME + settings.CUTIN_ULTIMATE_SHOW_TIME_DA_FINISH_EXTEND) / ClientBattleControllerBase.BattleAnimSpeed);
            }
        }
        FinishHandler(action);
    }
}
