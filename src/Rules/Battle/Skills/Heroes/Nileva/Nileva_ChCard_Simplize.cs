/*
 * Sets up BeamSkillBase with its names, and counts as effective only if IsAnybodyAhead agrees.
 */
namespace ZarnGame;

public class Nileva_ChCard_Simplize() : BeamSkillBase("HeartFire_Egypt")
{
    protected override string BeamEffect => GameDefinitions.Instance.HeartBeam_Egypt;

    public override bool IsEffective(BattleModel model, PlayerBase caster) => IsAnybodyAhead(model, caster);
}
