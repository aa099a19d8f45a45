/*
 * Reports the effect on its own object as finished a fixed time after the start, however long its
 * particles run.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Unseen;

/// <summary>An effect that is over after five seconds.</summary>
public class Explosion3DController : ItemControllerBase
{
    private const float Seconds = 5;

    protected override void OnStarted() => StartRoutine(End());

    private IEnumerator End()
    {
        var effect = GetComponent<ObjectEffectWithTrigger>();
        yield return Wait.Seconds(Seconds);
        // An object without such an effect just waits and reports nothing.
        if (effect != null) effect.OnFinish();
    }
}
