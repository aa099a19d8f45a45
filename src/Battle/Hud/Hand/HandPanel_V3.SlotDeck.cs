using Engine;

namespace ZarnGame.Battle;

// The cards found on the board, and the view that lists them.
public partial class HandPanel_V3
{
    /// <summary>The button that opens the list.</summary>
    public SceneObject? magnifierAndSlotPanel;

    /// <summary>The list.</summary>
    public SceneObject? slotDeckObj;
    public List<BattleCard> slotDeckCards = [];

    /// <summary>How many more there are than the list shows.</summary>
    public Text? countText;

    public void OnClick_Toggle_SlotDeckDetail() => OnClick_ShowHide_SlotDeckDetail(slotDeckObj is not { Active: true });

    public void OnClick_ShowHide_SlotDeckDetail(bool isShown)
    {
        CardLooks.Show(slotDeckObj, isShown);
        if (isShown) RefreshSlotDeck(OwnPlayer);
    }

    /// <summary>Escape and a click beside the list close it.</summary>
    protected override void OnFrame()
    {
        base.OnFrame();
        if (slotDeckObj is not { Active: true } list) return;
        var input = Object.World.Input;
        var isBeside = input.PointerDown && !Pointer.IsOver(list) && !Pointer.IsOver(magnifierAndSlotPanel!);
        if (isBeside || input.TakeDown(Key.Escape)) OnClick_ShowHide_SlotDeckDetail(false);
    }

    private void RefreshSlotDeck(PlayerBase player)
    {
        var cards = player.slotDeck.deck;
        slotDeckHandCard.SetCard(player, [.. cards], []);
        if (cards.Count < 2) CardLooks.Show(slotDeckObj, false);
        CardLooks.Show(magnifierAndSlotPanel, cards.Count > 1);

        // The first card stands in the hand.
        SlotDeckList.Show(slotDeckCards, countText, player, [.. cards.Skip(1)]);
        const float Edge = 30;
        const float Step = 160;
        if (slotDeckObj is { Rect: { } list }) list.Width = Edge + (Step * Math.Min(cards.Count - 1, slotDeckCards.Count));
    }
}
