using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>Shows new cards one after the other, large and beside the hand, before they take their places. Only it knows which are still to come.</summary>
public class GetCardEmphasizeTweener : Component
{
    /// <summary>Seconds on the way from the deck.</summary>
    public float _moveTime = 1;
    [Part] public Transform _targetPos = null!;
    public float _scaleTime = 1;
    public Vector3 _targetScale = new(2);

    /// <summary>Seconds for which a card can be read.</summary>
    public float restTime = 0.5f;

    /// <summary>The first one is being shown.</summary>
    [NotCopied] private readonly List<NextGenerationBattleCard> queue = [];

    /// <summary>The card isn't the hand's to move yet.</summary>
    public bool Holds(NextGenerationBattleCard card) => queue.Contains(card);

    public void Deal(IEnumerable<NextGenerationBattleCard> cards)
    {
        var isBusy = queue.Count > 0;
        queue.AddRange(cards.Where(card => !Holds(card)));
        if (!isBusy) ShowNext();
    }

    /// <summary>The card has left the hand, or has been taken up by the player.</summary>
    public void LetGo(NextGenerationBattleCard card)
    {
        var isShown = queue.FirstOrDefault() == card;
        if (!queue.Remove(card)) return;
        card.Object.KillTweens();
        if (isShown) ShowNext();
    }

    private void ShowNext()
    {
        if (queue.FirstOrDefault() is not { } card) return;
        card.Object.KillTweens();
        card.Transform.SetAsLastSibling();
        card.Transform.TweenLocalRotation(Vector3.Zero, _moveTime);
        new Sequence()
            .Join(card.Transform.TweenPosition(_targetPos.Position, _moveTime))
            .Join(card.Transform.TweenScale(_targetScale, _scaleTime))
            .AppendPause(restTime)
            .AppendCall(() => Finish(card))
            .SetOwner(card.Object);
    }

    private void Finish(NextGenerationBattleCard card)
    {
        LetGo(card);
        card.TakePlace();
    }
}
