using Engine;

namespace ZarnGame.Unseen;

/// <summary>Lays its units out in one row from its left edge. Nothing is scaled or wrapped.</summary>
[NeedsRect]
public class LineUpBar : Component
{
    /// <summary>Seconds.</summary>
    public float _lineUpTime = 0.5f;
    public float _spaceing = 10;
    [NotCopied] private readonly List<LineUpUnit> _units = [];
    [NotCopied] private CancellationTokenSource? _tweenCts;

    public RectTransform Rect => Object.Rect;

    /// <summary>Behind all units of the same or a lower priority.</summary>
    public void AddUnit(LineUpUnit unit) => _units.Insert(_units.FindLastIndex(other => other.CardPriority <= unit.CardPriority) + 1, unit);

    public void RemoveUnit(LineUpUnit unit) => _units.Remove(unit);

    public Task PlayLineUp()
    {
        var token = TaskUtil.RefreshToken(ref _tweenCts);
        var (min, size) = Rect.LocalRect;
        var left = min.X;
        var moves = new List<Task>();
        foreach (var unit in _units)
        {
            moves.Add(unit.PlayLineUp(new(left + (unit.Rect.Width / 2), min.Y + (size.Y / 2)), _lineUpTime, token));
            unit.Transform.SetAsLastSibling();
            left += unit.Rect.Width + _spaceing;
        }
        return Task.WhenAll(moves);
    }

    protected override void OnDestroyed() => TaskUtil.CancelToken(ref _tweenCts);
}
