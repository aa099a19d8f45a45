/*
 * Bundles the given sub-actions into one action whose ShouldCheckDeath is true.
 */
namespace ZarnGame;

public class SingleWolfGroupDA : DisplayActionBase
{
    public SingleWolfGroupDA(List<DisplayActionBase>? subDAs) : base(subDAs) { }

    public override bool ShouldCheckDeath => true;
}
