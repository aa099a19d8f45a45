namespace ZarnGame.Client;

/// <summary>The players' blocks of a battle without a local player.</summary>
public class ReplayBattlePlayerInfoRootPanel : BattlePlayerInfoRootPanel
{
    /// <summary>Shows life and mana as they are, so that they don't roll up from zero after a jump.</summary>
    public void SetCountersAtOnce()
    {
        foreach (var block in playerInfoPanels.Values)
        {
            block.txtLife.SetNumberForce(block.ownerPlayer.currentLife);
            block.txtMana.SetNumberForce(block.ownerPlayer.currentMana);
        }
    }

    protected override PlayerBase LeftPlayerOf(IReadOnlyList<PlayerBase> players) => players[0];
}
