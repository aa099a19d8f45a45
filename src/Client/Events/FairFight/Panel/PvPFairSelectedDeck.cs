/*
 * Extends the deck preview with a wider grid for an extra card, and with a tag on the promoted
 * one. SetDeck fills the cards and picks the grid, so it comes before the tag and before hiding
 * the first card, which both work on the cards it filled.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>A deck preview that has room for a ninth card, and marks the promoted one.</summary>
public class PvPFairSelectedDeck : DoubleNewSelectedDeck
{
    private static readonly GridShape ForNine = new(5, new(8, 28), new(1232, 712), new(0.575f), new(-28, -100));

    /// <summary>As the template has it.</summary>
    [NotCopied] private GridShape? usual;

    public override void SetDeck(
        PlayerDBEntity player, DeckDBEntity? deck, IReadOnlyDictionary<int, CardDBEntity> owned, IReadOnlySet<int>? banned = null, int slotCount = -1)
    {
        base.SetDeck(player, deck, owned, banned, slotCount);
        ShowPieces(false);

        var grid = cardPrefab.Transform.Parent!.Object.GetComponent<GridGroup>()!;
        var rect = grid.Object.Rect;
        // Recorded on the first call only, before the grid is changed; a later reading could take
        // the nine-card shape for the usual one.
        usual ??= new(grid.Columns, grid.Gap, rect.Size, rect.LocalScale, rect.AnchoredPosition);
        (grid.Columns, grid.Gap, rect.Size, rect.LocalScale, rect.AnchoredPosition) = slotCount > GameDefinitions.Instance.MAX_CARD_DECK ? ForNine : usual;
    }

    public void ShowSpecialTagForCard(int cardId)
    {
        charCard.ShowHideSpecialTag(charCard.cardID == cardId);
        // Each card is switched on or off, so a tag from an earlier deck doesn't linger.
        foreach (var card in cards) card.ShowHideSpecialTag(card.cardData?.id == cardId);
    }

    public void HideFirstCard()
    {
        if (cards.Count > 0) cards[0].SetData(null);
    }

    private sealed record GridShape(int Columns, Vector2 Gap, Vector2 Size, Vector3 Scale, Vector2 Position);
}
