using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>A card that only flies: it appears somewhere, moves, and fades out.</summary>
public class BattleCardForAnimation : BattleCardBehaviourBase
{
    [Part] public GeneralCard generalCard = null!;

    [NotCopied] private Action<BattleCardForAnimation>? OnFinish_FadeOut;

    public override void SetData(PlayerBase? player, AbstractZarnCardBase? card, EBattleCard1Type runtimeType, bool useSecretCardBack = false)
    {
        base.SetData(player, card, runtimeType);
        if (card is not { cardBaseExcel: { } row }) return;

        generalCard.InitBasicImage(row);
        generalCard.InitDecoration(row.id, card.cardLevelExcel?.cardLevel ?? 1, showCardFuncTypeIcon: true, showName: false, showLevel: true, false);
    }

    public void ShowCard_GlobalPos(Vector3 originPosition)
    {
        Transform.Position = originPosition;
        ShowUpright();
    }

    public void ShowCard_LocalPos(Vector3 originPosition)
    {
        Transform.LocalPosition = originPosition;
        ShowUpright();
    }

    /// <param name="pos">In the world.</param>
    /// <param name="ang">Local Euler angles.</param>
    public void MoveTo(Vector3 pos, Vector3 ang, float animTime)
    {
        Transform.TweenPosition(pos, animTime);
        Transform.TweenLocalRotation(ang, animTime);
    }

    /// <param name="onFinish">Called once, when the card can't be seen any more.</param>
    public void FadeOut(Action<BattleCardForAnimation>? onFinish)
    {
        Object.KillTweens();
        Transform.LocalRotation = Quaternion.Identity;
        OnFinish_FadeOut = onFinish;
        Fire("FadeOut");
    }

    /// <summary>Called by the fade-out clip.</summary>
    public void OnFinishFadeOut()
    {
        var call = OnFinish_FadeOut;
        OnFinish_FadeOut = null;
        call?.Invoke(this);
    }

    /// <summary>Grows to its full size.</summary>
    public void TriggerNormal() => Fire("Normal");

    private void ShowUpright()
    {
        Transform.LocalRotation = Quaternion.Identity;
        ShowCard();
    }
}
