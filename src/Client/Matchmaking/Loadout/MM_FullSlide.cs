using Engine;

namespace ZarnGame.Client;

/// <summary>The loadout strip of every screen that starts a battle: drawers for deck, dice and wonders. One is open at a time.</summary>
[NeedsRect]
public class MM_FullSlide : Component
{
    /// <summary>Above the panel, and with its drawers still below the dimming behind popups.</summary>
    public const int PanelLayer = 3;

    [Part] public MM_DeckSlide deckSlide = null!;
    [Part] public MM_DiceSlide diceSlide = null!;
    [Part] public MM_WonderSlide wonderSlide = null!;
    [Part] private Canvas btnMask = null!;
    [NotCopied] private MM_SingleSlideBase? currentOpenSlide;

    private MM_SingleSlideBase[] allSlides => [deckSlide, diceSlide, wonderSlide];

    /// <summary>All that a screen does with the strip each time it is shown.</summary>
    /// <param name="boards">The battle's board is one of these.</param>
    /// <param name="layer">The canvas order of the buttons. A popup passes one above its own.</param>
    public void Prepare(
        LastDeckType battle, EDeckType deckType, List<int> boards, Action<DeckDBEntity> onSelectDeck,
        int layer = PanelLayer, EArenaType ladder = EArenaType.Standard)
    {
        foreach (var slide in allSlides)
        {
            slide.delegateStartOpen = Animation_StartOpen;
            slide.delegateStartClose = Animation_StartClose;
        }
        deckSlide.SetBattle(battle, deckType);
        SetData(layer, offset: 1);
        SetCallback_SelectDeck(onSelectDeck);
        wonderSlide.SetBoards(boards, ladder);
        ComebackRefresh();
    }

    public void SetData(int layer, int offset, string? sortLayerName = null)
    {
        foreach (var slide in allSlides) slide.SetCanvasOrder(layer, offset, sortLayerName);
        btnMask.Order = layer - offset;
        if (sortLayerName is not null) btnMask.SortingLayer = sortLayerName;
    }

    public void SetCallback_SelectDeck(Action<DeckDBEntity> callback) => deckSlide.delegateSelectDeck = callback;

    public void Refresh()
    {
        foreach (var slide in allSlides) slide.Refresh();
    }

    /// <summary>Refreshes, and reopens the drawer that was open when the screen was left.</summary>
    public void ComebackRefresh()
    {
        Refresh();
        if (currentOpenSlide is { IsClosed: true } slide) slide.OnClick_MainButton();
    }

    public void OnClick_Mask() => CloseOpenSlide();

    /// <returns>False if no drawer was open.</returns>
    public bool CloseOpenSlide()
    {
        if (currentOpenSlide is not { } slide) return false;
        slide.Close();
        return true;
    }

    private void Animation_StartOpen(MM_SingleSlideBase slide)
    {
        if (currentOpenSlide != slide) CloseOpenSlide();
        currentOpenSlide = slide;
        btnMask.Object.Active = true;
    }

    private void Animation_StartClose(MM_SingleSlideBase slide)
    {
        currentOpenSlide = null;
        btnMask.Object.Active = false;
    }
}
