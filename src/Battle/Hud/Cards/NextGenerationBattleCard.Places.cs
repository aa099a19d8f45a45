using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

// Where the card stands and how it gets there.
public partial class NextGenerationBattleCard
{
    /// <summary>Seconds in which the hand closes when a card has left it.</summary>
    private const float CloseTime = 0.2f;

    /// <summary>On the container, because the hand moves and rotates the card itself.</summary>
    public UISwing? uiSwing;

    public override void ResetPosition()
    {
        base.ResetPosition();
        Transform.LocalPosition = GetTagetPos();
        Transform.LocalEulerAngles = _savedAng;
    }

    /// <summary>Slides to its place in the fan and turns as that asks.</summary>
    public void TakePlace()
    {
        Object.KillTweens();
        Transform.TweenLocalRotation(_savedAng, CloseTime);
        Transform.TweenLocalPosition(GetTagetPos(), CloseTime);
        Transform.TweenScale(isKestrandeSelect ? enlargeWhenSelect : startingScale, CloseTime);
    }

    /// <summary>A selected card stands a little out of the fan, along its own upright.</summary>
    public Vector3 GetTagetPos()
    {
        if (!isKestrandeSelect) return _savedPos;
        var (sin, cos) = MathF.SinCos(_savedAng.Z * MathF.PI / 180);
        return _savedPos + new Vector3(-sin, cos, 0) * KESTRANDE_SELECT_DISTANCE;
    }

    public void DisplayIdleAnimation() => Fire(animTrigger_Idle);

    public void FadeOutArrow()
    {
        if (anim != null) anim.ResetTrigger(animTrigger_Idle);
        Fire("FadeOutArrow");
    }

    /// <summary>Draws the player's eye to the card.</summary>
    public void Swing()
    {
        if (uiSwing is { IsActiveAndEnabled: true }) uiSwing.Swing();
    }
}
