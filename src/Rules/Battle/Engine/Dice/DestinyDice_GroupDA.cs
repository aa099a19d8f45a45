/*
 * Bundles the given sub-actions, which the base class receives, as one action.
 */
namespace ZarnGame;

public class DestinyDice_GroupDA : DisplayActionBase
{
    public DestinyDice_GroupDA(List<DisplayActionBase>? subDAs) : base(subDAs) { }
}
