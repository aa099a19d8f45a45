/*
 * Sets off an explosion centred on the target's slot, then ignites the NPCs around it with the
 * target's index. The target must stand on a slot.
 */
namespace ZarnGame;

/// <summary>An explosion around the target; it spares the target and is credited to them.</summary>
public class Pimsy_ChCard : CharacterActiveSkillCardBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var target = model.players[input.targetPlayerIndex];
        var slot = target.currentSlot!;
        // The damage record names the skill's caster, while the target's index goes in as a
        // separate argument. The result isn't played on its own but inside Bomb_GroupDA, after the
        // bomb has appeared.
        var blast = ExplosionComputer.getExplosionDAList(
            model, slot, EDirection.Middle, GetArea(), SkillDamage.Hit(input.casterIndex, cardLevelExcel!.param1), TriggerEvent.SmallBoom,
            target.playerIndex, isDirectDamage: true);
        return
        [
            slot.ShowEffect("PimsBomb"),
            new Bomb_GroupDA(slot.x, slot.y, blast),
            .. ExplosionComputer.IgniteNPC(model, slot, GetArea(), target.playerIndex, isIgnited: true),
        ];
    }

    public override bool IsEffectiveAt(BattleModel model, UsingCardInput input) => HitsAnything(model, input);

    public override List<UsingCardInput> GetAllPossibleInput(BattleModel model, UsingCardInput input)
    {
        var player = model.getCurrentPlayer()!;
        // The search starts from the current player's slot, not from a target. One player nearby
        // who isn't an ally is enough to offer the input unchanged; otherwise there is no input at
        // all.
        return PlayersAround(player.currentSlot!.GetCoordinate(), model).Any(near => !near.IsAllyOf(player)) ? [input] : [];
    }
}
