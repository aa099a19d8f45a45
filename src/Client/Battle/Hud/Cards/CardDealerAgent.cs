using System.Numerics;
using Engine;

namespace ZarnGame.Client;

public enum DealCardType
{
    /// <summary>The card is shown by itself before it takes its place.</summary>
    Emphasize = 0,
    /// <summary>It moves up together with the others.</summary>
    Normal = 1,
}

/// <summary>Decides how a card flies to its new place when the hand is dealt.</summary>
public partial class CardDealerAgent : Component
{
    private const string LineUpCut = "LineUpCards";

    private static readonly WorldLocal<List<CardTweenPlayer>?> lineUpTasks = new();

    [NotCopied] public DealCardType DealType = DealCardType.Normal;
    [NotCopied] private CardTweenPlayer? _cardTweener;

    /// <summary>The cards that wait for the next line-up.</summary>
    private static List<CardTweenPlayer> _lineUpTasks
    {
        get
        {
            if (lineUpTasks.Value is not null) return lineUpTasks.Value;
            var cut = new EventCut();
            cut.PlayEvent += LineUpCutsTask;
            DummyCut.AddRealCut(LineUpCut, cut);
            return lineUpTasks.Value = [];
        }
    }

    /// <summary>On the same object.</summary>
    private CardTweenPlayer Tweener => _cardTweener != null ? _cardTweener : _cardTweener = GetComponent<CardTweenPlayer>()!;

    public void SetTargetPos(Vector3 position) => Tweener.SetTargetPos(position);

    /// <summary>Queues the card's flight for the next dealing.</summary>
    public void ApplyDealType()
    {
        _lineUpTasks.Remove(Tweener);
        if (DealType == DealCardType.Emphasize) GetCardEmphasizeManager.Instance.AddCardCut(Tweener);
        else _lineUpTasks.Add(Tweener);
    }

    /// <summary>All waiting cards take their places at the same time.</summary>
    public static Task LineUpCutsTask(CancellationToken cancel)
    {
        List<CardTweenPlayer> cards = [.. _lineUpTasks.Where(card => card != null)];
        _lineUpTasks.Clear();
        return Task.WhenAll(cards.Select(card => card.Play(cancel)));
    }

    public void OnLineUpEnd() => DealType = DealCardType.Normal;

    protected override void OnCreated() => Tweener.OnPlayed += OnLineUpEnd;

    protected override void OnDestroyed()
    {
        Tweener.OnPlayed -= OnLineUpEnd;
        _lineUpTasks.Remove(Tweener);
    }
}
