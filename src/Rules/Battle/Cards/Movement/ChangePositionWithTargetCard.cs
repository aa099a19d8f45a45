/*
 * Swaps the two players' slots, each keeping their clock direction, and then charges the caster.
 */
namespace ZarnGame;

/// <summary>The caster and the target change places.</summary>
public class ChangePositionWithTargetCard : AbstractZarnCardBase
{
    public override int getRandomRequireCount() => 2;

    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var caster = GetCaster(model, input);
        // The price is a share of current life, rounded down: 25 percent of 50 costs 12.
        return [.. Swap(caster, model.players[input.targetPlayerIndex], model), PayLife(caster, (int)(cardLevelExcel!.param1 / 100 * caster.currentLife))];
    }

    public override bool IsEffectiveAt(BattleModel model, UsingCardInput input) => IsElsewhere(model, input);

    private static List<DisplayActionBase> Swap(PlayerBase caster, PlayerBase target, BattleModel model) =>
        [Move(caster, target.currentSlot!, model), Move(target, caster.currentSlot!, model)];

    private static TeleportToPosDA Move(PlayerBase player, MapGridSlot slot, BattleModel model) => Teleport(
        player.playerIndex, slot, model.mapData.GetTargetDirection_WithClockwise(slot, player.currentClockDirection), isSkill: false);
}
