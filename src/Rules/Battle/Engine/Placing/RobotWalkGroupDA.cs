/*
 * Bundles the sub-actions of a walk with its start position and animation name; its
 * ShouldCheckDeath is true.
 */
namespace ZarnGame;

public class RobotWalkGroupDA : DisplayActionBase
{
    public int startX;
    public int startY;
    public string animationName;

    public RobotWalkGroupDA(int startX, int startY, string animationName, List<DisplayActionBase>? subDAs) : base(subDAs)
    {
        this.startX = startX;
        this.startY = startY;
        this.animationName = animationName;
    }

    public override bool ShouldCheckDeath => true;

    /// <summary>
    /// Start and animation name precede the sub-actions, whose text comes from SubActionLogs.
    /// </summary>
    public override string GetDALog() =>
        base.GetDALog() + $"[startPos ({startX}, {startY}), {animationName}]; SubDA [{SubActionLogs()}]";
}
