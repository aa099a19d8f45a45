using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>A row of a watched player's cards. They overlap when the row is too short for them.</summary>
[NeedsRect]
public abstract class SpectatorHandPanel : Component
{
    private const float Gap = 6;

    [Part] public SpectatorCard cardPattern = null!;

    [NotCopied] private readonly List<SpectatorCard> pool = [];

    public IEnumerable<SpectatorCard> currentCards => pool.Where(static widget => widget.Object.Active);

    public void RefreshHand(PlayerBase player)
    {
        var cards = CardsOf(player);
        pool.Fill(cardPattern, cards, (widget, card) => widget.SetData(player, card, EBattleCard1Type.Hand));
        var width = cardPattern.Object.Rect.Width;
        var step = Math.Min(width + Gap, (Object.Rect.Width - width) / Math.Max(1, cards.Count - 1));
        foreach (var (index, widget) in currentCards.Index()) widget.Object.Rect.AnchoredPosition = new((index - ((cards.Count - 1) / 2f)) * step, 0);
    }

    /// <summary>Where a played card starts its flight.</summary>
    public virtual Vector3 PlaceOf(AbstractZarnCardBase played) => Transform.Position;

    protected abstract List<AbstractZarnCardBase> CardsOf(PlayerBase player);
}
