/*
 * Bundles the given sub-actions into one action whose ShouldCheckDeath is true.
 */
namespace ZarnGame;

public class WolfpackGroupDA : DisplayActionBase
{
    public WolfpackGroupDA(List<DisplayActionBase>? subDAs) : base(subDAs) { }

    public override bool ShouldCheckDeath => true;
}
