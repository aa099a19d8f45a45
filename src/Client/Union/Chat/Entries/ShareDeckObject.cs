/*
 * Turns a deck link from a chat line into card tiles with copy and share buttons. SubInit parses
 * the link, passes the cards through DeckOf and stores the result in deckCards, which the tiles,
 * the buttons and both click handlers read. An empty deckCards stands for an unusable link.
 * Ownership is counted again at each click, while the copy button's look stays as it was at the
 * last fill.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A shared deck, which the player can copy if they own its cards. The link is somebody else's input.</summary>
public class ShareDeckObject : MessageObjectBase
{
    /// <summary>
    /// Applied before the deck is checked: of a link with 70 cards the first 50 are judged, and a
    /// hero in place 60 would not be found.
    /// </summary>
    private const int MostCardsRead = 50;
    private const float HeightWithoutMessage = 262;

    [Part] public CardInChatPanelPrefab cardPattern = null!;
    [Part] public ButtonAnimationComponent copyButton = null!;
    [Part] public SceneObject shareButton = null!;
    [Part] public SceneObject InvalidDeckText = null!;

    [NotCopied] private readonly List<CardInChatPanelPrefab> cardList = [];

    /// <summary>The hero first; empty for a link that is no deck.</summary>
    [field: NotCopied]
    public List<DeckCard> deckCards { get; private set; } = [];

    public bool validDeck => deckCards.Count > 0;

    /// <summary>
    /// Without a card collection the comparison is null != true, so the whole deck counts as
    /// missing.
    /// </summary>
    private int MissingCards => deckCards.Count(static card => Player.playerCard?.ContainsKey(card.cardID) != true);

    public void OnClick_Copy()
    {
        if (!validDeck)
        {
            Screens.Tell(UnionTexts.Of("UIShareDeckObject", "InvalidDeckText"));
        }
        else if (MissingCards > 0)
        {
            Screens.Tell(UnionTexts.Of("UITextCategory", "CantCopyDeck", MissingCards));
        }
        else
        {
            var link = UrlBuildAndParse.GenerateShareDeckURL(deckCards, message: "");
            NewCardDeckPanel.OfferCopy(ReplayTexts.Get("DuplicateDeckPopUpMessage"), link);
        }
    }

    public void OnClick_Share() => ClickPlayerSubPanel.Open(
    [
        .. new[] { SubMenuButtonType.ShareDeckToFriend, SubMenuButtonType.ShareDeckToLink }
            .Select(way => SubPanelManager.Instance.GetButtonStruct(way, Player.GetSmallData(), deckCards)),
    ]);

    protected override void SubInit(string senderName, string message)
    {
        deckCards = UrlBuildAndParse.ResolveDeckURL(message, out var cards, out string remark) ? DeckOf([.. cards.Take(MostCardsRead)]) : [];
        SetMessage(remark, HeightWithoutMessage);
        cardList.Fill(cardPattern, deckCards, static (tile, card) => tile.SetData(card));
        InvalidDeckText.Active = !validDeck;
        shareButton.Active = validDeck;
        // The button stays clickable when it looks disabled, so that OnClick_Copy can tell the
        // player what is wrong.
        copyButton.SetInteractable(interactable: true, showInteractable: validDeck && MissingCards == 0);
    }

    /// <summary>A deck has known cards and exactly one hero. Levels are held within the tables, and cards beyond a full deck are left out.</summary>
    private static List<DeckCard> DeckOf(List<DeckCard> cards)
    {
        // A card that the table doesn't know gets the key null and so falls into neither group
        // below.
        var byType = cards.ToLookup(static card => BaseCardExcelManager.Instance.GetDataByID(card.cardID)?.cardType);
        // One unknown card or second hero rejects the whole deck: with 10 cards, one hero and 8
        // normal ones, 8 is not 9.
        if (byType[ECardType.Character].Count() != 1 || byType[ECardType.Normal].Count() != cards.Count - 1) return [];
        return
        [
            .. byType[ECardType.Character].Concat(byType[ECardType.Normal].Take(GameDefinitions.Instance.MAX_CARD_DECK))
                .Select(static card => new DeckCard { cardID = card.cardID, cardLevel = KnownLevelOf(card) }),
        ];
    }

    /// <summary>
    /// Climbs from the card's lowest level until it reaches the linked level or the table has no
    /// next one. If levels ran from 1 to 12, a linked 99 would give 12 and a linked -5 would give
    /// 1.
    /// </summary>
    private static int KnownLevelOf(DeckCard card)
    {
        var rarity = CardRequestRules.RarityOf(card.cardID);
        var level = NewCardController.LowestLevelOf(card.cardID);
        while (level < card.cardLevel && CardLevelUpExcelManager.Instance.GetNextLevelDataByRarityLv(rarity, level) != null) level++;
        return level;
    }
}
