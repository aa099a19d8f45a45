using Engine;

namespace ZarnGame.Unseen;

/// <summary>A card in the row of the <see cref="UIHandCardViewer"/>. A click selects it.</summary>
[NeedsRect]
public class BattleCardUIObj : UITaskButton
{
    [Part] public CardInfoDisplay _cardInfoDisplay = null!;

    /// <summary>Shown while the card can be used.</summary>
    [Part] public SceneObject _usableSet = null!;

    /// <summary>Names the view, not the card: it stays the same when the view is pooled and reused.</summary>
    [field: NotCopied]
    public Guid SerialId { get; set; } = Guid.NewGuid();

    public LineUpUnit LineUpUnit => GetComponent<LineUpUnit>()!;

    public virtual async Task SetCardInfo(CardInfo info)
    {
        await _cardInfoDisplay.SetUpDisplay(info);
        SetUseable(info.IsCanUse);
    }

    public virtual void SetUseable(bool isUsable) => _usableSet.Active = isUsable;
}
