/*
 * Shows a played card in two stages: the input panel animates its use, then ShowOnTarget plays its
 * effect on the slot that SlotOfEffect picks. Without a panel the second stage starts directly.
 * The action finishes when that effect calls back.
 */
using System.Collections;

namespace ZarnGame.Battle;

public class PlayCardDAHandler : ClientDAHandlerBase<PlayCardDA>
{
    protected override IEnumerator ExecuteDAInternal(PlayCardDA action, ClientBattleControllerBase controller)
    {
        yield return null;
        DisplayerHandler.Instance.PlayedCardId = action.playCard.cardBaseExcel?.OriginalId;
        controller.RefreshInputs(EUIType.Hand | EUIType.Info);
        if (controller.GetInputPanel() is { } panel) panel.UseCardAnimtion(action, ShowOnTarget);
        else ShowOnTarget();
    }

    /// <summary>Where the card's own effect appears: on the player it is aimed at, else on the caster.</summary>
    public static MapGridSlot? SlotOfEffect(PlayCardDA play, BattleModel model) => play.playCard.GetTargetType() switch
    {
        (>= EBattleTargetType.AnyPlayer and < EBattleTargetType.Self) or >= EBattleTargetType.NonFreezedAnyPlayer =>
            model.getPlayer(play.input.targetPlayerIndex)?.currentSlot,
        _ => model.getPlayer(play.playerIndex)?.currentSlot,
    };

    private void ShowOnTarget()
    {
        // The action is kept in a local, so that the callback finishes this one whatever
        // currentAction holds by then. The slot is null if the player isn't found or stands on
        // none.
        var (play, target) = (currentAction, SlotOfEffect(currentAction, displayController.runtimeModel));
        FinishWithout(target is null ? null : DisplayerHandler.Instance.ShowPlayedCard(target, () => FinishHandler(play)));
    }
}
