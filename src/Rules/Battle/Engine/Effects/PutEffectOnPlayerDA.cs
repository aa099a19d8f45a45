/*
 * Ties a named effect on a player to sub-actions, which the base class receives and the log lists.
 */
namespace ZarnGame;

public class PutEffectOnPlayerDA : DisplayActionBase
{
    public int playerIndex;
    public string effectName;
    public int index;

    public PutEffectOnPlayerDA(
        int playerIndex, string effectName, List<DisplayActionBase>? subActions, int index) : base(subActions)
    {
        this.playerIndex = playerIndex;
        this.effectName = effectName;
        this.index = index;
    }

    /// <summary>
    /// Asks for the check even when there are no sub-actions.
    /// </summary>
    public override bool ShouldCheckDeath => true;

    public override string GetDALog() =>
        base.GetDALog() + $"[playerIndex {playerIndex}, {effectName}]; SubDA [{SubActionLogs()}]";
}
