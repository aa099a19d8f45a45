/*
 * Hands "PresidorAxe" to AreaStrikeSkillBase and is effective only if IsAnybodyAhead agrees.
 */
namespace ZarnGame;

/// <summary>Swings an axe.</summary>
public class Presidor_ChCard_Simplize() : AreaStrikeSkillBase("PresidorAxe")
{
    public override bool IsEffective(BattleModel model, PlayerBase caster) => IsAnybodyAhead(model, caster);
}
