/*
 * Damages the target, then gives them param2 dice buffs of value 1 in a single action. Hit is kept
 * apart from GetEffects because the later skills of this family reuse it with the same param1
 * damage but a different follow-up.
 */
namespace ZarnGame;

/// <summary>Hits a player, whose next throws show only ones.</summary>
public class Vyx_SnowGirl_ChCard : CharacterActiveSkillCardBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var target = model.players[input.targetPlayerIndex];
        // A param2 of 3 gives three buffs; 0 gives an empty list.
        List<DiceBuff> ones = [.. Enumerable.Range(0, (int)cardLevelExcel!.param2).Select(static _ => new DiceBuff(1))];
        return
        [
            new PerformanceDA(TriggerEvent.Vyx_SnowGirl_Ult),
            .. Hit(target, input),
            new ApplyDiceBuffDA(target.playerIndex, ones),
        ];
    }

    protected List<DisplayActionBase> Hit(PlayerBase target, UsingCardInput input) =>
    [
        target.currentSlot!.ShowEffect("Blizzard"),
        new ReceiveDamageDA(target.playerIndex, SkillDamage.Hit(input.casterIndex, cardLevelExcel!.param1)),
    ];
}
