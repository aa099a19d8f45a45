using System.Collections;
using Engine;

namespace ZarnGame;

/// <summary>Leaves the viewer a moment to read each number.</summary>
public class ReceiveDamageDAHandler_Replay : ClientDAHandlerBase_Replay<ReceiveDamageDA>
{
    private const float ReadingTime = 0.4f;

    protected override IEnumerator ExecuteDAInternal(ReceiveDamageDA action, ClientBattleControllerBase controller)
    {
        var (character, damage) = (controller.FindCharacter(action.playerIndex, this), action.finalDamage!);
        yield return null;
        if (action.shouldShowAnimation)
        {
            LifeChange.Show(action.playerIndex, character, damage);
            yield return new BattleUseWaitForSec(ReadingTime);
        }
        controller.RefreshInputs(EUIType.Info);
        DisplayerHandler.Instance.SetPlayerHPBar(character.playerBaseData);
        LifeChange.ShowHit(character.playerBaseData, damage);
        if (action.isDeath) Clock.TimeScale = controller.PlaybackSpeed;
        ExecuteAllSubDA(() => FinishHandler(action));
    }
}
