using Engine;

namespace ZarnGame.Unseen;

/// <summary>Fades in while the pointer is held on another object, and out when it is let go.</summary>
public class HoldToShowObject : Component
{
    private const float FadeTime = 0.15f;

    /// <summary>On the object that is held.</summary>
    public MouseEventCallBack? callback;
    [Part] public CanvasGroup look = null!;
    /// <summary>Seconds until a press is a hold.</summary>
    public float time = 0.1f;

    public void Init()
    {
        if (callback != null) callback.InitHoldCallBack(time, FadeIn, FadeOut, null, needClickDelay: true);
    }

    public void FadeIn() => Fade(1);

    public void FadeOut() => Fade(0);

    protected override void OnCreated()
    {
        look.Alpha = 0;
        Init();
    }

    private void Fade(float alpha)
    {
        look.Object.KillTweens();
        look.TweenAlpha(alpha, FadeTime);
    }
}
