/*
 * Works in pairs of actions: one with IsChangingLayer lifts the token to the front layer, one
 * without it puts the token back. The grid effect setting is asked only for the lift, so a token
 * returns even if the setting was switched off in between. The action finishes at once on each
 * path, also when the player has no RigBattleCharacter.
 */
using System.Collections;

namespace ZarnGame.Battle;

/// <summary>Lifts a player over the veil that hides the others, and puts them back.</summary>
public class GloveSlot_HittedPlayerLayerChangeDAHandler : ClientDAHandlerBase<GloveSlot_HittedPlayerLayerChangeDA>
{
    protected override IEnumerator ExecuteDAInternal(GloveSlot_HittedPlayerLayerChangeDA action, ClientBattleControllerBase controller)
    {
        if (controller.GetCharacter(action.PlayerIndex) is RigBattleCharacter token)
        {
            if (!action.IsChangingLayer) Restore(token, action, controller.runtimeModel.currentPlayerIndex == action.PlayerIndex);
            else if (ClientDataController.Instance.clientLocalData.showGridEffectAnim) Lift(token, action);
        }
        FinishHandler(action);
        yield break;
    }

    private static void Lift(RigBattleCharacter token, GloveSlot_HittedPlayerLayerChangeDA action)
    {
        token.SetCharacterSortingLayer(SortingLayerNames.FrontObjectLayer, SortingLayerExtension.SORTINGORDER_PLAYER_ACTIVE + action.additionalSortingOrder);
        if (action.NotCurrentPlayerButNeedToChangeMaterial) token.SetPlayerRigBright();
    }

    private static void Restore(RigBattleCharacter token, GloveSlot_HittedPlayerLayerChangeDA action, bool isCurrent)
    {
        // Worked out from the slot the player has now, not remembered from the lift.
        var layer = token.playerBaseData.currentSlot is { } slot ? SortingLayerExtension.LayerOfCell(slot.x, slot.y) : SortingLayerNames.BackObjectLayer;
        // The index is added only to the inactive order: player 2 gets INACTIVE + 2, but plain
        // ACTIVE if it is their turn.
        token.SetCharacterSortingLayer(
            layer, isCurrent ? SortingLayerExtension.SORTINGORDER_PLAYER_ACTIVE : SortingLayerExtension.SORTINGORDER_PLAYER_INACTIVE + action.PlayerIndex);
        if (action.NotCurrentPlayerButNeedToChangeMaterial) token.SetPlayerRigGrey();
    }
}
