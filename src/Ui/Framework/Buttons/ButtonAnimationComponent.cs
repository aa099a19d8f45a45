using Engine;

namespace ZarnGame.Ui;

/// <summary>
/// The game's button. It sinks and springs back, makes a sound, and fires only after a real click: not after a
/// drag, not when released beside it, and not when the touch merely stopped a scrolling list.
/// </summary>
[NeedsRect]
public partial class ButtonAnimationComponent : Component, IPressHandler, IHoverHandler
{
    private static readonly WorldLocal<ButtonAnimationComponent?> LastPressed = new();

    public bool interactable = true;

    /// <summary>The click.</summary>
    public ControlEvent CallBackFunction = new();

    /// <summary>Its release animation calls <see cref="PointerUpCallBack"/>; without one that happens on release.</summary>
    [NotCopied] public Animator? anim;

    /// <summary>The last release was a click.</summary>
    [NotCopied] public bool shouldCallBack = true;

    /// <summary>The picture that screens change.</summary>
    public Image? image;

    [NotCopied] protected bool dragged;
    [NotCopied] protected bool hasPressDown;
    [NotCopied] private bool _isInRect;
    [NotCopied] private bool isSunk;

    public bool isPlaySound = true;
    public SoundEvent soundEvent = SoundEvent.ButtonClick;

    /// <summary>The click, by the name that templates use for all controls.</summary>
    public ControlEvent Click { get => CallBackFunction; set => CallBackFunction = value; }

    /// <summary>A button is held down, or is about to answer a click.</summary>
    public static bool IsAnyDown => LastPressed.Value is { anim: { IsActiveAndEnabled: true } face } pressed && (pressed.isSunk || face.IsInState("Down"));

    public virtual void OnPointerUp(PointerEvent e)
    {
        if (!interactable || !hasPressDown)
        {
            Interrupt();
            return;
        }
        hasPressDown = false;
        // During the second press of a double click, the first click may close the screen or change it.
        var isLate = GetComponentInParent<UIBase>() is { } screen && (screen.isDeleting || !Pointer.IsPressFor(Object));
        shouldCallBack = !dragged && _isInRect && !isLate;
        Pointer.DragThreshold = 10;
        if (!Rise()) PointerUpCallBack();
    }

    public virtual void OnPointerExit(PointerEvent e)
    {
        _isInRect = false;
        ShowHover(false);
    }

    public virtual void OnPointerEnter(PointerEvent e)
    {
        _isInRect = true;
        ShowHover(interactable);
    }

    public virtual void OnPointerDown(PointerEvent e)
    {
        if (GetComponentInParent<ScrollView>() is { } list && list.Velocity != default)
        {
            list.Velocity = default;
            hasPressDown = false;
            return;
        }
        dragged = false;
        hasPressDown = true;
        if (!interactable)
        {
            if (isPlaySound && isGrey) AudioManager.Instance.PlaySound(SoundEvent.ButtonGrey);
            return;
        }
        // The press animation restores the look that it started from.
        ShowHover(false);
        isSunk = Move("Down");
        LastPressed.Value = this;
        if (isPlaySound) AudioManager.Instance.PlaySound(soundEvent);
    }

    /// <summary>The release animation has come to the moment at which the game answers.</summary>
    public virtual void PointerUpCallBack()
    {
        if (shouldCallBack) CallBackFunction.Invoke();
    }

    public virtual void SetInteractableAndGrey(bool value)
    {
        SetInteractable(value);
        SetGrey(!value);
    }

    public virtual void SetInteractable(bool value) => interactable = value;

    /// <summary>Whether it reacts, and whether it looks so: a grey button can still say why it is grey.</summary>
    public void SetInteractable(bool interactable, bool showInteractable)
    {
        SetInteractableAndGrey(showInteractable);
        this.interactable = interactable;
    }

    /// <param name="click_event">Replaces all previous click listeners; <c>null</c> keeps them.</param>
    public void SetInteractable(Action? click_event, bool interactable, bool showInteractable)
    {
        SetInteractableAndGrey(showInteractable);
        if (click_event is not null)
        {
            CallBackFunction = new ControlEvent();
            CallBackFunction.Add(click_event);
        }
        this.interactable = interactable;
    }

    /// <summary>Forgets the press, for a row that is used again.</summary>
    public void ResetButton() => dragged = hasPressDown = false;

    /// <summary>The press has become a drag of something else: its release is no click.</summary>
    public void SetDragged() => dragged = true;

    /// <summary>The pointer is over the button.</summary>
    public bool CheckInPanel() => _isInRect;

    protected override void OnCreated() => anim = GetComponent<Animator>();

    protected override void OnFocusChanged(bool focused) => Interrupt();

    protected override void OnPauseChanged(bool paused) => Interrupt();

    /// <summary>The press fires nothing any more, but the button must not stay down.</summary>
    private void Interrupt()
    {
        hasPressDown = false;
        if (!isSunk) return;
        shouldCallBack = false;
        Rise();
    }

    /// <summary>Lightens the face, unless it is grey or pressed.</summary>
    private void ShowHover(bool isOver)
    {
        if (this == null || Object.Find("Plate") is not { } plate) return;
        if (plate.GetComponent<PieceImage>() is { State: PressState.Idle or PressState.Hover } face) face.State = isOver ? PressState.Hover : PressState.Idle;
    }

    private bool Rise()
    {
        isSunk = false;
        return Move("Up");
    }

    private bool Move(string trigger) => anim is { HasDefinition: true, IsActiveAndEnabled: true } && anim.HasTrigger(trigger) && anim.SetTrigger(trigger);
}
