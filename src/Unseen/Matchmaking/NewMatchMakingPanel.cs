/*
 * Shows the player's decks in a grid; a click stores the deck's key and opens the preview popup
 * with that deck. The mode decides whether the rating or the opponents' names are visible. OnShow
 * applies it through RefreshArenaRecord, so a mode set later needs another call of that method.
 * The next game is started through the preview popup, after a delay.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Unseen;

/// <summary>An earlier match-making screen: a grid of decks, each of which opens the deck preview. No screen opens it.</summary>
public class NewMatchMakingPanel : UIPanelBase, IStartsNextGame
{
    private const int LeastTiles = 9;

    [Part] private NewDeckPanelInMatchPre newDeckPanelInMatchPre = null!;
    [Part] private LocalizationWithParam txtArenaLevelName = null!;
    [Part] private NotFilledImgProgressBarPanel ELOProgressBar = null!;
    [Part] private SceneObject ELOPanel = null!;
    [Part] private LocalizationWithParam oppentsNamesText = null!;
    [NotCopied] private readonly List<NewDeckPanelInMatchPre> tiles = [];
    [NotCopied] private MatchMakingPanelMode matchMakingPanelMode;

    public enum MatchMakingPanelMode
    {
        Normal,
        FriendFight,
    }

    /// <summary>-1 for none. Lessons ask for it.</summary>
    [field: NotCopied]
    public int currentDeckKey
    {
        get;
        private set
        {
            // Runs after the key is stored, because the tutorial's vocabulary reads it back. The
            // initial -1 goes straight to the field and causes no recheck.
            field = value;
            TutorialRuntimeManager.StaticRecheckTutorial();
        }
    } = -1;

    public bool IsFriendFight => matchMakingPanelMode == MatchMakingPanelMode.FriendFight;

    public void SetPanelMode(MatchMakingPanelMode mode) => matchMakingPanelMode = mode;

    public void SetOppenentsNameList(List<string>? names)
    {
        // Null keeps the names already shown; A and B become "A,B".
        if (names is not null) oppentsNamesText.Init(string.Join(",", names));
    }

    public override void OnShow()
    {
        base.OnShow();
        UnselectAllDeck();
        Screens.HideAllUIBase<UIBarBase>();
        var decks = (Player.playerDeck ?? []).Values.OrderBy(static deck => deck.Key).ToList();
        // Pads the grid to nine tiles: 4 decks give 4 filled and 5 empty ones, while 12 decks give
        // 12 tiles. Past the end of the list, ElementAtOrDefault yields the null that makes a tile
        // empty.
        tiles.Fill(newDeckPanelInMatchPre, [.. Enumerable.Range(0, Math.Max(LeastTiles, decks.Count)).Select(decks.ElementAtOrDefault)],
            (tile, deck) => tile.Init(deck, SelectDeck));
        RefreshArenaRecord();
    }

    public override void OnPress_SmartphonePrev()
    {
        // A friend fight has a waiting room, which has to be left along with the panel.
        if (IsFriendFight) ConnectionController.Instance.SendLeaveWaitingRoomRequest();
        Screens.ShowPanel<MainPanel>();
    }

    public void RefreshArenaRecord()
    {
        // The rating and the names exclude each other, so exactly one of them is active.
        ELOPanel.Active = !IsFriendFight;
        oppentsNamesText.Object.Active = IsFriendFight;
        var elo = EArenaType.Standard.PlayerRating();
        new RatingBar(ELOProgressBar, EArenaType.Standard).Show(elo, elo);
        txtArenaLevelName.Init($"{EArenaType.Standard.LevelOf(elo)}");
    }

    public void UnselectAllDeck() => currentDeckKey = -1;

    public void OnClick_EditDeck() => Screens.ShowPanel<NewCardDeckPanel>();

    /// <summary>
    /// The popup is looked up at once; only the call of its start method waits for the delay.
    /// </summary>
    public void DirectlyToNextGame() => StartRoutine(Later(Screens.GetPopup<DeckPreviewPopup>().OnClick_StartBattle));

    public void DirectlyToNextPretendFight() => StartRoutine(Later(Screens.GetPopup<DeckPreviewPopup>().Onclick_MatchPrentendPvAI));

    private void SelectDeck(DeckDBEntity? deck)
    {
        // An empty tile only brings up a message, and the key chosen before stays.
        if (deck is null)
        {
            Screens.ShowLifeTimeMessage(Localizer.GetLocalization("UITextCategory", "MM_EmptyDeck"), 2);
            return;
        }
        currentDeckKey = deck.Key;
        // The popup gets its deck before it opens.
        Screens.GetPopup<DeckPreviewPopup>().SetDeck(Player.playerDBEntity!, deck, Player.playerCard ?? []);
        Screens.Popup<DeckPreviewPopup>();
    }

    private static IEnumerator Later(Action start)
    {
        yield return Wait.Seconds(IStartsNextGame.Delay);
        start();
    }
}
