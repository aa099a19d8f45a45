/*
 * Bundles the sub-actions of one explosion with its coordinates, which only the log text uses
 * here, and asks for a death check.
 */
namespace ZarnGame;

/// <summary>All that one explosion does, shown as one.</summary>
public class Bomb_GroupDA(int x, int y, List<DisplayActionBase>? subDAs) : DisplayActionBase(subDAs)
{
    public int x = x;
    public int y = y;

    public override bool ShouldCheckDeath => true;

    public override string GetDALog() =>
        base.GetDALog() + $"[pos ({x},{y})]; SubDA [{string.Concat(subActions.Select(static action => $"[{action}]"))}]";
}
