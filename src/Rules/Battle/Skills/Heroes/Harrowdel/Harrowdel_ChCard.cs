/*
 * Fires several missiles at one slot, each with its own explosion, and explodes NPCs once.
 * MissileCount sets the number for the played skill, the forecast and the AI's lethal test alike.
 * GetAllPossibleInput decides whether an AI uses the skill now: it returns the given input
 * unchanged or an empty list.
 */
namespace ZarnGame;

/// <summary>Missiles, and one more for each level of the best wonder that the caster's side has.</summary>
public class Harrowdel_ChCard : CharacterActiveSkillCardBase
{
    public override bool IsEffectiveAt(BattleModel model, UsingCardInput input) => HitsAnything(model, input);

    /// <summary>
    /// Counted per level of the best wonder: 0.4 at level 1, 0.8 at level 2, and certain from level
    /// 3, where 1.2 is above any draw.
    /// </summary>
    private const float ChanceOfWonderLevel = 0.4f;

    // The values are unused, but stored replays contain this many.
    public override int getRandomRequireCount() => 5;

    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var (caster, slot) = (model.players[input.casterIndex], model.mapData.getSlot(input.targetSlot)!);
        var actions = new List<DisplayActionBase>
        {
            new PerformanceDA(TriggerEvent.Harrowdel_Ult), caster.currentSlot!.ShowEffect("DiamondLaunch"),
        };
        for (var i = 0; i < MissileCount(caster, model); i++)
        {
            actions.Add(new Missile_GroupDA(slot.x, slot.y, Blast(model, slot, input), "DiamondMissile"));
            // NPCs explode only after the first missile: three missiles give missile, NPCs,
            // missile, missile.
            if (i == 0) actions.AddRange(ExplosionComputer.ExplodeNPC(model, slot, EDirection.Middle, GetArea()));
        }
        return actions;
    }

    /// <summary>The AI counts on few NPCs.</summary>
    protected override List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input)
    {
        var slot = model.mapData.getSlot(input.targetSlot)!;
        var actions = new List<DisplayActionBase>();
        for (var i = 0; i < MissileCount(model.players[input.casterIndex], model); i++)
        {
            actions.AddRange(Blast(model, slot, input));
            // Uses a cross of 1 where the played skill uses GetArea, so the two can reach
            // different NPCs.
            if (i == 0) actions.AddRange(ExplosionComputer.ExplodeNPC(model, slot, EDirection.Middle, new DistanceStruct(EDistanceRule.Cross, 1)));
        }
        return actions;
    }

    private List<DisplayActionBase> Blast(BattleModel model, MapGridSlot slot, UsingCardInput input) => ExplosionComputer.getExplosionDAList(
        model, slot, EDirection.Middle, GetArea(), SkillDamage.Hit(input.casterIndex, cardLevelExcel!.param1), TriggerEvent.SmallBoom,
        input.casterIndex, isDirectDamage: true);

    /// <summary>
    /// With param2 = 3 and a best wonder of level 2, five missiles fly; without a wonder, three.
    /// </summary>
    private int MissileCount(PlayerBase caster, BattleModel model) => (int)cardLevelExcel!.param2 + BestWonderLevel(caster, model);

    /// <summary>
    /// DefaultIfEmpty makes this 0 for a side without wonders, where Max alone would throw.
    /// </summary>
    private static int BestWonderLevel(PlayerBase caster, BattleModel model) => model.mapData.runtimeWonderObjects.Values
        .Where(wonder => wonder.ownRace == caster.info.belongRace)
        .Select(static wonder => wonder.level)
        .DefaultIfEmpty()
        .Max();

    /// <summary>An AI waits for the end of a cooldown's cycle, for a deadly moment, or for a good wonder and luck.</summary>
    public override List<UsingCardInput> GetAllPossibleInput(BattleModel model, UsingCardInput input)
    {
        var caster = model.players[input.casterIndex];
        // The tests run from left to right, so the random draw is made only if the skill is
        // neither due nor deadly.
        return caster.activeSkillCard.IsDue(model.turnCount) || IsDeadly(caster, model)
            || RandomGenerator.nextFloat(0, 1) <= ChanceOfWonderLevel * BestWonderLevel(caster, model) ? [input] : [];
    }

    private bool IsDeadly(PlayerBase caster, BattleModel model)
    {
        // Treats the missiles as a single hit: four of 100 are tested as 400. One enemy who would
        // die of it is enough.
        var damage = (int)cardLevelExcel!.param1 * MissileCount(caster, model);
        return model.getEnemyPlayer(caster.playerIndex)
            .Exists(enemy => model.CheckDamageIsLethal(SkillDamage.Hit(caster.playerIndex, damage), enemy.playerIndex));
    }
}
