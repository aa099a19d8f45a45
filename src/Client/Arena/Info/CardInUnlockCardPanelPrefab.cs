/*
 * Draws a tile that holds either a card or a wonder. SetCardData and SetWonderData each fill one
 * of cardData and wonderData and clear the other, so a tile can be reused for the other kind. Both
 * then call the private Show, which sets the lock and picks the layout, before they fill in
 * pictures and texts. OnPointerClick reads the same two fields to choose the popup.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A card, hero or wonder that an arena unlocks, with a lock until then. A click opens its description.</summary>
[NeedsRect]
public class CardInUnlockCardPanelPrefab : Component
{
    [Part] private CardInfoDisplayOutOfBattle cardInfoDisplay = null!;
    [Part] private GeneralCharCard generalCharCard = null!;
    [Part] private SceneObject wonderCard = null!;
    [Part] private Image cardImage = null!;
    [Part] private Text wonderName = null!;
    [Part] private SceneObject lockPanel = null!;
    [NotCopied] private BaseCardExcelEntity? cardData;
    [NotCopied] private WonderExcelEntity? wonderData;
    [NotCopied] private bool canClick = true;

    private Animator animator => GetComponent<Animator>()!;

    public WonderExcelEntity? GetWonderData() => wonderData;

    /// <param name="originLv">The level that decides the lock; -1 for the player's own on the card's ladder.</param>
    public void SetCardData(BaseCardExcelEntity card, bool canClick, int originLv)
    {
        cardData = card;
        wonderData = null;
        // Comes after the two fields are set, since Show picks the layout from cardData.
        Show(canClick, card.GetCardArenaType(), originLv, card.requiredArenaLevel);
        var level = NewCardController.LowestLevelOf(card.id);
        if (card.cardType == ECardType.Character)
        {
            generalCharCard.InitBasicImage(card.id, showActiveCard: true);
            generalCharCard.InitDecoration(card.id, level, showName: true, showLevel: false);
        }
        else cardInfoDisplay.SetUpDisplay(new CardInfo { CardId = card.id, CardLevel = level }).Forget();
    }

    public void SetWonderData(EWonderType wonderType, EArenaType ladder, bool canClick, int originLv)
    {
        var wonder = WonderExcelManager.Instance.GetDataByID($"{wonderType}")!;
        cardData = null;
        wonderData = wonder;
        Show(canClick, ladder, originLv, ArenaExcelManager.Instance.GetWonderUnlockLevel(wonderType, ladder));
        cardImage.Sprite = StaticDataGetter.LoadWonderIcon(wonder.iconName);
        wonderName.Content = wonder.wonderName;
    }

    public void ShowLock() => lockPanel.Active = true;

    public void ShowUnlockAnimation()
    {
        // A tile drawn for a level that already meets the requirement has its lock off, so the
        // lock is put back before the animation starts.
        ShowLock();
        animator.SetTrigger("Unlock");
    }

    public void SkipUnlock() => animator.Play("FinishUnlock");

    /// <summary>The lock stays off when a visit to the shop hides and shows the tile.</summary>
    public void TakeLockOff() => lockPanel.Active = false;

    public void PlayUnlockSound() => AudioManager.Instance.PlaySound(SoundEvent.ChestSingleGet);

    public void OnPointerClick()
    {
        if (!canClick) return;
        if (cardData is { } card)
        {
            // A hero opens the description in the state for choosing a character, any other card
            // in the one for editing the deck.
            var state = card.cardType == ECardType.Character ? CardDeckPanelState.ChooseChar : CardDeckPanelState.EditDeck;
            CardInfoPopups.Open(card.id, state);
        }
        else if (wonderData is not null && Screens.PopupDirectly<WonderInfoInArenaInfoPanel>() is { } popup)
        {
            popup.Init(wonderData, null);
            // Gives the popup this tile's rectangle, so that its highlight and line can follow the
            // tile.
            popup.SetHighLightAndLinePosition(Object.Rect);
        }
    }

    private void Show(bool canClick, EArenaType ladder, int originLv, int requiredLevel)
    {
        this.canClick = canClick;
        // With a required level of 4, an originLv of 3 locks the tile and 4 leaves it open. A
        // negative originLv is replaced by the player's level on the ladder.
        lockPanel.Active = (originLv < 0 ? ladder.PlayerLevel() : originLv) < requiredLevel;
        wonderCard.Active = cardData is null;
        // The layouts exclude each other: no card means a wonder, and a card that is neither
        // Character nor Normal shows none of the three.
        generalCharCard.Object.Active = cardData?.cardType == ECardType.Character;
        cardInfoDisplay.Object.Active = cardData?.cardType == ECardType.Normal;
    }
}
