using System.Collections;
using System.Numerics;
using Engine;

namespace ZarnGame.Unseen;

/// <summary>The first form of the hand: a fan of fixed size with hand cards only. Battles use <see cref="HandPanel_V3"/>.</summary>
public class HandPanel : EarlierHandPanel
{
    /// <summary>How a played card covers its way: from 0 to <see cref="moveMax"/>, over the time 0 to <see cref="moveTimeMax"/>.</summary>
    [Part] public Curve moveCurve = null!;
    public float moveMax = 1;
    public float moveTimeMax = 1;

    /// <summary>Seconds.</summary>
    public float moveAnimTime = 1;

    public void RefreshHand(IEnumerable<AbstractZarnCardBase> hand)
    {
        handCalculator.CalculateHand(GameDefinitions.Instance.BATTLE_MAX_HAND_CARDS);
        CalculateCards(hand);
        foreach (var (place, widget) in currentHandCards.Values.Index())
        {
            // The card in use leaves a gap.
            if (widget != Panel.currentUsingCard) Place(widget, place, fadesIn: widget.card is { isFromDeck: false });
        }
    }

    protected override IEnumerator Throw(MovingBattleCard card, Vector3 target)
    {
        var start = card.Transform.Position;
        card.Trigger_Using(true);
        for (var time = 0f; time < moveAnimTime && card != null;)
        {
            time += Clock.FrameTime;
            card.Transform.Position = start + (moveCurve.At(time / moveAnimTime * moveTimeMax) / moveMax * (target - start));
            yield return null;
        }
    }
}
