/*
 * Fills a drawer with the player's decks of one type and marks the chosen one. SetBattle must come
 * before Refresh, which reads the last used deck for that kind of battle and rebuilds the entries.
 * A click then runs through SelectDeck, which stores the key, tells the server, redraws the marks
 * and finally informs the owning screen.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Lets the player choose among their decks of one type. The account remembers the choice at once, for each kind of battle.</summary>
public class MM_DeckSlide : MM_SingleSlideBase
{
    private const float TallestDrawer = 720;
    private const float DrawerMargins = 190;
    private const float RowHeight = 256;
    private const int Columns = 2;

    [NotCopied] public Action<DeckDBEntity>? delegateSelectDeck;
    [NotCopied] public int currentDeckKey = -1;
    [Part] private DeckPanelPre deckPanelPrefab = null!;
    [Part] private Image chosenHero = null!;
    [NotCopied] private readonly List<DeckPanelPre> instantiatedDeck = [];
    [NotCopied] private LastDeckType battle;
    [NotCopied] private EDeckType deckType;

    public DeckDBEntity? CurrentChosenDeck => playerDecks.GetValueOrDefault(currentDeckKey);

    private SortedDictionary<int, DeckDBEntity> playerDecks => Player.GetDecksByType(deckType);

    /// <summary>Counts from the next <see cref="Refresh"/> on.</summary>
    public void SetBattle(LastDeckType battle, EDeckType deckType)
    {
        this.battle = battle;
        this.deckType = deckType;
    }

    public override void Refresh()
    {
        currentDeckKey = Player.KeyOrFirstDeck(Player.playerDBEntity!.GetLastUsedDeck(battle), deckType);
        instantiatedDeck.Fill(deckPanelPrefab, [.. playerDecks.Values], (entry, deck) =>
        {
            entry.Set(deck, SelectDeck);
            entry.SetLock(false);
        });
        // Rounds up to whole rows: 3 decks give 2 rows and a height of 190 + 512 = 702, while 5
        // give 3 rows and 958, cut to 720. No decks still leave room for one row.
        var rows = (playerDecks.Count + Columns - 1) / Columns;
        canvasContent.Rect.Height = Math.Min(TallestDrawer, DrawerMargins + RowHeight * Math.Max(1, rows));
        RefreshCurrent();
    }

    public void OnClick_Edit(bool clickFromOtherButton)
    {
        // The drawer's own button works only while it is open; a button elsewhere passes true to
        // get past this.
        if (!IsSliderOpen && !clickFromOtherButton) return;
        var editor = Screens.ShowPanel<NewCardDeckPanel>();
        if (deckType == EDeckType.Night) editor.ShowPartyCardPage(0);
        else editor.OnClick_CardTab(0);
    }

    private void SelectDeck(DeckDBEntity deck)
    {
        // Clicks that arrive while the drawer is closed or moving must not change the deck.
        if (!IsSliderOpen) return;
        currentDeckKey = deck.Key;
        ConnectionController.Instance.SendSetLastUsedDeckKeyRequest(battle, deck.Key);
        RefreshCurrent();
        delegateSelectDeck?.Invoke(deck);
    }

    private void RefreshCurrent()
    {
        foreach (var entry in instantiatedDeck) entry.ShowSelectFrame(entry.deckDB?.Key == currentDeckKey);
        // Without a chosen deck the lookup uses -1, and the hero's picture is hidden if no row is
        // found.
        var hero = BaseCardExcelManager.Instance.GetDataByID(CurrentChosenDeck?.CharacterCardId ?? -1);
        chosenHero.Object.Active = hero is not null;
        if (hero is not null) chosenHero.Sprite = StaticDataGetter.LoadStoryModeRoleToken(hero.imageName);
    }
}
