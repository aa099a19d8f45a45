/*
 * Builds the action list of a beam that runs along the caster's route. Pass walks the route and
 * calls Catch for the players met; Catch returns the hit at once but collects the pulls and
 * landing slots in two shared collections. GetEffects then plays the beam, the pulls, and last a
 * LetGo for each pulled player.
 */
namespace ZarnGame;

/// <summary>A beam from the caster through the target slot; it damages the players it meets and pulls them towards the caster.</summary>
/// <param name="fire">The effect on the target slot.</param>
public abstract class BeamSkillBase(string fire) : CharacterActiveSkillCardBase
{
    protected abstract string BeamEffect { get; }

    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var caster = GetCaster(model, input);
        var (start, target, beam) = (caster.currentSlot!, model.mapData.getSlot(input.targetSlot)!, BeamEffect);
        // Nobody is pulled before the beam has reached its end.
        var pulls = new List<DisplayActionBase>();
        // Keyed by player index, so a player caught twice keeps only the last landing slot and is
        // let go once.
        var pulled = new Dictionary<int, MapSlotCoordinate>();
        // Catch fills pulls and pulled as a side effect of this call, so both may only be read
        // after it.
        var way = Pass(
            Route(model, input, caster, GetArea().range), caster, model,
            (from, to) => new EffectMoveOneStepDA(beam, from.x, from.y, to.x, to.y, 0),
            (player, distance) => Catch(player, distance, caster, model, pulls, pulled));
        return
        [
            .. InTheDark(input.targetSlot,
            [
                target.ShowEffect("Black2s"),
                target.ShowEffect(fire),
                new PutEffectOnSlotDA(start.x, start.y, beam, null, 0),
                .. way,
                new RemoveEffectOnSlotDA(beam, 0),
                .. pulls,
            ]),
            .. pulled.SelectMany(static landing => LetGo(landing.Key, landing.Value)),
        ];
    }

    private List<DisplayActionBase> Catch(
        PlayerBase player, int distance, PlayerBase caster, BattleModel model, List<DisplayActionBase> pulls, Dictionary<int, MapSlotCoordinate> pulled)
    {
        // The casts drop fractions, so 0.5 counts as 0 and switches that part off.
        var (damage, steps) = ((int)cardLevelExcel!.param1, (int)cardLevelExcel.param2);
        var actions = new List<DisplayActionBase>();
        if (damage != 0) actions.Add(new ReceiveDamageDA(player.playerIndex, SkillDamage.Hit(caster.playerIndex, damage)));
        // Without a pull there is no landing entry and no attract effect, hence nothing for LetGo
        // to undo.
        if (steps == 0) return actions;
        pulls.AddRange(PlayerMoveOneStep_NewDA.GetAttractEnemyPlayerDAList(model, caster, player, steps, distance, out var landing)!);
        pulled[player.playerIndex] = landing;
        // The last argument is the player index, the same key by which LetGo removes the effect.
        actions.Add(new PutEffectOnPlayerDA(player.playerIndex, GameDefinitions.Instance.AttractFx, null, player.playerIndex));
        return actions;
    }

    private static List<DisplayActionBase> LetGo(int player, MapSlotCoordinate landing) =>
        [new RemoveEffectOnSlotDA(GameDefinitions.Instance.AttractFx, player), new New_PlayerStayAtSlotDA(player, landing)];
}
