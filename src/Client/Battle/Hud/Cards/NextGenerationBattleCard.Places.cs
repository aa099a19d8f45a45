using System.Numerics;
using Engine;

namespace ZarnGame.Client;

// Where the card stands and how it gets there.
public partial class NextGenerationBattleCard
{
    /// <summary>Flies the card to its place when the hand is dealt.</summary>
    [NotCopied] private CardDealerAgent? _cardDealer;

    /// <summary>Seconds in which the hand closes when a card has left it.</summary>
    private const float CloseTime = 0.2f;

    [NotCopied] private UISwing? uiSwing;

    public override void SavePosAndAng(Vector3 position, Vector3 angles)
    {
        base.SavePosAndAng(position, angles);
        if (_cardDealer != null) _cardDealer.SetTargetPos(position);
    }

    public override void ResetPosition()
    {
        base.ResetPosition();
        Transform.LocalPosition = GetTagetPos();
        Transform.LocalEulerAngles = _savedAng;
    }

    /// <summary>Turns as its place in the fan asks, and slides there unless it is dealt.</summary>
    public void TakePlace(bool isDealt)
    {
        Object.KillTweens();
        Transform.TweenLocalRotation(_savedAng, CloseTime);
        if (isDealt)
        {
            SetUpCardDealType();
            return;
        }
        Transform.TweenLocalPosition(GetTagetPos(), CloseTime).Then(KnowPlace);
        // A deal that was cut short leaves the card enlarged.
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

    public void SetUpCardDealType()
    {
        if (_cardDealer != null) _cardDealer.ApplyDealType();
    }

    /// <summary>Draws the player's eye to the card.</summary>
    public void Swing()
    {
        if (uiSwing == null) uiSwing = GetComponent<UISwing>();
        if (uiSwing != null) uiSwing.Swing();
    }

    /// <summary>The card has been seen to come: from the next dealing on it moves up with the others.</summary>
    private void KnowPlace()
    {
        if (_cardDealer != null) _cardDealer.OnLineUpEnd();
    }

    /// <summary>The card comes into the hand anew: it is shown one by one, not moved up with the others.</summary>
    private void DealAsGained()
    {
        if (_cardDealer != null) _cardDealer.DealType = DealCardType.Emphasize;
    }
}
