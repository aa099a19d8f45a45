using Engine;

namespace ZarnGame.Battle;

/// <summary>A card that another player plays: it appears, and goes by itself.</summary>
public class BattleUseCard : BattleCardBehaviourBase
{
    public GeneralCard? generalCard;
    [NotCopied] private Action<BattleUseCard>? OnFinish_FadeOut;

    public override void SetData(PlayerBase? player, AbstractZarnCardBase? card, EBattleCard1Type runtimeType, bool useSecretCardBack = false)
    {
        base.SetData(player, card, runtimeType);
        if (player is not null && card is not null) ShowFace(player, card, useSecretCardBack);
    }

    protected virtual void ShowFace(PlayerBase player, AbstractZarnCardBase card, bool useSecretCardBack)
    {
        if (generalCard == null || card.cardBaseExcel is not { } row) return;
        generalCard.InitBasicImage(row, useSecret: useSecretCardBack);
        var showCost = runtimeType is EBattleCard1Type.Hand or EBattleCard1Type.Deck;
        generalCard.InitDecoration(
            row.id, card.cardLevelExcel?.cardLevel ?? 1, showCardFuncTypeIcon: true, showName: !useSecretCardBack, showLevel: !useSecretCardBack,
            showCost, showCost ? (int)card.ManaOffset : 0);
    }

    /// <param name="useVer2">It appears in the middle of the screen; otherwise it comes from its player.</param>
    public void StartUseCardAnim(Action<BattleUseCard> onFinish, bool useVer2)
    {
        Object.KillTweens();
        OnFinish_FadeOut = onFinish;
        if (anim is not { IsActiveAndEnabled: true } animator || !animator.SetTrigger(useVer2 ? "PlayCardVer2" : "PlayCard")) OnAnimFinish_FadeOut();
    }

    /// <summary>The end of the animation calls it.</summary>
    public void OnAnimFinish_FadeOut()
    {
        var call = OnFinish_FadeOut;
        OnFinish_FadeOut = null;
        call?.Invoke(this);
    }

    /// <summary>Completes the pending callback if the card is removed before its animation ends.</summary>
    protected override void OnDisabled() => OnAnimFinish_FadeOut();
}
