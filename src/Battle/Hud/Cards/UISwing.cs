using System.Collections;
using Engine;

namespace ZarnGame.Battle;

/// <summary>Rocks its object to draw the player's eye. Nothing else may rotate that object.</summary>
public class UISwing : Component
{
    /// <summary>Degrees to each side.</summary>
    public float angle = 6;

    /// <summary>Seconds of one swing to both sides and back.</summary>
    public float singleTime = 0.6f;

    /// <summary>Seconds until it rests again.</summary>
    public float totalTime = 1.8f;
    public Ease leaveCenterCurveType = Ease.SineOut;
    public Ease backToCenterCurveType = Ease.SineIn;
    [NotCopied] private float originAngle;
    [NotCopied] private bool isSwing;
    [NotCopied] private Tween? quarterTurn;

    public void Swing()
    {
        if (isSwing) return;
        StopAllRoutines();
        originAngle = Transform.LocalEulerAngles.Z;
        isSwing = true;
        EventSystem<UICardAnimEvent>.Instance.RegisterListener(OnCardAnimEvent);
        Turn(0);
        StartRoutine(StopLater());
    }

    public void StopSwing()
    {
        if (!isSwing) return;
        isSwing = false;
        EventSystem<UICardAnimEvent>.Instance.UnregisterListener(OnCardAnimEvent);
        quarterTurn?.Kill();
        Transform.LocalEulerAngles = Transform.LocalEulerAngles with { Z = originAngle };
    }

    protected override void OnDisabled() => StopSwing();

    private void OnCardAnimEvent(UICardAnimEvent content)
    {
        if (content.IsCancelAnim) StopSwing();
    }

    /// <summary>Out, back, out on the other side, back; then anew.</summary>
    private void Turn(int quarter)
    {
        var isBack = quarter % 2 == 1;
        var aside = isBack ? 0 : quarter == 0 ? angle : -angle;
        quarterTurn = Transform.TweenLocalRotation(new(0, 0, originAngle + aside), singleTime / 4)
            .SetEase(isBack ? backToCenterCurveType : leaveCenterCurveType)
            .Then(() => Turn((quarter + 1) % 4));
    }

    private IEnumerator StopLater()
    {
        yield return Wait.Seconds(totalTime);
        StopSwing();
    }
}
