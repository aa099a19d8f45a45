using Engine;

namespace ZarnGame.Battle;

/// <summary>One of the numbers that a player can choose for the next throw.</summary>
public class UIDiceButton : UITaskButton
{
    [Part] public UIDiceIcon _diceIcon = null!;

    [field: NotCopied]
    public int DiceNumber { get; private set; }

    public Task SetButton(int diceNumber)
    {
        DiceNumber = diceNumber;
        return _diceIcon.SetIcon(diceNumber);
    }
}
