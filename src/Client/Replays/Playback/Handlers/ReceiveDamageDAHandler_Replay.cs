using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>Leaves the viewer a moment to read each number, and marks the slot of a healed player too.</summary>
public class ReceiveDamageDAHandler_Replay : ClientDAHandlerBase_Replay<ReceiveDamageDA>
{
    private const float NumberTime = 1.5f;
    private const float ReadingTime = 0.4f;

    protected override IEnumerator ExecuteDAInternal(ReceiveDamageDA action, ClientBattleControllerBase controller)
    {
        var (character, damage) = (controller.FindCharacter(action.playerIndex, this), action.finalDamage!);
        yield return null;
        if (action.shouldShowAnimation)
        {
            LifeChange.Show(action.playerIndex, character, damage, NumberTime);
            yield return new BattleUseWaitForSec(ReadingTime);
        }
        controller.RefreshInputs(EUIType.Info);
        DisplayerHandler.Instance.SetPlayerHPBar(character.playerBaseData);
        // Nothing happens to a dead player who plays on.
        if (damage.damageType != EDamageType.DamageOnDeath) LifeChange.ShowCoins(character.playerBaseData, damage);
        if (action.isDeath) Clock.TimeScale = controller.PlaybackSpeed;
        ExecuteAllSubDA(() => FinishHandler(action));
    }
}
