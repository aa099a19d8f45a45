/*
 * Replaces the countdown of rounds with one of steps, kept in stepCount.
 */
namespace ZarnGame;

/// <summary>A buff that counts its holder's steps.</summary>
public abstract class StepAbilityBuffBase(int stepCount) : AbilityBuffBase
{
    public int stepCount = stepCount;

    public override void TurnCountDown() => stepCount--;

    /// <summary>
    /// The turn field is fixed at -1, and the steps left go into otherParam.
    /// </summary>
    public override ML_StateBuff GetMLState() => new() { buffId = (int)buffType, buffTurn = -1, otherParam = stepCount };

    public override string ToString()
    {
        var count = mBuffSustainRule == EBuffSustainRule.Infinity ? "infinity" : stepCount.ToString();
        return $"Buff = {name}, ID = {buffId}, step count = {count}, Type = {buffType}";
    }
}
