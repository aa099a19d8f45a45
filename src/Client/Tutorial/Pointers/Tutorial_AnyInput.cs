using Engine;

namespace ZarnGame.Client;

/// <summary>Runs the trigger actions and finishes at the next press of a mouse button or Escape. The click still reaches what it hits.</summary>
public class Tutorial_AnyInput : Tutorial_SubFunctionBase
{
    [NotCopied] private long? startFrame;

    public override void RunFunctions(string param1, string param2, string param3, List<TutorialActionData> triggerActions)
    {
        base.RunFunctions(param1, param2, param3, triggerActions);
        startFrame = Clock.FrameCount;
    }

    /// <summary>Late, so that the screens still find a leaf running and don't take the same Escape for "back".</summary>
    protected override void OnLateFrame()
    {
        var input = Object.World.Input;
        if (!(Clock.FrameCount > startFrame && (input.PointerDown || input.SecondaryDown || input.WentDown(Key.Escape)))) return;
        startFrame = null;
        TriggerActions();
        Finish(callFinishAction: true);
    }
}
