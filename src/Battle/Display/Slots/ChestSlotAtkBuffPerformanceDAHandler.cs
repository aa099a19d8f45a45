/*
 * Shows an attack bonus as a number at the player's head, plays the attack-rise effect and
 * finishes after a pause. Without a token only the number is dropped.
 */
using System.Collections;

namespace ZarnGame.Battle;

public class ChestSlotAtkBuffPerformanceDAHandler : ClientDAHandlerBase<ChestSlotAtkBuffPerformanceDA>
{
    private const float ValueTime = 1.5f;
    private const float Pause = 1;

    protected override IEnumerator ExecuteDAInternal(ChestSlotAtkBuffPerformanceDA action, ClientBattleControllerBase controller)
    {
        if (controller.GetCharacter(action.playerIndex) is { } character)
            DisplayerHandler.Instance.ShowValue(action.playerIndex, action.buffValue, ValueTime, character.headPos.Position, EWordType.Attack);
        DisplayerHandler.Instance.SetEffect(TriggerEvent.AttackRise);
        // Shorter than ValueTime, 1 against 1.5, so the action can finish before the number's time
        // is over.
        yield return new BattleUseWaitForSec(Pause);
        FinishHandler(action);
    }
}
