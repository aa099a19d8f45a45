using Engine;

namespace ZarnGame.Ui;

/// <summary>Puts the golden ring around an input field while it has the keyboard.</summary>
[NeedsRect]
public sealed class FocusRing : Component
{
    /// <summary>The field's picture.</summary>
    public PieceImage? Plate { get; set; }

    protected override void OnFrame()
    {
        if (Plate == null || Object.GetComponent<InputField>() is not { } field) return;
        Plate.State = field.IsFocused ? PressState.Hover : PressState.Idle;
    }
}
