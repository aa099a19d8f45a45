/*
 * Presents a season's final ranking and its champion, whose deck can be copied. OnShow displays
 * the kept answer if it belongs to the held season, and otherwise Load clears the panel and
 * requests a new one. Display fills the ranking, the champion and the deck, and collects the card
 * ids that the copy button works with.
 */
using Engine;
using static ZarnGame.Client.KnockoutUI;

namespace ZarnGame.Client;

/// <summary>How the season has ended: everybody's rank and reward, and the champion with their deck.</summary>
public class Knockout_RewardPanel : KnockoutPanel
{
    [Part] private KnockoutRewardList rewardPopup = null!;
    [Part] private SceneObject objHasPlayer = null!;
    [Part] private Image imgPlayerProfile = null!;
    [Part] private Text txtPlayerName = null!;
    [Part] private SceneObject objNoPlayer = null!;
    [Part] private Text txtNoPlayer_Main = null!;
    [Part] private Text txtNoPlayer_Sub1 = null!;
    [Part] private SceneObject objChampionLoading = null!;
    [Part] private SceneObject objHasDeck = null!;
    [Part] private CharCardInKnockoutPanel charCard = null!;
    [Part] private CardInKnockoutPanel cardPattern = null!;
    [Part] private ButtonAnimationComponent btnCopyDeck = null!;
    [Part] private Text txtHasDeckFrom = null!;
    [Part] private SceneObject objHasNoDeck = null!;

    [NotCopied] private readonly List<CardInKnockoutPanel> objCards = [];

    /// <summary>The champion's hero and deck.</summary>
    [NotCopied] private List<int> duplicateCardIds = [];

    /// <summary>The answer, once its ranks are final. A merge leaves out the champion's deck, so the held data won't do.</summary>
    [NotCopied] private KnockoutForClientData? res;

    /// <summary>
    /// Counts the champion's cards that the player lacks or holds at level 0: with nine ids, one
    /// absent and one at level 0, the result is 2.
    /// </summary>
    private int notGetCardNum => duplicateCardIds.Count(static id => Player.playerCard?.GetValueOrDefault(id) is not { CardLevel: > 0 });

    public override void OnShow()
    {
        base.OnShow();
        // A looping season announces its next sign-up, reckoned from its own start: a start on the
        // 1st and a looping time of 7 days give the 8th. Other seasons just say that they have
        // ended.
        topArea.SetAllTitles(TextOf("FullTitle"), Held?.seasonData is { } season && season.GetExcel() is { isLooping: true } row
            ? TextOf("NextSignUp", DateText(season.startTime + row.LoopingTime))
            : TextOf("SeasonEnd"));
        topArea.SetButtons(hasEnded: true);
        // The keys are compared because the held season may have changed since the answer was
        // kept.
        if (res is not null && res.seasonData!.key == Held?.seasonData!.key) Display(res);
        else Load();
    }

    public void OnClick_CopyChampionDeck()
    {
        // This check also protects the lookup below, which reads the player's level for each id
        // and would throw for a card they don't have.
        if (notGetCardNum > 0)
        {
            Screens.Tell(ReplayTexts.Get("CantCopyDeck", notGetCardNum));
            return;
        }

        var deck = duplicateCardIds.ConvertAll(static id => new DeckCard { cardID = id, cardLevel = Player.playerCard![id].CardLevel });
        var link = UrlBuildAndParse.GenerateShareDeckURL(deck, message: "");
        NewCardDeckPanel.OfferCopy(ReplayTexts.Get("DuplicateDeckPopUpMessage"), link);
    }

    private void Load()
    {
        objChampionLoading.Active = true;
        objHasPlayer.Active = false;
        objNoPlayer.Active = false;
        // Null empties the list, so no rows of an earlier season remain visible during loading.
        rewardPopup.SetPlayerReward(null);
        Reload(response =>
        {
            // The panel may have been destroyed while the request was under way.
            if (this == null) return;
            // A season without fights has nothing to present, so the player gets a message and is
            // taken back.
            if (response.clientData is not { fightTable.Count: > 0 } data)
            {
                ShowResult(GameOPResultCode.KnockOut_NotExist);
                OnClick_PrevPage();
                return;
            }

            // Only an answer from the reward phase is kept. An earlier one is displayed once and
            // requested again at the next opening, since its ranks may still change.
            res = data.GetTimeRule(data.seasonData!.currentTimeStatus) is { FunctionRule: EKnockoutFunction.EndingReward } ? data : null;
            Display(data);
        });
    }

    private void Display(KnockoutForClientData data)
    {
        rewardPopup.SetPlayerReward(data);
        // The champion is the participant with final rank 1. Without such a participant, or
        // without their player data, the panel takes the branch for no champion.
        var champion = data.participateTable.Values.LastOrDefault(static slot => slot.finalRank == 1)?.smallData;
        objChampionLoading.Active = false;
        objHasPlayer.Active = champion is not null;
        objNoPlayer.Active = champion is null;
        if (champion is null)
        {
            // A negative status of the last fight means that its outcome is still awaited;
            // otherwise the season is over without a champion.
            var isOpen = data.getMaxFight()!.status < 0;
            txtNoPlayer_Main.Content = TextOf(isOpen ? "WaitingForEnd" : "Champion_NoPlayer");
            txtNoPlayer_Sub1.Content = isOpen ? "" : TextOf("Champion_NoPlayer_Explain");
            return;
        }

        ShowPlayer(champion, imgPlayerProfile, txtPlayerName);
        // One expression sets both areas to opposite states. A deck needs the champion's last
        // fight, for its tier title, as well as the hero card.
        objHasNoDeck.Active = !(objHasDeck.Active = data is { lastChampionFight: not null, championCharacterCard: not null });
        if (!objHasDeck.Active) return;

        // The records can hold cards of other types, which must not get into the view or the
        // copied deck.
        var cards = data.championCards.FindAll(static card => card.recordType == EBattleRecordCardType.Deck);
        charCard.SetData(data.championCharacterCard!);
        objCards.Fill(cardPattern, cards, static (view, card) => view.SetData(card));
        txtHasDeckFrom.Content = TextOf("Champion_Deck", data.GetTierExcel(data.lastChampionFight!.tier)?.GetTitle() ?? "");
        // The hero comes first, then the deck cards. This has to be set before the button below,
        // whose look depends on the count of missing cards.
        duplicateCardIds = [data.championCharacterCard!.cardId, .. cards.Select(static card => card.cardId)];
        // The button stays clickable even when it looks disabled, so that a click can tell the
        // player how many cards are missing.
        btnCopyDeck.SetInteractable(interactable: true, showInteractable: notGetCardNum == 0);
    }
}
