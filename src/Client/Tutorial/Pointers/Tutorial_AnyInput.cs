using Engine;

namespace ZarnGame.Client;

/// <summary>
/// Runs the trigger actions and finishes at Escape, or at a press of a mouse button once the player has had time to notice the leaf. The click still reaches
/// what it hits; an earlier one that leads to another screen ends the leaf without its actions, so that it comes back.
/// </summary>
public class Tutorial_AnyInput : Tutorial_SubFunctionBase
{
    private const double SecondsToNotice = 0.7;

    [NotCopied] private (long Frame, double Time)? start;

    public override void RunFunctions(string param1, string param2, string param3, List<TutorialActionData> triggerActions)
    {
        base.RunFunctions(param1, param2, param3, triggerActions);
        start = (Clock.FrameCount, Clock.RealTime);
    }

    /// <summary>Late, so that the screens still find a leaf running and don't take the same Escape for "back".</summary>
    protected override void OnLateFrame()
    {
        if (start is not var (frame, time) || Clock.FrameCount <= frame) return;
        var input = Object.World.Input;
        var isNoticed = Clock.RealTime - time >= SecondsToNotice;
        if (!(input.WentDown(Key.Escape) || (isNoticed && (input.PointerDown || input.SecondaryDown)))) return;
        start = null;
        TriggerActions();
        Finish(callFinishAction: true);
    }
}
