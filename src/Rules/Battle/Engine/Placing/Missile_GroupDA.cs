/*
 * Bundles sub-actions with a map position and a missile name; its ShouldCheckDeath is true.
 */
namespace ZarnGame;

public class Missile_GroupDA : DisplayActionBase
{
    public int x;
    public int y;
    public string missileName = "";

    public Missile_GroupDA(int x, int y, List<DisplayActionBase>? subDAs, string missileName = "") : base(subDAs)
    {
        this.x = x;
        this.y = y;
        this.missileName = missileName;
    }

    public override bool ShouldCheckDeath => true;

    /// <summary>
    /// Sub-actions are joined without a separator, each in its own brackets, such as [a][b].
    /// </summary>
    public override string GetDALog() =>
        base.GetDALog() + $"[pos ({x},{y})]; SubDA [{string.Concat(subActions.Select(action => $"[{action}]"))}]";
}
