/*
 * Sums frame time from zero at each entry and passes it on as a share of the state's length,
 * unclamped, so it can exceed 1.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>A state hook that reports the state's progress.</summary>
public class RigAnimationBahavior : StateHook
{
    private float timePassed;
    private CharacterAnimEventReciever? eventReciever;
    private bool getComponent;

    protected override void OnEnter(Animator animator, AnimatorStateInfo state) => timePassed = 0;

    protected override void OnUpdate(Animator animator, AnimatorStateInfo state)
    {
        timePassed += Clock.FrameTime;
        if (!getComponent)
        {
            // Set whether or not a receiver is found, so the lookup runs only once.
            getComponent = true;
            eventReciever = animator.GetComponent<CharacterAnimEventReciever>();
        }
        if (eventReciever != null) eventReciever.OnUpdateFunction(timePassed / state.Length);
    }
}
