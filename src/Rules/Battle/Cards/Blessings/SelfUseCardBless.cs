/*
 * Narrows the inherited card cast to one target, the caster.
 */
namespace ZarnGame;

public class SelfUseCardBless : UseCardBlessBase
{
    protected override IEnumerable<PlayerBase> Targets(BattleModel model, PlayerBase caster) => [caster];
}
