/*
 * Takes a buff off the token, undoes the pose or vehicle that came with it, and then refreshes the
 * panel and the dice badge. Only the first case that fits runs, and a buff that fits none just
 * loses its sign. Getting out of a vehicle is the one case that takes time, and the action
 * finishes after it.
 */
using System.Collections;

namespace ZarnGame.Battle;

/// <summary>A buff is over, and with it what it did to the player's token.</summary>
public class RemoveBuffDAHandler : ClientDAHandlerBase<RemoveBuffDA>
{
    private const float ExitTime = 1;

    protected override IEnumerator ExecuteDAInternal(RemoveBuffDA action, ClientBattleControllerBase controller)
    {
        var character = controller.FindCharacter(action.playerIndex, this);
        character.HideBuff(action.buffId);
        switch (action.buff)
        {
            case { BuffType: EBuffType.Freeze }:
                // The frozen pose stays as long as the carrier still reports a freeze.
                if (!character.playerBaseData.buffCarrier.IsFreezeMoving()) character.SetAnimDisFreeze();
                break;
            case { BuffType: EBuffType.SleepWalk }:
                character.SetAnimDisSleepWalk();
                break;
            case { BuffType: EBuffType.ControlRelated }:
                character.SetAnimNormalWalk();
                break;
            // While a CarBuff is left on the token, the vehicle stays. GetOut relies on the test
            // for null here.
            case VehicleBuff when character.currentVehicle != null && !character.HasBuff(static buff => buff is CarBuff):
                yield return GetOut(character);
                break;
        }
        controller.RefreshInputs(EUIType.Dice | EUIType.Info);
        if (action.buff is VehicleBuff && character.diceStep is { } badge && badge != null) badge.Refresh(character.playerBaseData);
        FinishHandler(action);
    }

    private static IEnumerator GetOut(BattleCharacter character)
    {
        character.ActivateRoleTokenAccessory(false);
        character.currentVehicle!.RemoveGameObj(null);
        // Cleared so that removing another vehicle buff doesn't come here again.
        character.currentVehicle = null;
        yield return new BattleUseWaitForSec(ExitTime);
        TeleportEffect.ShowAt(character);
        yield return new BattleUseWaitForSec(ExitTime);
        character.HideOrShowCharacterRig(true);
    }
}
