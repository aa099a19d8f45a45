/*
 * Turns the current player's direction into one of four throw animations, and hands the callback
 * to the trigger object, or runs it at once if no throw can be shown.
 */
namespace ZarnGame.Battle;

/// <summary>A spring that throws a passing player onwards.</summary>
public class SpringNPC_Behav : NPCBehaviourBaseByType<SpringNPC>
{
    /// <summary>Reports the throw's end.</summary>
    public ObjectEffectWithTrigger? trigger;

    public enum AnimTrigger
    {
        None = 0,
        FireUpLeft = 1,
        FireUpRight = 2,
        FireDownLeft = 3,
        FireDownRight = 4,
    }

    public override void NotifyNPC_Special(NPCNotifyDA da, Action? onFinishCallback)
    {
        var way = ClientBattleControllerBase.Instance?.runtimeModel.getCurrentPlayer()?.currentDirection;
        // A reversed spring needs the mirrored direction to throw the right way on screen. Without
        // a battle or player the result is None.
        var throws = (IsReversed ? way?.GetHorizonMirrorDirection() : way) switch
        {
            EDirection.Down => AnimTrigger.FireDownLeft,
            EDirection.Left => AnimTrigger.FireUpLeft,
            EDirection.Right => AnimTrigger.FireDownRight,
            EDirection.Up => AnimTrigger.FireUpRight,
            _ => AnimTrigger.None,
        };
        // Nothing would report an end in these cases, and the callback would never come.
        if (throws == AnimTrigger.None || animator == null || trigger == null)
        {
            onFinishCallback?.Invoke();
            return;
        }
        trigger.OnFinishDelegate = onFinishCallback;
        Play($"{throws}");
    }
}
