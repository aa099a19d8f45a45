/*
 * Turns the editor's rows into a DeckDBEntity and decides how the edit ends. ConfirmEdit and
 * FunctionDuplicateDeck build the deck, SaveDeckData checks and sends it, and
 * CallBackWhenSaveFinish goes on at once as callbackState says, without waiting for the server. A
 * deck that is refused or interrupted waits in unfinishedDeck until ResumeUnfinishedDeck loads it
 * again. All of this relies on LoadDeck having set currentDeck and editorKey.
 */
using Engine;

namespace ZarnGame.Client;

// The ways out of the editor: save, cancel, duplicate, delete, and being interrupted by another screen.
public partial class NewCardDeckPanel
{
    private const string SaveTexts = "UICardDeckSave";

    [Part] private SceneObject otherOptionPanel = null!;
    /// <summary>
    /// What CallBackWhenSaveFinish does next; it has to be set before that call.
    /// </summary>
    private CallBackState callbackState;

    /// <summary>An edit that was interrupted and couldn't be saved. The editor reopens with it.</summary>
    [NotCopied] private DeckDBEntity? unfinishedDeck;

    /// <summary>The player who started the edit; the panel may outlive a login.</summary>
    private string? editorKey;

    public void ConfirmEdit()
    {
        if (panelState != CardDeckPanelState.EditDeck) return;
        var deck = BuildDeck();
        var count = deck.CardsInDeck.Count;
        // With limits of 20 and 30, 33 cards are reported as 3 too many and can't be saved, while
        // 18 are reported as 2 missing and the player may still try to save them.
        if (count > MAX_CARD_AMOUNT) AskHowToLeave(SaveText("CardExceed", count - MAX_CARD_AMOUNT), null);
        else if (count < MIN_CARD_AMOUNT) AskHowToLeave(SaveText("NeedMoreCard", MIN_CARD_AMOUNT - count), () => SaveDeckData(deck, CallBackState.Edit));
        else SaveDeckData(deck, CallBackState.Edit);
    }

    public void CancelEdit()
    {
        SetToNormalState();
        // The key is null for a new deck or a copy, which has no stored deck to return to.
        PlayEndOfEdit(currentDeck?.Key);
    }

    public void OnClick_ShowEdit()
    {
        otherOptionPanel.Active = true;
        editControls.BlocksHits = false;
    }

    public void OnClick_CloseEdit()
    {
        otherOptionPanel.Active = false;
        // Follows panelState instead of simply setting true, because these controls stay out of
        // use while a hero is chosen.
        editControls.BlocksHits = panelState == CardDeckPanelState.EditDeck;
    }

    public void OnClick_Rename()
    {
        OnClick_CloseEdit();
        DeckNameText.inputField.ShowInputField();
    }

    public void OnClick_DiscardChanges() => Ask(TextOf("DiscardQuestion"), CancelEdit);

    public void OnClick_DuplicateDeck() => Ask(Localizer.GetLocalization(CommonTexts, "DuplicateDeckPopUpMessage"), FunctionDuplicateDeck);

    public void OnClick_DeleteDeck() => Ask(Localizer.GetLocalization(CommonTexts, "DeleteDeckPopUpMessage"), FunctionDeleteDeck);

    public void OnClick_ShareButton()
    {
        // UpdateDeckInfo keeps the button clickable even when the number of cards is wrong, so
        // that the click can explain why.
        if (IsCardAmountInDeckValid()) ClickPlayerSubPanel.Open(SubPanelManager.Instance.GetShareDeckButtons(currentCardForSubPanel));
        else Screens.Tell(TextOf("ShareNeedsFullDeck"));
    }

    /// <summary>Saves the deck and goes on editing a copy of it.</summary>
    public void FunctionDuplicateDeck()
    {
        // A deck that isn't stored yet needs a place for itself and one for its copy. If MaxDecks
        // were 10 with 9 decks stored, a stored deck could be duplicated (9 + 1), a new one
        // couldn't (9 + 2).
        var placesNeeded = currentDeck == null ? 2 : 1;
        if (DecksOf(currentDeckType).Count + placesNeeded > MaxDecks) Screens.Tell(Localizer.GetLocalization(CommonTexts, "DeckLimitPopUpMessage"));
        else if (currentCards.Count > MAX_CARD_AMOUNT) Screens.Tell(SaveText("CardExceed", currentCards.Count - MAX_CARD_AMOUNT));
        else SaveDeckData(BuildDeck(), CallBackState.Copy);
    }

    public void FunctionDeleteDeck()
    {
        // Nothing is stored yet, so there is nothing to ask the server for.
        if (currentDeck == null)
        {
            CancelEdit();
            return;
        }
        // Checked locally first, so a refusal sends nothing and leaves the editor open.
        var verdict = new DeleteDeckGOP(currentDeck.Key).check(playerData);
        if (!verdict.IsGeneralSuccsess())
        {
            Screens.ShowErrorMessage(verdict, 1.5f);
            return;
        }
        new DeleteDeckRequestAndResponseHandler(currentDeck.Key, answer => ShowIfRefused(answer.Result)).Send();
        callbackState = CallBackState.Delete;
        CallBackWhenSaveFinish();
    }

    private static string SaveText(string id, params object[] values) => string.Format(Localizer.GetLocalization(SaveTexts, id), values);

    private static void ShowIfRefused(GameOPResultCode result)
    {
        if (!result.IsGeneralSuccsess()) Screens.ShowErrorMessage(result, 2);
    }

    /// <summary>The deck as it stands in the editor, including a name that is still being typed.</summary>
    private DeckDBEntity BuildDeck()
    {
        DeckNameText.inputField.FinishEdit();
        // The owner is the player who started the edit, even if another has logged in since.
        // NewDeckKey stands for a deck that has no stored version, and currentCards gives one id
        // per row, so copies of a card repeat.
        var deck = new DeckDBEntity
        {
            Key = currentDeck?.Key ?? DeckDBEntity.NewDeckKey,
            PlayerKey = editorKey ?? "",
            DeckName = DeckNameText.DeckName,
            CharacterCardId = DeckNameText.CharID,
            deckType = currentDeckType,
        };
        deck.StoreCardList(currentCards);
        return deck;
    }

    private void SaveDeckData(DeckDBEntity deck, CallBackState reason)
    {
        var verdict = new ModifyDeckGOP(deck).check(playerData);
        if (!verdict.IsGeneralSuccsess())
        {
            // Nothing has been sent and the editor is still open; the player can only discard the
            // deck or go on editing.
            AskHowToLeave(verdict.getDisplayString(), null);
            return;
        }
        Send(deck);
        callbackState = reason;
        CallBackWhenSaveFinish();
    }

    /// <summary>The deck is stored locally at once. If the server refuses it, the editor reopens with it, so that the work isn't lost.</summary>
    private void Send(DeckDBEntity deck)
    {
        new ModifyDeckRequestAndResponseHandler(deck, answer =>
        {
            ShowIfRefused(answer.Result);
            // The answer comes later, when the panel may be gone, hence the test of this. The
            // error message is shown in either case.
            if (this == null || answer.Result.IsGeneralSuccsess()) return;
            unfinishedDeck = deck;
            // If another edit is open by then, ResumeUnfinishedDeck does nothing and the deck
            // stays in unfinishedDeck.
            if (IsOpen) ResumeUnfinishedDeck();
        }).Send();
    }

    private void CallBackWhenSaveFinish()
    {
        switch (callbackState)
        {
            case CallBackState.Copy:
                callbackState = CallBackState.Edit;
                // From here BuildDeck uses NewDeckKey, so the next save makes a second deck and
                // doesn't overwrite the one just saved. The rows stay as they are.
                currentDeck = null;
                DeckNameText.SetDeckNameAndCopy(DeckNameText.DeckName);
                Play(cardColumnAnimator, "Pop");
                break;
            case CallBackState.Delete:
                CancelEdit();
                break;
            default:
                SetToNormalState();
                PlayEndOfEdit(currentDeck?.Key ?? DeckDBEntity.NewDeckKey);
                break;
        }
    }

    /// <summary>For an edit that another screen interrupts: a complete deck is saved, any other is kept for <see cref="ResumeUnfinishedDeck"/>.</summary>
    private void PutEditAside()
    {
        // Nothing is kept if no edit is open, if a new deck hasn't got its first hero yet, or if
        // the edit belongs to another player.
        if (panelState == CardDeckPanelState.Normal || !BeforeChoosePageIsEdit || editorKey != playerData.playerDBEntity?.PlayerKey) return;
        var deck = BuildDeck();
        if (currentDeck != null && deck.HasSameContent(currentDeck)) return;
        // Stricter than ConfirmEdit: a deck that is too short is kept and not saved, since the
        // player can't be asked here.
        if (IsCardAmountInDeckValid() && new ModifyDeckGOP(deck).check(playerData).IsGeneralSuccsess()) Send(deck);
        else unfinishedDeck = deck;
    }

    private void ResumeUnfinishedDeck()
    {
        if (unfinishedDeck is not { } deck || panelState != CardDeckPanelState.Normal) return;
        unfinishedDeck = null;
        // currentDeck becomes the stored version, not the unfinished one, so PutEditAside still
        // sees the difference. If the key isn't found, the deck counts as new.
        LoadDeck(deck, playerData.playerDeck?.GetValueOrDefault(deck.Key));
        SetToEditDeckState();
    }

    private void Ask(string question, Action onYes)
    {
        OnClick_CloseEdit();
        Screens.Ask(question, onYes);
    }

    /// <param name="save"><c>null</c> if the deck can't be saved as it is.</param>
    private void AskHowToLeave(string problem, Action? save)
    {
        // Without a popup nothing happens and the edit goes on.
        if (Screens.PopupDirectly<ThreeButtonPopUpPanel>() is not { } popup) return;
        popup.SetText(problem);
        popup.SetButtonTexts(SaveText("SaveAnyway"), SaveText("Discard"), SaveText("KeepEditing"));
        popup.btnL.SetInteractableAndGrey(save != null);
        popup.ButtonLeftDel = save;
        popup.ButtonMiddleDel = CancelEdit;
    }
}
