using Engine;

namespace ZarnGame.Battle;

/// <summary>Fills the list of the found cards that wait behind the playable one.</summary>
public static class SlotDeckList
{
    /// <param name="countText">Says how many cards got no widget.</param>
    public static void Show(List<BattleCard> widgets, Text? countText, PlayerBase? player, IReadOnlyList<AbstractZarnCardBase> cards)
    {
        foreach (var (index, widget) in widgets.Index())
        {
            var card = cards.ElementAtOrDefault(index);
            widget.SetData(card is null ? null : player, card, card is null ? EBattleCard1Type.None : EBattleCard1Type.SlotDeckDeckCard);
            if (card is null) widget.HideCard();
            else widget.ShowCard();
        }
        if (countText != null) countText.Content = cards.Count > widgets.Count ? $"+{cards.Count - widgets.Count}" : "";
    }
}
