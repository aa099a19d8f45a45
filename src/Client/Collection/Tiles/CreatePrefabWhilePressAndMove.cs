/*
 * Draws a card's tile and lets the player put the card into the edited deck. InitData leads to
 * SetUI, which clears the count, cover and add button; SetRemainNumberText then turns them on, so
 * it has to be called after InitData. A drag starts from WhilePressed and ends in a callback that
 * adds the card, while the button goes through TryAppendCard.
 */
using Engine;
using SkiaSharp;
using static ZarnGame.Client.NewCardDeckPanel;

namespace ZarnGame.Client;

/// <summary>A card's tile in the collection. While a deck is edited, it adds the card by a drag or by its button.</summary>
public class CreatePrefabWhilePressAndMove : CollectionTile
{
    private const float START_DRAG_CARD_DISTANCE = 20;
    private static readonly SKColor NoCopiesLeft = new(244, 77, 77);

    [Part] private CardInfoDisplayInDeckPanel cardInfoDisplay = null!;
    [Part] private SceneObject recommandTag = null!;

    /// <summary>Dims a card of which the deck takes no further copy.</summary>
    [Part] private SceneObject coverImage = null!;
    [Part] private Text remainInDeckText = null!;
    [Part] private ButtonAnimationComponent addButton = null!;

    /// <summary>
    /// The panel is asked anew on each call, so the answer follows the deck's present content.
    /// </summary>
    public bool CanDrag() => uICardType == EUICardType.OwnedCard && parentPanel.CheckCardAllowInDeck(myController) == CantDragCardReason.OK;

    /// <summary>
    /// A negative number means that nothing is counted: -1 hides text, cover and button. With 2 the
    /// count is white and the button shows; with 0 the count turns red, and the cover and the
    /// "used" tag appear.
    /// </summary>
    public void SetRemainNumberText(int remain)
    {
        var isCounted = remain >= 0 && panelState == CardDeckPanelState.EditDeck && uICardType == EUICardType.OwnedCard;
        remainInDeckText.Content = isCounted ? Counts.Times(remain) : "";
        remainInDeckText.Color = remain == 0 ? NoCopiesLeft : SKColors.White;
        coverImage.Active = isCounted && remain == 0;
        ShowTag(coverImage.Active ? "usedCardTag" : null);
        addButton.Object.Active = isCounted;
        // A grey button still tells why the card doesn't fit.
        if (isCounted) addButton.SetInteractable(interactable: true, showInteractable: CanDrag());
    }

    public void OnClick_Add() => parentPanel.TryAppendCard(myController);

    protected override void SetUI()
    {
        var isOwned = uICardType == EUICardType.OwnedCard;
        var isEditing = panelState == CardDeckPanelState.EditDeck;
        remainInDeckText.Content = "";
        coverImage.Active = addButton.Object.Active = false;
        // Recommendations are looked up only while a deck is edited.
        recommandTag.Active = isEditing && parentPanel.RecommendedCards.Contains(CardID);
        _ = cardInfoDisplay.SetUpValueAndProgressBar(myController);
        cardInfoDisplay.SetBgAndIconToGray(!isOwned);
        cardInfoDisplay.ShowProgress(!isEditing && isOwned);
        cardInfoDisplay.ShowLevelBanner(isOwned);
        if (!isOwned) ShowUnlockCover();
    }

    protected override void WhilePressed()
    {
        // With a travel of 25 pixels, a card that fits starts a drag. One that doesn't keeps its
        // press, and as 25 is below the base class's click limit of 30, a release there still
        // opens the popup.
        if (PointerTravel < START_DRAG_CARD_DISTANCE || !CanDrag()) return;
        // Ends the press before the drag begins, so this method doesn't start a second drag in the
        // next frame and the release isn't taken as a click.
        PointerUp();
        parentPanel.StartDrag(myController, DraggableCard.FromCollection, dropped =>
        {
            // A drop outside a valid place leaves the deck as it was.
            if (dropped.isInRight()) parentPanel.AddCardToDeck(dropped.IwantToGoTo, dropped.myController);
        });
    }
}
