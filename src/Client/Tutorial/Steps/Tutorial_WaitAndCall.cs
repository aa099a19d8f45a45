using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>Waits in game time from when the present screen can be seen, then runs the trigger actions and finishes.</summary>
public class Tutorial_WaitAndCall : Tutorial_SubFunctionBase
{
    public float waitTime;

    public override void RunFunctions(string param1, string param2, string param3, List<TutorialActionData> triggerActions)
    {
        base.RunFunctions(param1, param2, param3, triggerActions);
        StartRoutine(WaitAndCall());
    }

    private IEnumerator WaitAndCall()
    {
        // The window still shows the screen before the one that this leaf is about.
        while (Object.World.Picture.HeldUntil > Clock.RealTime) yield return null;
        yield return Wait.Seconds(waitTime);
        TriggerActions();
        Finish(callFinishAction: true);
    }
}
