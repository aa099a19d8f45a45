/*
 * Leaves finding and checking the wonder to the base class and empties it, whatever its level.
 * IsWorthIt only steers the AI away from wonders of the caster's race.
 */
namespace ZarnGame;

/// <summary>Tears a wonder down.</summary>
public class MonsterCard : WonderCardBase
{
    protected override string EffectName => "Monster";

    protected override bool IsWorthIt(WonderSundry wonder, PlayerBase caster) => wonder.ownRace != caster.info.belongRace;

    protected override List<DisplayActionBase> Change(WonderSundry wonder, BattleModel model, UsingCardInput input) => [TearDown(wonder, input)];
}
