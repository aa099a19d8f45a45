/*
 * Bundles sub-actions like DestinyDice_GroupDA, but under a separate type.
 */
namespace ZarnGame;

public class DestinyDice_Single_GroupDA : DisplayActionBase
{
    public DestinyDice_Single_GroupDA(List<DisplayActionBase>? subDAs) : base(subDAs) { }
}
