/*
 * Fills a popup with the hero and deck cards of a fight from either of two sources: a leaderboard
 * row, which has a score and a union name, or a union boss fight, which shows neither. Both entry
 * points go through ShowDeck, which draws the cards and stores their ids in cardIds. The copy
 * handlers read cardIds later, so one of the two SetData methods has to run before the buttons are
 * used.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The deck of another player's recorded fight. A player who owns all of its cards can copy it.</summary>
public class SingleBattle_DeckInfoPopup : UIPopupBase
{
    private const string Texts = "UITextCategory";

    [Part] private CardInLeaderBoardDeckInfoPre cardTemplate = null!;
    [Part] private GeneralCharCard generalCharCard = null!;
    [Part] private Text txtName = null!;
    [Part] private Text txtScore = null!;
    [Part] private Text txtGuildName = null!;
    [Part] private Image portrait = null!;
    [Part] private ButtonAnimationComponent copyButton = null!;
    [Part] private SceneObject scoreParent = null!;

    [NotCopied] private readonly List<CardInLeaderBoardDeckInfoPre> allCards = [];

    /// <summary>The hero first.</summary>
    [NotCopied] private List<int> cardIds = [];

    public void SetData(LeaderBoard_ToClient_SingleData row)
    {
        ShowDeck(row.smallPlayerData?.tinyData, row.cardDatas);
        txtGuildName.Content = UnionTexts.Read(row.smallPlayerData?.unionDBEntity?.Name);
        txtScore.Content = $"{row.score}";
        scoreParent.Active = true;
    }

    public void SetDataForUnionBossFight(TinyPlayerData? member, List<BattleRecordCardDBEntity>? cards)
    {
        ShowDeck(member, cards ?? []);
        txtGuildName.Content = "";
        scoreParent.Active = false;
    }

    public void OnClick_CopyDeck()
    {
        // A card that the player lacks gives null and is dropped by OfType, so a shorter result is
        // the sign of a missing card: 9 ids with 8 owned give 8 entries, and the refusal is shown.
        // The levels are those of the player's own cards, not those of the recorded fight.
        var deck = cardIds.Select(static id => Player.playerCard?.GetValueOrDefault(id)).OfType<CardDBEntity>()
            .Select(static card => new DeckCard { cardID = card.CardID, cardLevel = card.CardLevel }).ToList();
        if (deck.Count < cardIds.Count) OnClick_CantCopyDeck();
        else NewCardDeckPanel.OfferCopy(Localizer.GetLocalization(Texts, "DuplicateDeckPopUpMessage"), UrlBuildAndParse.GenerateShareDeckURL(deck));
    }

    /// <summary>Says how many of the cards the player lacks.</summary>
    public void OnClick_CantCopyDeck() =>
        Screens.Tell(Localizer.GetTextOrName(Texts, "CantCopyDeck", cardIds.Count(static id => Player.playerCard?.ContainsKey(id) != true)));

    public void OnClick_Close() => Screens.ClosePopupDirectly<SingleBattle_DeckInfoPopup>();

    private void ShowDeck(TinyPlayerData? owner, List<BattleRecordCardDBEntity> cards)
    {
        txtName.Content = owner?.playerName ?? "";
        portrait.ShowPortrait(owner?.portraitID ?? -1);

        var hero = cards.FindLast(static card => card.recordType == EBattleRecordCardType.Character);
        generalCharCard.Object.Active = hero is not null;
        if (hero is not null)
        {
            generalCharCard.InitBasicImage(hero.cardId, showActiveCard: true);
            generalCharCard.InitDecoration(hero.cardId, hero.cardLevel, showName: false, showLevel: true);
        }
        var deck = cards.Where(static card => card.recordType == EBattleRecordCardType.Deck).OrderBy(static card => card.cardIndex).ToList();
        allCards.Fill(cardTemplate, deck, static (view, card) => view.SetData(card));
        // Prepend adds null when no hero was recorded, and OfType removes it, so the ids then hold
        // deck cards only.
        cardIds = [.. deck.Prepend(hero).OfType<BattleRecordCardDBEntity>().Select(static card => card.cardId)];
        // Without a hero the button is off; with one, missing cards change only its look.
        copyButton.SetInteractable(interactable: hero is not null, showInteractable: hero is not null && Player.CheckHasCards(cardIds));
    }
}
