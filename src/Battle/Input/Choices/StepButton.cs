using Engine;

namespace ZarnGame.Battle;

/// <summary>One number of steps to choose: a face of the die, or where it leads with several dice.</summary>
[NeedsRect]
public class StepButton : Component
{
    [Part] public PieceImage plate = null!;
    [Part] public Text total = null!;
    [NotCopied] private string? face;

    public void Show(int value, int diceCount)
    {
        face ??= plate.Piece;
        plate.Piece = diceCount > 1 ? "iconbutton color=paper" : face;
        total.Object.Active = diceCount > 1;
        total.Content = $"{value * diceCount}";
    }
}
