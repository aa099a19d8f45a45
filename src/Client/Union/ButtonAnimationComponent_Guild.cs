using Engine;

namespace ZarnGame.Client;

/// <summary>The union's tab of the bottom bar. Its hint is red for news and green for something to collect or to ask for.</summary>
public class ButtonAnimationComponent_Guild : MainTabButton
{
    [Part] public Image imgRedHint = null!;
}
