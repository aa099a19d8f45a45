using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>
/// A row of the edited deck. Its button or a double click removes the card. A hold or a drag picks it up, to drop it on another place or on
/// the collection; a vertical drag scrolls instead if the deck is longer than its list.
/// </summary>
[NeedsRect]
public class DraggableObjectDeleteCard : Component, IPressHandler, IDragHandler
{
    private const float clickdelay = 0.5f;
    private const float PickUpSeconds = 0.2f;

    /// <summary>In world units: a list that has moved this far since the press is being scrolled.</summary>
    private const float ScrolledDistance = 1;

    [Part] private DeckRowLook look = null!;
    [Part] private CanvasGroup fade = null!;

    [NotCopied] private NewCardDeckPanel panelManager = null!;
    [NotCopied] private DraggableCard? pickedUp;
    private bool isMouseDown;
    private bool isScrolling;
    private float pressSeconds;
    private double clicktime;
    private Vector3 startScrollPos;

    [field: NotCopied]
    public NewCardController myController { get; private set; } = null!;

    public int myIndex => panelManager.currentCardObjects.IndexOf(this);

    public bool isOperating => pickedUp != null;

    private ScrollView List => GetComponentInParent<ScrollView>()!;

    public void Init(NewCardController cardController, NewCardDeckPanel parentPanel)
    {
        myController = cardController;
        panelManager = parentPanel;
        // A press on the row's previous card isn't the first half of a double click on this one.
        clicktime = double.NegativeInfinity;
        Object.Name = cardController.cardExcel.cardName;
        look.SetUI(cardController);
    }

    public void OnClick_Remove()
    {
        if (CanEditOrExplain()) panelManager.RemoveCardFromDeck(myIndex);
    }

    public void OnPointerDown(PointerEvent e)
    {
        if (!CanEditOrExplain()) return;
        var now = Clock.RealTime;
        if (now - clicktime < clickdelay)
        {
            panelManager.RemoveCardFromDeck(myIndex);
            return;
        }
        clicktime = now;
        isMouseDown = true;
        pressSeconds = 0;
        startScrollPos = List.Content!.Position;
    }

    public void OnPointerUp(PointerEvent e) => isMouseDown = false;

    public void OnBeginDrag(PointerEvent e)
    {
        if (isOperating) return;
        var way = Vector2.Abs(e.Position - e.PressPosition);
        isScrolling = way.Y > way.X && List.Content!.Height > List.Object.Rect.Height;
        if (isScrolling) List.OnBeginDrag(e);
        else if (isMouseDown) SetToSelect();
    }

    public void OnDrag(PointerEvent e)
    {
        if (isScrolling) List.OnDrag(e);
    }

    public void OnEndDrag(PointerEvent e)
    {
        if (isScrolling) List.OnEndDrag(e);
        isScrolling = false;
    }

    protected override void OnFrame()
    {
        fade.Alpha = isOperating ? 0.35f : 1;
        if (Pointer.IsRightClickOn(Object)) CardInfoPopups.Open(myController, CardDeckPanelState.EditDeck);
        if (!isMouseDown) return;
        pressSeconds += Clock.FrameTime;
        if (pressSeconds > PickUpSeconds && Vector3.Distance(List.Content!.Position, startScrollPos) < ScrolledDistance) SetToSelect();
    }

    /// <summary>A locked place that the player can't edit yet says what unlocks it.</summary>
    private bool CanEditOrExplain()
    {
        if (myController.cardExcel.CanEditInDeck(panelManager.playerData)) return true;
        Screens.ShowLifeTimeMessage(myController.cardInfo.GetDescNew(isComplicated: true));
        return false;
    }

    private void SetToSelect()
    {
        isMouseDown = isScrolling = false;
        // Switching the list off ends its drag and its momentum.
        List.Enabled = false;
        List.Enabled = true;
        pickedUp = panelManager.StartDrag(myController, myIndex, MouseUp);
    }

    private void MouseUp(DraggableCard dropped)
    {
        if (dropped.isInRight()) panelManager.MoveCardToNewPlace(myIndex, dropped.IwantToGoTo);
        else if (dropped.isInLeft()) panelManager.RemoveCardFromDeck(myIndex);
    }
}
