/*
 * Supplies BeamSkillBase with the "HeartFire" name and the HeartBeam effect.
 */
namespace ZarnGame;

public class Sorrel_ChCard_Simplize() : BeamSkillBase("HeartFire")
{
    protected override string BeamEffect => GameDefinitions.Instance.HeartBeam;
}
