using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>Moves a hand from one point to another, accelerating, again and again. The three rectangles share parent and anchors.</summary>
[NeedsRect]
public class Tutorial_MovingHand : Tutorial_SubFunctionBase
{
    [Part] public RectTransform transStart = null!;
    [Part] public RectTransform transEnd = null!;
    [Part] public RectTransform transHand = null!;
    public float movingTime = 1;

    /// <summary>Set it in the inspector to start or stop the hand.</summary>
    public bool toggle;

    [NotCopied] private bool isPlay;
    [NotCopied] private float time;

    public override void RunFunctions(string param1, string param2, string param3, List<TutorialActionData> triggerActions)
    {
        base.RunFunctions(param1, param2, param3, triggerActions);
        Play();
    }

    public void Play()
    {
        isPlay = Object.Active = true;
        Place();
    }

    public void Pause() => isPlay = false;

    protected override void OnFrame()
    {
        if (toggle)
        {
            toggle = false;
            isPlay = !isPlay;
        }
        if (!isPlay) return;
        time += Clock.FrameTime;
        if (time > movingTime) time = 0;
        Place();
    }

    private void Place() =>
        transHand.AnchoredPosition = Vector2.Lerp(transStart.AnchoredPosition, transEnd.AnchoredPosition, MathF.Pow(time / movingTime, 2));
}
