/*
 * Takes one level off a wonder, so 3 becomes 2. The checks admit only levels above 1; Change
 * itself turns a wonder at level 1 into an empty one. The AI leaves wonders of the caster's race
 * alone.
 */
namespace ZarnGame;

public class HouseBreakCard : WonderCardBase
{
    protected override string EffectName => "HouseBreak";

    protected override bool IsSuitable(WonderSundry wonder, PlayerBase caster) => wonder.level > 1;

    protected override bool IsWorthIt(WonderSundry wonder, PlayerBase caster) => wonder.level > 1 && wonder.ownRace != caster.info.belongRace;

    protected override List<DisplayActionBase> Change(WonderSundry wonder, BattleModel model, UsingCardInput input) =>
        [wonder.level > 1 ? SetLevel(wonder, wonder.level - 1, input) : TearDown(wonder, input)];
}
