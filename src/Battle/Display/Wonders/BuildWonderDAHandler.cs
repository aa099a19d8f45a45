using System.Collections;

namespace ZarnGame.Battle;

/// <summary>A player has built or raised a wonder, or declined.</summary>
public class BuildWonderDAHandler : ClientDAHandlerBase<BuildWonderDA>
{
    protected override IEnumerator ExecuteDAInternal(BuildWonderDA action, ClientBattleControllerBase controller)
    {
        controller.RefreshTurnTimeAfterOffer();
        var view = controller.RefreshWonder(action.targetWonderIndex, this);
        if (action.manaNotEnoughToBuild && controller.IsSelf(action.builderIndex))
            TellPrice(action.targetLevel + 1, controller.runtimeModel.players[action.builderIndex]);
        // The player's time ran out and the server chose for them.
        if (action.isServerForceAction) OverlapUIManager.Instance.ClosePopupDirectly<BattleWonderBuildPanel>();
        yield return action.buildWonderType == EWonderType.Empty ? null : controller.ShowWonderEffect(TriggerEvent.HouseBuild, view);
        FinishHandler(action);
    }

    /// <summary>Nobody who can't pay is asked, so they learn why.</summary>
    private static void TellPrice(int level, PlayerBase player)
    {
        var cost = WonderActionGetter.Instance.GetCostOfLevelUpWonder(level);
        var message = string.Format(Localizer.GetLocalization("BattleScreen", "WonderTooDear"), cost, player.currentMana);
        OverlapUIManager.Instance.ShowLifeTimeMessage(message, least: 2);
    }
}
