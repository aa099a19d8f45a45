/*
 * Shows a change of mana as a number over the player's token, then runs the sub-actions. The
 * action finishes in their callback, after hand and info have been refreshed.
 */
using System.Collections;

namespace ZarnGame.Battle;

public class ModifyManaDAHandler : ClientDAHandlerBase<ModifyManaDA>
{
    private const float ValueTime = 1.5f;

    protected override IEnumerator ExecuteDAInternal(ModifyManaDA action, ClientBattleControllerBase controller)
    {
        var value = action.displayManaValue;
        if (!action.IsAntiRob && action.showUI && controller.GetCharacter(action.playerIndex) is { } character)
        {
            // A change of 0 is shown as Mana_Add, but the sound below needs a value above 0.
            DisplayerHandler.Instance.ShowValue(
                action.playerIndex, value, ValueTime, character.headPos.Position, value < 0 ? EWordType.Mana_Minus : EWordType.Mana_Add);
            if (value > 0 && action.useSound) DisplayerHandler.Instance.SetEffect(TriggerEvent.GetFromSquare);
        }
        ExecuteAllSubDA(() =>
        {
            controller.RefreshInputs(EUIType.Hand | EUIType.Info);
            FinishHandler(action);
        });
        yield break;
    }
}
