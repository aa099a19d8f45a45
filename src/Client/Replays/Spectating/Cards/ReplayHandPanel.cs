namespace ZarnGame.Client;

/// <summary>The cards that the player holds, oldest first.</summary>
public class ReplayHandPanel : SpectatorHandPanel
{
    protected override List<AbstractZarnCardBase> CardsOf(PlayerBase player) => [.. player.cardControl.hands.Values];
}
