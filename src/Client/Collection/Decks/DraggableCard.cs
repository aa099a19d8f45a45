using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>
/// The card under the pointer during a drag, whether it came from the collection or from the deck. It looks like a whole card over the
/// collection and like a row over the deck. Destroys itself when the drag ends.
/// </summary>
[NeedsRect]
public class DraggableCard : Component
{
    /// <summary>The deck index of a card that isn't in the deck.</summary>
    public const int FromCollection = int.MinValue;

    [Part] private SceneObject leftObj = null!;
    [Part] private DeckRowLook rightObj = null!;
    [Part] private CardInfoDisplayInDeckPanel cardInfoDisplay = null!;
    [Part] private Animator anim = null!;

    [NotCopied] private NewCardDeckPanel panelManager = null!;
    [NotCopied] private Action<DraggableCard>? callBack;
    private int deckIndex;

    [field: NotCopied]
    public NewCardController myController { get; private set; } = null!;

    /// <summary>The deck index after which the card would go; -1 for the first place.</summary>
    public int IwantToGoTo { get; private set; }

    private Vector2 Pointer => Object.World.Input.PointerPosition;

    /// <param name="releaseCallback">Not called if the drag is cancelled.</param>
    public void Init(NewCardController card, NewCardDeckPanel panel, int indexInDeck, Action<DraggableCard> releaseCallback)
    {
        myController = card;
        panelManager = panel;
        deckIndex = indexInDeck;
        callBack = releaseCallback;
        _ = cardInfoDisplay.SetUpValueAndProgressBar(card);
        cardInfoDisplay.ShowProgress(false);
        rightObj.SetUI(card);
        ShowLook(asRow: indexInDeck != FromCollection);
        Follow();
    }

    public bool isInLeft() => panelManager.IsInside(panelManager.checkIsLeftPanelPlace, Pointer);

    public bool isInRight() => panelManager.IsInside(panelManager.checkIsRightPanelPlace, Pointer);

    public void Cancel()
    {
        panelManager.HideLine();
        Object.Active = false;
        Destroy(Object);
    }

    protected override void OnFrame()
    {
        var input = Object.World.Input;
        Follow();
        if (input.PointerHeld && !input.PointerUp) return;
        if (!input.PointerCancelled) callBack?.Invoke(this);
        Cancel();
    }

    private void Follow()
    {
        Transform.Position = panelManager.ToWorld(Pointer);
        if (isInRight())
        {
            if (leftObj.Active) ShowLook(asRow: true);
            IwantToGoTo = panelManager.AddNewCardPreview(Pointer, deckIndex);
            return;
        }
        if (isInLeft() && !leftObj.Active) ShowLook(asRow: false);
        panelManager.HideLine();
    }

    private void ShowLook(bool asRow)
    {
        leftObj.Active = !asRow;
        rightObj.Object.Active = asRow;
        anim.SetTrigger(asRow ? "ShineSmall" : "ShineBig");
    }
}
