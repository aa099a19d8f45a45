/*
 * Waits out a delay, then shows the arrow's image and stretches the object from a fixed start
 * height to the height it had when it was enabled. The trigger actions follow once that height is
 * reached.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>Grows an arrow after the delay that the first parameter gives, then runs the trigger actions.</summary>
[NeedsRect]
public class Tutorial_HintArrow : Tutorial_SubFunctionBase
{
    private const float StartHeight = 60;
    private const float GrowSeconds = 0.2f;

    [Part] public Image image = null!;

    [NotCopied] private float oriHeight;

    public override void RunFunctions(string param1, string param2, string param3, List<TutorialActionData> triggerActions)
    {
        base.RunFunctions(param1, param2, param3, triggerActions);
        // A parameter that gives no number means no delay.
        StartRoutine(Grow(TutorialActions.Decimal(param1) ?? 0));
    }

    protected override void OnEnabled()
    {
        oriHeight = Object.Rect.Height;
        image.Object.Active = false;
    }

    private IEnumerator Grow(float delay)
    {
        yield return Wait.Seconds(delay);
        image.Object.Active = true;
        for (var time = 0f; time < GrowSeconds; time += Clock.FrameTime)
        {
            Object.Rect.Height = float.Lerp(StartHeight, oriHeight, time / GrowSeconds);
            yield return Wait.NextFrame;
        }
        // The loop's last step still has a time below GrowSeconds and so falls short of the full
        // height.
        Object.Rect.Height = oriHeight;
        TriggerActions();
    }
}
