namespace Engine;

public enum EditEnd
{
    FocusLost,
    Enter,
}

/// <summary>A text input. A text longer than its display scrolls; a mask on the field's object clips it.</summary>
public partial class InputField : Control, IPressHandler, IDragHandler
{
    private const char Dot = '•';

    [NotCopied]
    private readonly TextEditor editor = new();
    [NotCopied]
    private bool isEditing;
    [NotCopied]
    private bool isProposal;
    [NotCopied]
    private long editedSince;
    private string value = "";
    private Text? display;

    /// <summary>After each change of the text, by the player or by code.</summary>
    public ControlEvent<string> Changed { get; set; } = new();

    /// <summary>The player has finished; see <see cref="EndedBy"/>.</summary>
    public ControlEvent<string> EditEnded { get; set; } = new();

    /// <summary>How the last edit ended.</summary>
    public EditEnd EndedBy { get; private set; }

    public string Value
    {
        get => value;
        set
        {
            isProposal = false;
            editor.Limit = Limit;
            editor.ManyLines = ManyLines;
            editor.Set(value ?? "");
            TakeOver();
        }
    }

    /// <summary>How many characters fit; 0 is without limit.</summary>
    public int Limit { get; set; }

    /// <summary>Enter begins a new line instead of ending the edit.</summary>
    public bool ManyLines { get; set; }

    /// <summary>Shows dots, for passwords.</summary>
    public bool IsSecret { get; set; }

    /// <summary>Takes from a pasted text what belongs into the field; <c>null</c> takes all of it.</summary>
    [field: NotCopied]
    public Func<string, string>? TakeFromPasted { get; set; }

    /// <summary>Shows what is typed.</summary>
    public Text? Display
    {
        get => display;
        set
        {
            display = value;
            ShowValue();
        }
    }

    /// <summary>The placeholder, visible while the text is empty. In a centred field it makes way for the caret.</summary>
    public SceneObject? Hint { get; set; }

    public bool IsFocused => isEditing;

    /// <summary>Sets a text that the player may keep. It is selected whenever an edit begins, so that the first letter replaces it.</summary>
    public void Propose(string text)
    {
        Value = text;
        isProposal = true;
        if (isEditing) editor.SelectAll();
    }

    public void Focus() => Pointer.Selected = Object;

    /// <summary>Ends the edit.</summary>
    public void Unfocus()
    {
        if (IsSelected) Pointer.Selected = null;
    }

    public virtual void OnPointerDown(PointerEvent e)
    {
        // It may have been selected while it was not interactable.
        if (!isEditing) SelectionChanged();
        // The press that begins the edit leaves a proposal selected.
        if (isEditing && !(isProposal && editedSince == Object.World.Clock.FrameCount)) PutMark(e, extend: false);
    }

    public virtual void OnPointerUp(PointerEvent e) { }

    public virtual void OnBeginDrag(PointerEvent e) { }

    public virtual void OnDrag(PointerEvent e)
    {
        if (isEditing) PutMark(e, extend: true);
    }

    public virtual void OnEndDrag(PointerEvent e) { }

    internal override void StepSelected()
    {
        if (!isEditing) return;
        var input = Object.World.Input;
        // Insert first, so that an Enter in the same frame includes the last letters.
        if (input.TypedText.Length > 0) editor.Insert(input.TypedText);
        ReadKeys(input);
        TakeOver();
        if (isEditing) ShowMark();
    }

    private protected override void SelectionChanged()
    {
        if (IsSelected && IsInteractable)
        {
            isEditing = true;
            editor.Limit = Limit;
            editor.ManyLines = ManyLines;
            editor.Set(value);
            editedSince = Object.World.Clock.FrameCount;
            if (isProposal) editor.SelectAll();
            ShowHint();
            ShowMark();
        }
        else if (!IsSelected) End(EditEnd.FocusLost);
    }

    private protected override void ActivityChanged()
    {
        base.ActivityChanged();
        if (IsActiveAndEnabled) ShowValue();
    }

    private void End(EditEnd how)
    {
        if (!isEditing) return;
        isEditing = false;
        EndedBy = how;
        HideMark();
        ShowHint();
        Unfocus();
        EditEnded.Invoke(value);
    }

    private void TakeOver()
    {
        if (editor.Text == value) return;
        isProposal = false;
        value = editor.Text;
        ShowValue();
        Changed.Invoke(value);
    }

    private void ShowValue()
    {
        ShowHint();
        if (display == null) return;
        display.ObeysTags = false;
        display.Wraps = ManyLines;
        display.Content = IsSecret ? new string(Dot, value.Length) : value;
    }

    private void ShowHint()
    {
        var isUnderCaret = isEditing && display is { Alignment: Alignment.UpperCenter or Alignment.MiddleCenter or Alignment.LowerCenter };
        if (Hint != null) Hint.Active = value.Length == 0 && !isUnderCaret;
    }

    private void PutMark(PointerEvent e, bool extend)
    {
        if (display == null) return;
        var (min, size) = display.Rect.LocalRect;
        var point = e.PointIn(display.Rect) - min;
        editor.MoveTo(display.Layout.CaretFrom(point.X, size.Y - point.Y), extend);
    }
}
