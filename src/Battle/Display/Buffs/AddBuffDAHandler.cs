/*
 * Refreshes the panel for a new buff, plays what belongs to special kinds of it and then draws it
 * on the token. A vehicle first gets a teleport effect and a second's wait, a TacticCenterBuff its
 * attack gain as a number over the head. The coroutine ends before the action does.
 */
using System.Collections;

namespace ZarnGame.Battle;

/// <summary>A player gets a buff; some are seen on their token.</summary>
public class AddBuffDAHandler : ClientDAHandlerBase<AddBuffDA>
{
    private const float BoardingTime = 1;
    private const float GainTime = 1.2f;

    protected override IEnumerator ExecuteDAInternal(AddBuffDA action, ClientBattleControllerBase controller)
    {
        yield return null;
        controller.RefreshInputs(EUIType.Dice | EUIType.Info);
        var character = controller.FindCharacter(action.playerIndex, this);
        if (action.buff is VehicleBuff && GameDefinitions.Instance.SHOW_POSSESS_BUFF)
        {
            TeleportEffect.ShowAt(character);
            yield return new BattleUseWaitForSec(BoardingTime);
            if (character.diceStep is { } badge && badge != null) badge.Refresh(character.playerBaseData);
        }
        if (action.buff is TacticCenterBuff { gain: var attack })
        {
            DisplayerHandler.Instance.ShowValue(action.playerIndex, attack, GainTime, character.headPos.Position, EWordType.Attack);
            yield return new BattleUseWaitForSec(GainTime);
        }
        // ShowBuff gets the finish as its callback, so the action stays open until that is called.
        character.ShowBuff(action.buffId, action.buff, () => FinishHandler(action));
    }
}
