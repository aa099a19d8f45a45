/*
 * Bundles the given sub-actions into one action whose ShouldCheckDeath is true.
 */
namespace ZarnGame;

public class MissileSlot_SinglePlayer_GroupDA : DisplayActionBase
{
    public MissileSlot_SinglePlayer_GroupDA(List<DisplayActionBase>? subDAs) : base(subDAs) { }

    public override bool ShouldCheckDeath => true;
}
