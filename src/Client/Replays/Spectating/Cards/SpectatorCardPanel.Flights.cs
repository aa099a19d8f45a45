/*
 * Animates played cards, used skills and gained cards over the panel. The public routines put a
 * flying object on flightLayer, move it in stages, and destroy it in a finally block, which also
 * runs when the routine is ended early; SkillCardReadyAnimation moves the panel's own icon
 * instead. Places on the stage are first turned into canvas positions by OnCanvas. Tween times
 * pass through Seconds, so they follow the battle's animation speed.
 */
using System.Collections;
using System.Numerics;
using Engine;

namespace ZarnGame.Client;

// Animations that the battle waits for. They run in the handler's routine, so they end with their battle and take their flying object along.
public partial class SpectatorCardPanel
{
    [Part] public BattleCardForAnimation battleCardForAnimationPre = null!;
    public float moveAnimTime = 0.6f;
    /// <summary>
    /// Divides the size of a flying object on its way and multiplies it again at the target; also
    /// the size from which a ready skill's icon shrinks back.
    /// </summary>
    public float targetSwellRatio = 2;
    public float Card_FadeOutTime = 0.25f;
    public float Card_FlyTime = 0.33f;
    public float Card_AfterFlyAboveHead_Delay = 0.5f;
    public float Card_AfterFlyToCenterOfScreen_Delay = 0.7f;

    /// <summary>The card shows itself in the middle of the screen, then flies to its target.</summary>
    public IEnumerator UseCardAnimtion(PlayCardDA play)
    {
        var card = MakeFlyingCard(play.playCard, handPanel.PlaceOf(play.playCard));
        try
        {
            yield return ShowInMiddle(card);
            yield return FlyToTarget(card, card.container!.GetComponent<CanvasGroup>()!, TargetOf(play.playCard, play.input));
        }
        finally
        {
            if (card != null) Destroy(card.Object);
        }
    }

    public IEnumerator UseSkillAnimation(UseActiveSkillDA use)
    {
        // A copy flies, so the panel's own icon stays in its place.
        var icon = SceneObject.Instantiate(skillCard, flightLayer);
        icon.Transform.Position = skillCard.Transform.Position;
        try
        {
            yield return FlyToTarget(icon, icon.GetComponent<CanvasGroup>()!, TargetOf(use.playCard, use.input));
        }
        finally
        {
            if (icon != null) Destroy(icon.Object);
        }
    }

    /// <summary>The skill's icon jumps if it has just become ready.</summary>
    public IEnumerator SkillCardReadyAnimation()
    {
        // Has to be worked out before Refresh brings the panel up to date. The refresh itself
        // happens even if there is nothing to animate.
        var isNews = player.activeSkillCard.IsSkillUsable && !isSkillShownReady;
        Refresh();
        if (!isNews) yield break;
        AudioManager.Instance.PlaySound("UltFlyin");
        var icon = skillCard.container!.Transform;
        // The icon is enlarged at once and then eases back to 1, and the wait lasts exactly as
        // long as that tween.
        icon.LocalScale = new(targetSwellRatio);
        icon.TweenScale(1, Seconds(moveAnimTime)).SetEase(Ease.BackOut);
        yield return Wait.Seconds(Seconds(moveAnimTime));
    }

    /// <summary>The card rises over the hero's head, shows itself, and joins the found cards.</summary>
    public IEnumerator GainCard(AbstractZarnCardBase gained, BattleCharacter character)
    {
        var card = MakeFlyingCard(gained, OnCanvas(character.Transform));
        try
        {
            yield return Fly(card, OnCanvas(character.headPos), Card_FlyTime);
            yield return new BattleUseWaitForSec(Card_AfterFlyAboveHead_Delay);
            yield return ShowInMiddle(card);
            // Not waited for, so the card shrinks while it flies; both take Card_FlyTime.
            card.Transform.TweenScale(0.4f, Seconds(Card_FlyTime));
            yield return Fly(card, slotCardDeckPanel.slotDeckTopCard.Transform.Position, Card_FlyTime);
        }
        finally
        {
            if (card != null) Destroy(card.Object);
        }
        // Stands after the finally block, so it runs only when the flight has been completed, not
        // when it is broken off.
        Refresh();
    }

    /// <summary>
    /// At a speed of 2, the 0.6 seconds of moveAnimTime become 0.3.
    /// </summary>
    private static float Seconds(float atNormalSpeed) => atNormalSpeed / ClientBattleControllerBase.BattleAnimSpeed;

    /// <summary>
    /// The tween starts with the call itself; the returned wait has the same length, and the caller
    /// must yield it to stay in step.
    /// </summary>
    private static Wait Fly(Component flyer, Vector3 to, float seconds)
    {
        flyer.Transform.TweenPosition(to, Seconds(seconds)).SetEase(Ease.CubicInOut);
        return Wait.Seconds(Seconds(seconds));
    }

    private IEnumerator ShowInMiddle(BattleCardForAnimation card)
    {
        card.TriggerNormal();
        yield return Fly(card, flightLayer.Position, Card_FlyTime);
        yield return new BattleUseWaitForSec(Card_AfterFlyToCenterOfScreen_Delay);
    }

    private IEnumerator FlyToTarget(Component flyer, CanvasGroup look, Vector3 target)
    {
        // With a ratio of 2, an object of scale 1 shrinks to 0.5 in flight, then swells back to 1
        // while it fades out.
        var size = flyer.Transform.LocalScale / targetSwellRatio;
        flyer.Transform.TweenScale(size, Seconds(moveAnimTime));
        yield return Fly(flyer, target, moveAnimTime);
        flyer.Transform.TweenScale(size * targetSwellRatio, Seconds(Card_FadeOutTime));
        look.TweenAlpha(0, Seconds(Card_FadeOutTime));
        yield return Wait.Seconds(Seconds(Card_FadeOutTime));
    }

    private BattleCardForAnimation MakeFlyingCard(AbstractZarnCardBase shown, Vector3 from)
    {
        var card = SceneObject.Instantiate(battleCardForAnimationPre, flightLayer);
        card.Object.Active = true;
        card.SetData(player, shown, EBattleCard1Type.Animation);
        card.generalCard.cardNameText!.Object.Active = true;
        // Too small to be read on a card of this size.
        card.generalCard.HideLevel();
        card.ShowCard_GlobalPos(from);
        return card;
    }

    /// <summary>The wonder or slot that a card is aimed at; its caster if it has neither.</summary>
    private Vector3 TargetOf(AbstractZarnCardBase card, UsingCardInput input)
    {
        // A wonder that can't be found falls through to the slot, and a slot that can't be found
        // falls through to the caster.
        if (card.GetDistance().rule == EDistanceRule.Wonders && battle.getSundry(input.otherParam1) is { } wonder) return OnCanvas(wonder.Transform);
        if (battle.GetDisplaySlot(input.targetSlot.x, input.targetSlot.y) is { } slot) return OnCanvas(slot.Transform);
        return OnCanvas(battle.FindCharacter(player.playerIndex).Transform);
    }

    /// <summary>
    /// A place that can't be put on the canvas is replaced by the position of the flight layer, so
    /// a flight always has an end.
    /// </summary>
    private Vector3 OnCanvas(Transform onStage) => StagePlaces.TryGetOnCanvas(onStage.Position, out var place) ? place : flightLayer.Position;
}
