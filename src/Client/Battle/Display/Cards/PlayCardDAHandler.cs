/*
 * Shows a played card: after one frame it notes the card's ID and refreshes the inputs, then the
 * panel's animation gets ShowOnTarget as callback, or it runs at once without a panel.
 */
using System.Collections;

namespace ZarnGame;

public class PlayCardDAHandler : ClientDAHandlerBase<PlayCardDA>
{
    protected override IEnumerator ExecuteDAInternal(PlayCardDA action, ClientBattleControllerBase controller)
    {
        yield return null;
        DisplayerHandler.Instance.PlayedCardId = action.playCard.cardBaseExcel?.id;
        controller.RefreshInputs(EUIType.Hand | EUIType.Info);
        if (controller.GetInputPanel() is { } panel) panel.UseCardAnimtion(action, ShowOnTarget);
        else ShowOnTarget();
    }

    private void ShowOnTarget()
    {
        var (play, model) = (currentAction, displayController.runtimeModel);
        // The ranges compare enum values, so reordering EBattleTargetType changes who is chosen.
        // Types outside them use the slot of the player who played the card.
        var target = play.playCard.GetTargetType() switch
        {
            (>= EBattleTargetType.AnyPlayer and < EBattleTargetType.Self) or >= EBattleTargetType.NonFreezedAnyPlayer =>
                model.getPlayer(play.input.targetPlayerIndex)?.currentSlot,
            _ => model.getPlayer(play.playerIndex)?.currentSlot,
        };
        FinishWithout(target is null ? null : DisplayerHandler.Instance.ShowPlayedCard(target, () => FinishHandler(play)));
    }
}
