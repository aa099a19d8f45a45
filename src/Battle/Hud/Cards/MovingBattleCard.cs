using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>A card widget that has a place in a hand, and can fly, fade in and fade out.</summary>
public abstract class MovingBattleCard : BattleCardBehaviourBase
{
    /// <summary>Catches the pointer.</summary>
    [Part] public Image raycastTarget = null!;
    public Text? controlIndexText;

    /// <summary>Seconds.</summary>
    public float time_MoveTo = 0.33f;

    /// <summary>The card's index in the fan, in the coming layout and in the present one.</summary>
    [NotCopied] public int nextSeq = -1;
    [NotCopied] public int currentSeq = -1;
    [NotCopied] protected Vector3 _savedPos;
    [NotCopied] protected Vector3 _savedAng;
    [NotCopied] private Action<MovingBattleCard>? OnFinish_FadeOut;

    public override void HideCard()
    {
        Fire("Disabled");
        base.HideCard();
    }

    public override void ShowCard()
    {
        base.ShowCard();
        Fire(animTrigger_Idle);
    }

    public override void SetRaycastTarget(bool takesHits) => raycastTarget.TakesHits = takesHits;

    public virtual void SavePosAndAng(Vector3 position, Vector3 angles)
    {
        _savedPos = position;
        _savedAng = angles;
    }

    public void ShowCard_GlobalPos(Vector3 position)
    {
        Transform.Position = position;
        Transform.LocalRotation = Quaternion.Identity;
        ShowCard();
    }

    public void ShowCard_LocalPos(Vector3 position)
    {
        Transform.LocalPosition = position;
        Transform.LocalRotation = Quaternion.Identity;
        ShowCard();
    }

    /// <param name="moveTime">0 means <see cref="time_MoveTo"/>.</param>
    public void MoveTo(Vector3 position, Vector3 angles, float moveTime = 0)
    {
        if (moveTime <= 0) moveTime = time_MoveTo;
        Transform.TweenPosition(position, moveTime);
        Transform.TweenLocalRotation(angles, moveTime);
    }

    public void FadeIn(Vector3 position, Vector3 angles)
    {
        Transform.Position = position;
        Transform.EulerAngles = angles;
        Fire("FadeIn");
    }

    public void FadeOut(Action<MovingBattleCard>? onFinish)
    {
        Object.KillTweens();
        Transform.LocalRotation = Quaternion.Identity;
        OnFinish_FadeOut = onFinish;
        Fire("FadeOut");
    }

    /// <summary>Called by the last event of the fade-out clip.</summary>
    public void OnAnimFinish_FadeOut() => OnFinish_FadeOut?.Invoke(this);
}
