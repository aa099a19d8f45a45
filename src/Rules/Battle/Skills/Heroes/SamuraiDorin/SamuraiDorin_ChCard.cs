/*
 * Wraps a single damage action for the target in Strike, which also gets the caster, the target's
 * slot and the name of the slash.
 */
namespace ZarnGame;

/// <summary>Slashes the target alone.</summary>
public class SamuraiDorin_ChCard : EarlyStrikeSkillBase
{
    /// <summary>
    /// SamuraiDorin_ChCard_Simplize uses this name too, so a change affects both skills.
    /// </summary>
    internal const string slashName = "dorinSlash";

    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input) => GetDAList(model, input);

    public List<DisplayActionBase> GetDAList(BattleModel model, UsingCardInput input)
    {
        var target = model.players[input.targetPlayerIndex];
        return Strike(
            model.players[input.casterIndex], target.currentSlot!, slashName,
            [new ReceiveDamageDA(target.playerIndex, GetDamage(model.turnCount, input.casterIndex))]);
    }
}
