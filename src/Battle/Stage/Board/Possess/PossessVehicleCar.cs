/*
 * Animates a car through animator triggers: a start clip on arrival, then a front or back clip for
 * each moving direction.
 */
using System.Collections;

namespace ZarnGame.Battle;

public class PossessVehicleCar : PossessVehicleBase
{
    private const float StartTime = .4f;

    public enum AnimClip
    {
        Start = 0,
        Front = 1,
        Back = 2,
    }

    public override void Active(Action? finishCallback)
    {
        PlayAnim(AnimClip.Start);
        // The callback waits for StartTime, not for the animator, so a longer start clip needs a
        // larger constant.
        StartRoutine(CallWhenStarted(finishCallback));
    }

    public void PlayAnim(AnimClip clip)
    {
        // The member's name is the trigger, so renaming one in AnimClip changes what the animator
        // receives.
        if (animator != null) animator.SetTrigger($"{clip}");
    }

    public override void PlayMovingAnim(EDirection direction)
    {
        currentDirection = direction;
        // Two reversals cancel out: a mirrored direction on a reversed vehicle gives no flip.
        if (rigBillboard != null) rigBillboard.isFlip = GetNeededToFlip(direction) != IsReversed;
        PlayAnim(GetIsAnimFaceFront(direction) ? AnimClip.Front : AnimClip.Back);
    }

    private static IEnumerator CallWhenStarted(Action? finishCallback)
    {
        yield return new BattleUseWaitForSec(StartTime);
        finishCallback?.Invoke();
    }
}
