using System.Collections;

namespace ZarnGame.Battle;

/// <summary>A player has built or raised a wonder, or declined.</summary>
public class BuildWonderDAHandler : ClientDAHandlerBase<BuildWonderDA>
{
    protected override IEnumerator ExecuteDAInternal(BuildWonderDA action, ClientBattleControllerBase controller)
    {
        controller.RefreshTurnTimeAfterOffer();
        var view = controller.RefreshWonder(action.targetWonderIndex, this);
        if (action.manaNotEnoughToBuild && view.wonder?.ownRace is { } owner && (owner == action.controllerPlayerRace || owner == -1))
            OverlapUIManager.Instance.ShowErrorMessage(GameOPResultCode.Battle_NoEnoughMoneyToConstructWonder, 1);
        // The player's time ran out and the server chose for them.
        if (action.isServerForceAction) OverlapUIManager.Instance.ClosePopupDirectly<BattleWonderBuildPanel>();
        yield return action.buildWonderType == EWonderType.Empty ? null : controller.ShowWonderEffect(TriggerEvent.HouseBuild, view);
        FinishHandler(action);
    }
}
