/*
 * Splits the players around the target slot into allies and others, then damages the others by
 * param1 and calls Help for each ally. Announce and Help are the steps that a subclass can change,
 * as Sorrel_Witch_ChCard does, while the order in GetEffects stays fixed.
 */
namespace ZarnGame;

/// <summary>Hurts the enemies in an area and heals her own side there.</summary>
public class Sorrel_ChCard : CharacterActiveSkillCardBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var caster = GetCaster(model, input);
        // A lookup gives an empty sequence for a missing key, so an area with only allies or only
        // enemies needs no check.
        var reached = PlayersAround(input.targetSlot, model).ToLookup(player => player.IsAllyOf(caster));
        return
        [
            .. Announce(model.mapData.getSlot(input.targetSlot)!),
            new PerformanceDA("OneForAll", AreaAt(model, input), useFirstOneAsTrigger: false, waitAnimFinish: true, AddSortingOrder: 0),
            .. reached[false].Select(enemy => new ReceiveDamageDA(enemy.playerIndex, SkillDamage.Hit(caster.playerIndex, cardLevelExcel!.param1))),
            .. reached[true].SelectMany(ally => Help(ally, caster, model)),
        ];
    }

    /// <summary>
    /// One player in the area is enough, whether friend or enemy, since both sides are affected.
    /// </summary>
    public override bool IsEffectiveAt(BattleModel model, UsingCardInput input) => PlayersAround(input.targetSlot, model).Any();

    protected virtual List<DisplayActionBase> Announce(MapGridSlot center) => [center.ShowEffect("Black2s")];

    /// <summary>
    /// The heal names the caster as its source, not the ally who receives it.
    /// </summary>
    protected virtual List<DisplayActionBase> Help(PlayerBase ally, PlayerBase caster, BattleModel model) =>
    [
        new ReceiveDamageDA(ally.playerIndex, SkillDamage.Heal(caster.playerIndex, cardLevelExcel!.param2)),
        ally.Perform(CharacterEvent.OnSelfTeamWonder, "OneForAll"),
    ];
}
