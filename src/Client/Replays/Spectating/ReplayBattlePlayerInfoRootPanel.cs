namespace ZarnGame.Client;

/// <summary>The players' blocks of a battle without a local player.</summary>
public class ReplayBattlePlayerInfoRootPanel : BattlePlayerInfoRootPanel
{
    protected override PlayerBase LeftPlayerOf(IReadOnlyList<PlayerBase> players) => players[0];
}
