/*
 * Bundles the given sub-actions into one action whose ShouldCheckDeath is true.
 */
namespace ZarnGame;

public class Poison_GroupDA : DisplayActionBase
{
    public Poison_GroupDA(List<DisplayActionBase>? subDAs) : base(subDAs) { }

    public override bool ShouldCheckDeath => true;
}
