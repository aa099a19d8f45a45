using Engine;

namespace ZarnGame.Client;

/// <summary>A deck in a list of decks: its hero, name and cards. Locked until the player may edit decks.</summary>
[NeedsRect]
public class DeckPanelPre : Component
{
    [Part] private DeckPortrait portrait = null!;
    [Part] private Text deckNameText = null!;
    [Part] private TruncateTextToEllipsis nameTruncation = null!;
    [Part] private SceneObject objLockPanel = null!;
    [Part] private Text lockText = null!;
    [Part] private SceneObject invalidImage = null!;
    [Part] private SceneObject selectedFrame = null!;
    [Part] private ButtonAnimationComponent clickButton = null!;
    [Part] private Animator anim = null!;
    [Part] private Text costText = null!;
    [Part] private List<DeckMiniCard> cards = [];

    /// <summary>For templates that have room to show the cards with their names.</summary>
    private List<DeckMiniCard> largeCards = [];

    [field: NotCopied]
    public DeckDBEntity? deckDB { get; private set; }

    /// <summary>New players must win some battles before they edit decks.</summary>
    public static bool IsEditingLocked => WinsMissing > 0 || Player.TryGetCurrentFourCardFreeBattleCustomFightID(out _);

    /// <summary>What a player has to do before they may edit decks.</summary>
    public static string LockReason => string.Format(Localizer.GetLocalization("UICard", WinsMissing > 0 ? "WinsToEdit" : "StoryToEdit"), WinsMissing);

    /// <summary>Tells a player who may not edit decks yet what is missing.</summary>
    /// <returns>Whether editing is refused.</returns>
    public static bool RefusesEditing()
    {
        if (!IsEditingLocked) return false;
        Screens.Tell(LockReason);
        return true;
    }

    private static int WinsMissing => GameDefinitions.Instance.OPEN_EDIT_DECK_NEED_WIN_COUNT - (Player.playerDBEntity?.WinCount ?? 0);

    public void Set(DeckDBEntity? deck, Action<DeckDBEntity>? callback)
    {
        deckDB = deck;
        if (deck == null) return;
        SetButtonClickCallback(callback);
        SetDeckSkinUI(deck);
        SetInvalidImageIfDeckIllegal();
        ShowSelectFrame(false);
        SetLock(IsEditingLocked);
    }

    public void SetButtonClickCallback(Action<DeckDBEntity>? callback)
    {
        clickButton.Click.RemoveAll();
        if (callback != null) clickButton.Click.Add(() => callback(deckDB!));
    }

    public void SetDeckSkinUI(DeckDBEntity deck)
    {
        portrait.Show(deck.CharacterCardId);
        deckNameText.Content = nameTruncation.Truncate(DeckNames.Shown(deck.DeckName));
        var slots = deck.GetCardsList().ConvertAll(slot =>
            Player.playerCard?.GetValueOrDefault(slot.CardId) ?? NewCardController.Preview(slot.CardId).cardInfo);
        foreach (var (index, card) in (largeCards.Count > 0 ? largeCards : cards).Index()) card.Show(slots.ElementAtOrDefault(index));
        costText.Content = $"{slots.Sum(static card => card?.levelExcel?.manaCost)}";
    }

    public void SetInvalidImageIfDeckIllegal() => invalidImage.Active = !CheckLegalDeck();

    public bool CheckLegalDeck() => deckDB?.CheckCardCountValid(Player) ?? false;

    public void ShowSelectFrame(bool isSelected) => selectedFrame.Active = isSelected;

    public void SetLock(bool isLocked)
    {
        clickButton.SetInteractable(!isLocked);
        objLockPanel.Active = isLocked;
        if (isLocked) lockText.Content = LockReason;
        SetGray(isLocked);
    }

    public void SetGray(bool isGray) => portrait.SetGray(isGray);

    public void ShowEndFinishEditAnim() => Play("Finish");

    public void ShowEndFinishEditAnimNotMe() => Play("Reset");

    private void Play(string trigger)
    {
        if (anim.IsActiveAndEnabled) anim.SetTrigger(trigger);
    }
}
