/*
 * Fires a shot from the caster's slot and strikes the slots that lie beyond the target slot in the
 * caster's facing direction. GetMainDA builds the shot and the hits, and GetEffects wraps them so
 * that the caster is hidden meanwhile. Ahead supplies the line of slots both to the strike and to
 * GetAllPossibleInput.
 */
namespace ZarnGame;

/// <summary>Fires along the slots ahead of the target slot.</summary>
public class Corvin_ChCard_Simplize : CharacterActiveSkillCardBase
{
    private const string corvinHitsEffectName = "AttackHitsCorv";

    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input) =>
        InTheDark(input.targetSlot, HideWhile(model.players[input.casterIndex], GetMainDA(model, input)));

    public List<DisplayActionBase> GetMainDA(BattleModel model, UsingCardInput input)
    {
        var caster = model.players[input.casterIndex];
        var actions = new List<DisplayActionBase>
        {
            caster.currentSlot!.ShowEffect(GetShotEffectName(caster.currentDirection), waitsForTrigger: true),
        };
        // Ahead lists the target slot first, and it is left out: if the line is A, B, C, only B
        // and C are struck.
        foreach (var slot in Ahead(model, input, caster).Skip(1))
        {
            actions.AddRange(slot.GetPlayersOnSlot(model)
                .Where(player => player.IsHitBy(caster))
                .Select(player => new ReceiveDamageDA(player.playerIndex, GetDamage(caster.playerIndex))));
            // Added for each struck slot, even an empty one, and after the damage on that slot.
            actions.Add(slot.ShowEffect(corvinHitsEffectName, waitsForTrigger: true));
        }
        return actions;
    }

    /// <summary>The target slot comes first.</summary>
    private List<MapGridSlot> Ahead(BattleModel model, UsingCardInput input, PlayerBase caster) =>
        MapDistanceComputer.GetAllowPosition_Front(model.mapData, input.targetSlot, caster.currentDirection, GetArea(), includeSelf: true);

    /// <summary>
    /// Up and Right share one effect; the remaining directions, Middle included, use the other.
    /// </summary>
    public static string GetShotEffectName(EDirection facing) => facing is EDirection.Up or EDirection.Right ? "CorvShot_L" : "CorvShot_R";

    public DamageData GetDamage(int casterIndex) => SkillDamage.Hit(casterIndex, cardLevelExcel!.param1);

    /// <summary>
    /// Keeps the input only if an enemy of the current player stands on the line; an empty list
    /// means there is no input worth trying.
    /// </summary>
    public override List<UsingCardInput> GetAllPossibleInput(BattleModel model, UsingCardInput input)
    {
        var player = model.getCurrentPlayer()!;
        var ahead = Ahead(model, input, player);
        return model.getEnemyPlayer(player.playerIndex).Exists(enemy => ahead.Contains(enemy.currentSlot!)) ? [input] : [];
    }

    public override bool IsEffective(BattleModel model, PlayerBase caster) => IsAnybodyAhead(model, caster);
}
