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
        var isForPlayer = play.playCard.GetTargetType() is >= EBattleTargetType.AnyPlayer and <= EBattleTargetType.Self;
        var target = model.getPlayer(isForPlayer ? play.input.targetPlayerIndex : play.playerIndex)?.currentSlot;
        FinishWithout(target is null ? null : DisplayerHandler.Instance.ShowPlayedCard(target, () => FinishHandler(play)));
    }
}
