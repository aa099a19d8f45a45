using System.Numerics;
using Engine;
using static ZarnGame.Client.NewCardDeckPanel;

namespace ZarnGame.Client;

/// <summary>What card tiles and hero tiles share: the covers, the tag, the red hint, and the press that opens the card's popup.</summary>
[NeedsRect]
public abstract class CollectionTile : Component, IPressHandler, IHoverHandler
{
    protected const string Texts = "UICard";

    /// <summary>Outside the <see cref="CardDeckPanelState.Normal"/> state, a release further from the press than this many pixels is no click.</summary>
    private const float ClickDistance = 30;

    /// <summary>Grows under the pointer and shrinks while pressed.</summary>
    [Part] private Transform face = null!;
    [Part] private SceneObject unlockPanel = null!;
    [Part] private Text cantInteractReasonText = null!;
    [Part] private SceneObject notFoundPanel = null!;
    [Part] private SceneObject newCardPanel = null!;
    [Part] private Text tagText = null!;
    [Part] private SceneObject redHint = null!;

    [NotCopied] private Vector2 startMousePos;
    [NotCopied] private bool isHovered;
    [NotCopied] private Tween? scaling;

    [field: NotCopied]
    public NewCardController myController { get; private set; } = null!;

    public int CardID => myController?.cardExcel.id ?? -1;

    /// <summary>May differ from the view model's kind.</summary>
    public EUICardType uICardType { get; protected set; }

    [field: NotCopied]
    protected NewCardDeckPanel parentPanel { get; private set; } = null!;

    protected CardDeckPanelState panelState { get; private set; }

    protected bool isPressing { get; private set; }

    protected float pressSeconds { get; private set; }

    protected float PointerTravel => Vector2.Distance(Object.World.Input.PointerPosition, startMousePos);

    public void InitData(NewCardController theCardInfo, NewCardDeckPanel parentPanel, CardDeckPanelState panelState)
    {
        myController = theCardInfo;
        this.parentPanel = parentPanel;
        this.panelState = panelState;
        uICardType = theCardInfo.uICardType;
        if (isPressing) PointerUp();
        Object.Name = theCardInfo.cardExcel.cardName;
        unlockPanel.Active = notFoundPanel.Active = false;
        UpdateTag();
        SetUI();
        UpdateRedHint();
    }

    public void UpdateRedHint() => redHint.Active = CardUtility.CheckSingleCardShowRedAlert(CardID);

    /// <summary>Ends the press; the release that follows opens nothing.</summary>
    public void PointerUp()
    {
        isPressing = false;
        UpdateScale();
    }

    public void ShowInfoPanel()
    {
        PointerUp();
        var card = myController.cardInfo.CardLevel == 0 ? NewCardController.Preview(CardID) : myController;
        // The popup offers no level-up in the edit state.
        var isPlayable = uICardType is EUICardType.OwnedCard or EUICardType.OwnedCharacter;
        CardInfoPopups.Open(card, isPlayable ? panelState : CardDeckPanelState.EditDeck);
    }

    public void OnPointerDown(PointerEvent e)
    {
        isPressing = true;
        pressSeconds = 0;
        startMousePos = e.Position;
        UpdateScale();
        AudioManager.Instance.PlaySound(SoundEvent.ButtonClick);
    }

    public void OnPointerUp(PointerEvent e)
    {
        if (!isPressing) return;
        PointerUp();
        if (Object.World.Input.PointerCancelled || !IsActiveAndEnabled) return;
        if (panelState == CardDeckPanelState.Normal || PointerTravel < ClickDistance) OnClick();
    }

    public void OnPointerEnter(PointerEvent e) => Hover(true);

    public void OnPointerExit(PointerEvent e) => Hover(false);

    protected abstract void SetUI();

    protected virtual void OnClick() => ShowInfoPanel();

    /// <summary>Runs every frame of a press.</summary>
    protected abstract void WhilePressed();

    protected override void OnFrame()
    {
        if (Pointer.IsRightClickOn(Object)) ShowInfoPanel();
        if (!isPressing) return;
        pressSeconds += Clock.FrameTime;
        WhilePressed();
    }

    protected override void OnDisabled()
    {
        isPressing = isHovered = false;
        scaling?.Kill();
        face.LocalScale = Vector3.One;
    }

    /// <summary>Covers a card that the player can't play, with the reason if it is out of their reach.</summary>
    protected void ShowUnlockCover()
    {
        var card = myController.cardExcel;
        if (card.functionalType == ECardFunctionalType.OnlyForShow) Lock(Localizer.GetLocalization(Texts, "TobeOpenText"));
        else if (card.GetCardArenaType() is var ladder && ladder.PlayerLevel() < card.requiredArenaLevel) Lock(ladder.NumberText(card.requiredArenaLevel));
        else notFoundPanel.Active = true;
    }

    /// <param name="textID"><c>null</c> hides the tag.</param>
    protected void ShowTag(string? textID)
    {
        newCardPanel.Active = textID != null;
        if (textID != null) tagText.Content = Localizer.GetLocalization(Texts, textID);
    }

    private void UpdateTag() => ShowTag(panelState == CardDeckPanelState.Normal && myController.cardInfo.IsNew ? "newCardTag" : null);

    private void Lock(string reason)
    {
        unlockPanel.Active = true;
        cantInteractReasonText.Content = reason;
    }

    private void Hover(bool isOver)
    {
        isHovered = isOver;
        UpdateScale();
    }

    private void UpdateScale()
    {
        scaling?.Kill();
        if (IsActiveAndEnabled) scaling = face.TweenScale(isPressing ? 0.95f : isHovered ? 1.04f : 1, 0.08f);
    }
}
