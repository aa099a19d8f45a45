/*
 * Gives a wonder of another race to the caster, with type and level kept and the skin taken from
 * the caster. The AI uses the same test as the rules, so each wonder that may be seized is worth
 * it.
 */
namespace ZarnGame;

public class SeizeLandCard : WonderCardBase
{
    protected override string EffectName => "SeizeLand";

    protected override bool IsSuitable(WonderSundry wonder, PlayerBase caster) => wonder.ownRace != caster.info.belongRace;

    protected override bool IsWorthIt(WonderSundry wonder, PlayerBase caster) => IsSuitable(wonder, caster);

    protected override List<DisplayActionBase> Change(WonderSundry wonder, BattleModel model, UsingCardInput input) =>
        [GiveTo(GetCaster(model, input), wonder, input)];
}
