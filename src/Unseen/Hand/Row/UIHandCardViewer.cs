using Engine;

namespace ZarnGame.Unseen;

/// <summary>Shows a hand as a straight row and waits for a click on one of its cards. <see cref="UIHandCardController"/> drives it.</summary>
public class UIHandCardViewer : UISingleton<UIHandCardViewer>
{
    public enum UIHandCardState
    {
        Hide = 0,
        Show = 1,
        /// <summary>Shown, but no card can be chosen.</summary>
        Idle = 2,
    }

    [Part] public UIHandCardProvider _handCardProvider = null!;
    [Part] public LineUpBar _handCardLineBar = null!;
    [Part] public UIShowTweener _handCardPanel = null!;
    [Part] public CardInfoDisplay _nextCardDisplay = null!;
    public Text? _currentManaText;
    public Text? _nextManaText;
    [NotCopied] private readonly Dictionary<Guid, BattleCardUIObj> _currentCardUIs = [];
    [NotCopied] private CancellationTokenSource? _cardCts;
    [NotCopied] private UIHandCardState _currentState;
    [NotCopied] private Task _lineUpTask = Task.CompletedTask;

    public int CurrentMana { set => Write(_currentManaText, value); }

    public int NextMana { set => Write(_nextManaText, value); }

    public static Task<UIHandCardViewer?> GetInstance() => GetInstanceOn(UITransformReference.PanelCanvas);

    /// <summary>The card appears with the next line-up. A waiting choice is cancelled, because it doesn't offer the new card.</summary>
    /// <returns>The serial id of its view.</returns>
    public async Task<Guid> AddCard(CardInfo info)
    {
        TaskUtil.CancelToken(ref _cardCts);
        var view = _handCardProvider.CreateHandCard(info);
        _currentCardUIs.Add(view.SerialId, view);
        _handCardLineBar.AddUnit(view.LineUpUnit);
        await view.SetCardInfo(info);
        return view.SerialId;
    }

    /// <summary>Leaves a gap until the next line-up.</summary>
    public void RemoveCard(Guid serialId)
    {
        if (!_currentCardUIs.Remove(serialId, out var view)) return;
        view.Object.Active = false;
        _handCardProvider.ReuseCard(view);
        _handCardLineBar.RemoveUnit(view.LineUpUnit);
    }

    public void UpdateCardInfo(Guid serialId, CardInfo info)
    {
        if (_currentCardUIs.TryGetValue(serialId, out var view)) view.SetCardInfo(info).Forget();
    }

    public void SetNextCard(CardInfo info)
    {
        _nextCardDisplay.Object.Active = true;
        _nextCardDisplay.SetUpDisplay(info).Forget();
    }

    /// <returns>Completes when the row stands, or at once while the hand is hidden.</returns>
    public Task PlayLineUp()
    {
        _lineUpTask = _handCardLineBar.PlayLineUp();
        return _currentState is UIHandCardState.Hide ? Task.CompletedTask : _lineUpTask;
    }

    /// <returns>The serial id of the clicked view; <c>null</c> if the choice was cancelled.</returns>
    public async Task<Guid?> GetCard() =>
        await UIUtility.SelectObj(TaskUtil.RefreshToken(ref _cardCts), [.. _currentCardUIs.Values]) is BattleCardUIObj view ? view.SerialId : null;

    public Task SetState(UIHandCardState state)
    {
        if (state == _currentState) return Task.CompletedTask;
        _currentState = state;
        if (state is UIHandCardState.Idle) TaskUtil.CancelToken(ref _cardCts);
        return state is UIHandCardState.Hide ? Task.WhenAll(_handCardPanel.Hide(default), _lineUpTask) : _handCardPanel.Play(default);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        TaskUtil.CancelToken(ref _cardCts);
    }

    private static void Write(Text? text, int number)
    {
        if (text != null) text.Content = $"{number}";
    }
}
