/*
 * Ties a named effect at position x, y to a list of sub-actions. RemoveEffectOnSlotDA carries only
 * a name and an index, so effects of the same name need different indexes to be told apart.
 */
namespace ZarnGame;

/// <summary>Shows an effect until it is removed by name and index, then the sub-actions one after the other.</summary>
public class PutEffectOnSlotDA : DisplayActionBase
{
    public int x;
    public int y;
    public string effectName;
    public int index;
    /// <summary>
    /// Stays null when the constructor without a team is used.
    /// </summary>
    public TeamType? TeamType;

    public PutEffectOnSlotDA(int x, int y, string effectName, List<DisplayActionBase>? subActions, int index) : base(subActions)
    {
        this.x = x;
        this.y = y;
        this.effectName = effectName;
        this.index = index;
    }

    public PutEffectOnSlotDA(
        int x, int y, string effectName, List<DisplayActionBase>? subActions, TeamType? teamType, int index) : base(subActions)
    {
        this.x = x;
        this.y = y;
        this.effectName = effectName;
        TeamType = teamType;
        this.index = index;
    }

    public override bool ShouldCheckDeath => true;

    public override string GetDALog() => base.GetDALog() + $"[x {x}, y{y}, {effectName}]; SubDA [{SubActionLogs()}]";
}
