using Engine;

namespace ZarnGame.Client;

/// <summary>The lobby's button of the payment event.</summary>
public class ButtonAnimationComponent_PayRank : ButtonAnimationComponent_WithLevel
{
    [Part] public Main_PayRankButton_Hint PayRank_BTN_Script = null!;
}
