/*
 * Shows one recorded player and offers actions on them. SetData must come first: it stores the
 * player and card ids that the other methods read, and clears the outcome of the replay shown
 * before. ShowOutcome then reveals the result if the caller allows it. Copying compares the
 * recorded ids with the cards that the viewer owns, and builds a deck link only if none is
 * missing.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>One player of a replay, with their hero and deck. The portrait opens their menu, and the deck can be copied.</summary>
[NeedsRect]
public class ReplayPlayerInfo : Component
{
    private const string DefaultPortrait = "Vyx";
    /// <summary>
    /// The widest gap; a full row gets a smaller or even negative one. Nine cards 48 wide in a row
    /// of 400 give (400 - 432) / 8 = -4, an overlap of 4.
    /// </summary>
    private const float CardGap = 4;

    [Part] public Image portraitImage = null!;
    [Part] public ClickPlayerAndProducePopup portraitTrigger = null!;
    [Part] public Text playerNameText = null!;
    [Part] public Text unionNameText = null!;
    [Part] public Text accountLv = null!;
    [Part] public Text resultText = null!;
    [Part] public SceneObject winnerImage = null!;
    [Part] public CharCardInReplayPanel generalCharCard = null!;
    [Part] public CardInReplayPanel cardPre = null!;
    [Part] private HorizontalGroup deckRow = null!;
    [Part] public ButtonAnimationComponent copyButton = null!;

    [NotCopied] private readonly List<CardInReplayPanel> cardList = [];
    [NotCopied] private BattleRecordPlayerDBEntity replayPlayer = null!;
    /// <summary>The hero first, then the deck in its order.</summary>
    [NotCopied] private List<int> cardIds = [];

    private static PlayerData Own => Player;

    /// <summary>
    /// Counted anew at each read, so cards gained since SetData are included. While the viewer's
    /// card table is null, each id counts as missing.
    /// </summary>
    private int notGetCardNum => cardIds.Count(static id => Own.playerCard?.ContainsKey(id) != true);

    /// <summary>The outcome is hidden until <see cref="ShowOutcome"/> is called.</summary>
    /// <param name="cards">The player's card rows; those of unknown cards are left out.</param>
    public void SetData(BattleRecordPlayerDBEntity player, IEnumerable<BattleRecordCardDBEntity> cards)
    {
        replayPlayer = player;
        var photo = ProfilePhotoExcelManager.Instance.GetDataByID(player.portraitID);
        portraitImage.Sprite = StaticDataGetter.LoadUIPortraitSizeM(photo?.MImageFileName ?? DefaultPortrait);
        unionNameText.Content = UnionTexts.Read(player.unionName);
        accountLv.Content = $"{player.level}";
        resultText.Content = "";
        winnerImage.Active = false;
        // A lookup gives an empty sequence for a kind without rows, so a record that lacks a hero
        // or deck needs no check here.
        var known = cards.Where(static card => BaseCardExcelManager.Instance.GetDataByID(card.cardId) is not null).ToLookup(static card => card.recordType);
        var hero = known[EBattleRecordCardType.Character].LastOrDefault();
        List<BattleRecordCardDBEntity> deck = [.. known[EBattleRecordCardType.Deck].OrderBy(static card => card.cardIndex)];
        generalCharCard.Object.Active = copyButton.Object.Active = hero is not null;
        if (hero is not null) generalCharCard.SetData(hero);
        cardList.Fill(cardPre, deck, static (tile, card) => tile.SetData(card));
        // The hero's id comes from the player row, not the card row, so it is in the list even if
        // no hero row was found.
        cardIds = [player.characterCardId, .. deck.Select(static card => card.cardId)];
        // The ninth card, which a fair fight adds, fits in if all overlap a little.
        deckRow.Gap = Math.Min(CardGap, (deckRow.Object.Rect.Width - cardIds.Count * cardPre.Object.Rect.Width) / (cardIds.Count - 1));
        // The button takes clicks even when it looks disabled, because the click tells how many
        // cards are missing.
        copyButton.SetInteractable(interactable: true, showInteractable: notGetCardNum == 0);
        portraitTrigger.Init(CreatePlayerSubMenu());
    }

    /// <summary>
    /// A draw is tested first, as no player has won then and each would otherwise be shown as a
    /// loser.
    /// </summary>
    public void ShowOutcome(bool isDraw)
    {
        winnerImage.Active = replayPlayer.isWin;
        if (isDraw) SetResult(ReplayTexts.Get("Draw"), BattleDisplayUtilities.REPLAY_DRAW);
        else if (replayPlayer.isWin) SetResult(ReplayTexts.Get("Win"), BattleDisplayUtilities.REPLAY_WIN);
        else SetResult(ReplayTexts.Get("Lose"), BattleDisplayUtilities.REPLAY_LOSE);
    }

    public void SetResult(string text, SKColor color)
    {
        resultText.Content = text;
        resultText.Color = color;
    }

    public void OnClick_CopyDeck()
    {
        var screens = Screens;
        if (notGetCardNum > 0)
        {
            screens.Tell(ReplayTexts.Get("CantCopyDeck", notGetCardNum));
            return;
        }
        // The check above guarantees that each id is in the table. The link carries the viewer's
        // own card levels, not the recorded ones.
        var deck = cardIds.ConvertAll(static id => new DeckCard { cardID = id, cardLevel = Own.playerCard![id].CardLevel });
        var link = UrlBuildAndParse.GenerateShareDeckURL(deck, message: "");
        NewCardDeckPanel.OfferCopy(ReplayTexts.Get("DuplicateDeckPopUpMessage"), link);
    }

    private List<SubMenuButton> CreatePlayerSubMenu()
    {
        // For an AI, the key is what follows the first underscore: "ai_17" gives "17". Without an
        // underscore IndexOf gives -1, and the id stays whole.
        var id = replayPlayer.playerAccountId;
        // A personality's account id is a prefix, an underscore and its own id.
        var key = replayPlayer.isAI ? id[(id.IndexOf('_') + 1)..] : id;
        SmallPlayerData player = new(new() { PlayerKey = key, AccountName = replayPlayer.playerName }, PeerCurrentStatus.Unknown, null, null);
        if (!replayPlayer.isAI) return SubPanelManager.Instance.GetButtons(player, SubMenuButtonType.AddFriend, SubMenuButtonType.Information);
        return [AddFriendAction.ForAI(player, id, replayPlayer.playerName), InformationAction.ForAI(player)];
    }
}
