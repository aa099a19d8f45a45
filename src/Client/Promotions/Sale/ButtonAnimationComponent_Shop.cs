using Engine;

namespace ZarnGame.Client;

/// <summary>The shop's tab of the bottom bar.</summary>
public class ButtonAnimationComponent_Shop : MainTabButton
{
    [Part] public Main_ShopButton_PromoteHint promoteScript = null!;
}
