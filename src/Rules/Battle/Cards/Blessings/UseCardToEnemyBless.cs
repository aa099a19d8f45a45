/*
 * Aims the inherited card cast at the caster's enemies.
 */
namespace ZarnGame;

public class UseCardToEnemyBless : UseCardBlessBase
{
    protected override IEnumerable<PlayerBase> Targets(BattleModel model, PlayerBase caster) => model.getEnemyPlayer(caster.playerIndex);
}
