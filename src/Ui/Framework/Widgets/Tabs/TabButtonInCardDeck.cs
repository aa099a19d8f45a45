/*
 * Opens and closes a tab through an animator's "Show" and "Hide" triggers. Toggle calls the
 * virtual Show or Hide, and both end in Move.
 */
using Engine;

namespace ZarnGame.Ui;

/// <summary>A tab whose animation moves it between open and closed.</summary>
[NeedsRect]
public class TabButtonInCardDeck : Component
{
    public ButtonAnimationComponent? button;
    public Animator? anim;
    public Text? txtText;
    public Transform? showPosition;
    public Transform? hidePosition;
    /// <summary>
    /// Null until the first move, so that enabling an untouched tab plays nothing.
    /// </summary>
    [NotCopied] private bool? isOpen;

    public void Toggle(bool isShow)
    {
        if (isShow) Show();
        else Hide();
    }

    public virtual void Show() => Move(true);

    public virtual void Hide() => Move(false);

    public void SetText(string text)
    {
        if (txtText != null) txtText.Content = text;
    }

    protected override void OnCreated()
    {
        if (anim == null) anim = GetComponent<Animator>();
    }

    /// <summary>An animation that was off has forgotten the state.</summary>
    protected override void OnEnabled()
    {
        if (isOpen is { } open) Toggle(open);
    }

    private void Move(bool open)
    {
        // Remembered before the check below, so that a tab toggled while inactive catches up in
        // OnEnabled.
        isOpen = open;
        if (anim == null || !Object.ActiveInHierarchy) return;
        // An opposite trigger still waiting would otherwise play later.
        anim.ResetTrigger(open ? "Hide" : "Show");
        anim.SetTrigger(open ? "Show" : "Hide");
    }
}
