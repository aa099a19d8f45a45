/*
 * Adds one level to a wonder below the maximum. Change tests the limit again, so a wonder at the
 * top gives no action. The AI builds only on wonders of the caster's race.
 */
namespace ZarnGame;

public class HouseBuildCard : WonderCardBase
{
    protected override string EffectName => "HouseBuild";

    protected override bool IsSuitable(WonderSundry wonder, PlayerBase caster) => wonder.level < MaxLevel;

    protected override bool IsWorthIt(WonderSundry wonder, PlayerBase caster) => wonder.level < MaxLevel && wonder.ownRace == caster.info.belongRace;

    protected override List<DisplayActionBase> Change(WonderSundry wonder, BattleModel model, UsingCardInput input) =>
        wonder.level < MaxLevel ? [SetLevel(wonder, wonder.level + 1, input)] : [];
}
