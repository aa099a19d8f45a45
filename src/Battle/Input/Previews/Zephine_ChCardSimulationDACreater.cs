/*
 * Moves the lion slot by slot along the line in front of the caster and, after each step, adds an
 * effect and a hit for each player there whom the caster can hit.
 */
namespace ZarnGame.Battle;

/// <summary>Her lion runs ahead and hits all opponents on its way.</summary>
public class Zephine_ChCardSimulationDACreater : CardSimulationDACreaterBase<Zephine_ChCard_Simplize>
{
    protected override (List<DisplayActionBase> Actions, MapGridSlot? Last) Show(Zephine_ChCard_Simplize card,
        BattleModel model, PlayerBase caster, UsingCardInput input)
    {
        var lion = GameDefinitions.Instance.ZephineLion;
        // The first slot only serves as the start of the first drive, as hits are looked up where
        // a drive ends: four slots give three checks.
        var line = MapDistanceComputer.GetAllowPosition_Front(model.mapData, input.targetSlot, caster.currentDirection, card.GetArea(), includeSelf: true);
        List<DisplayActionBase> actions = [new ZephineActiveSkillDA(caster.playerIndex, lion, null, 0)];
        foreach (var (from, to) in line.Zip(line.Skip(1)))
        {
            actions.Add(Drive(lion, from, to, playerIndex: -1));
            // Two such players on one slot give two effects and two hits.
            foreach (var player in to.GetPlayersOnSlot(model).Where(player => player.IsHitBy(caster)))
            {
                actions.Add(to.ShowEffect("ClawBoom"));
                actions.Add(Hit(player, caster, EDamageSourceType.CharacterSkill, (int)card.cardLevelExcel!.param1));
            }
        }
        actions.Add(new WalkingAnimationRemoveDA(lion, 0));
        return (actions, null);
    }
}
