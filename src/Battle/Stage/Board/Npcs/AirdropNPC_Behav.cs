/*
 * Plays the crate's start animation on Init, and on a special notice brings it to the front, opens
 * it and reports back after a fixed time.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Battle;

/// <summary>A crate under a parachute: it lands, and opens when somebody takes it.</summary>
public class AirdropNPC_Behav : NPCBehaviourBaseByType<AirdropNPC>
{
    private const float OpeningTime = 1.33f;

    public ObjectEffectWithTrigger? trigger;

    /// <summary>
    /// The names double as animator triggers; Play silently ignores a name that the animator lacks.
    /// </summary>
    public enum AnimClipName
    {
        Start = 0,
        Active = 1,
    }

    public override void Init() => Play($"{AnimClipName.Start}");

    public override void NotifyNPC_Special(NPCNotifyDA da, Action? onFinishCallback)
    {
        base.NotifyNPC_Special(da, onFinishCallback);
        SetLayer(SortingLayerNames.FrontObjectLayer);
        Play($"{AnimClipName.Active}");
        StartRoutine(FinishWhenOpen(onFinishCallback));
    }

    public void SetLayer(SortingLayerNames layer)
    {
        if (meshRenderer != null) meshRenderer.SortingLayer = $"{layer}";
        else Log.Error("No mesh renderer");
    }

    private IEnumerator FinishWhenOpen(Action? onFinishCallback)
    {
        // The wait doesn't follow the animation, so OpeningTime has to match the clip's length.
        yield return Wait.Seconds(OpeningTime);
        onFinishCallback?.Invoke();
        SetLayer(SortingLayerNames.BackObjectLayer);
    }
}
