/*
 * Keeps the damage and healing of Sorrel_ChCard, but announces the skill differently and gives
 * each ally an attack buff as well.
 */
namespace ZarnGame;

/// <summary>Makes her own side stronger, too.</summary>
public class Sorrel_Witch_ChCard : Sorrel_ChCard
{
    protected override List<DisplayActionBase> Announce(MapGridSlot center) =>
        [new PerformanceDA(TriggerEvent.Sorrel_Wizzard_Ult), center.ShowEffect("LoveMagicArray")];

    protected override List<DisplayActionBase> Help(PlayerBase ally, PlayerBase caster, BattleModel model)
    {
        var (turns, attack) = ((int)cardLevelExcel!.param4, (int)cardLevelExcel.param3);
        // The skill's name goes along because the buff shows it in its description.
        var buff = new SorrelWitchAttackBuff(turns, attack, EBuffType.Sorrel, caster.playerIndex, EBuffUtilityType.Positive, GetName());
        // The buff's actions come before the heal of the base class.
        return [.. ally.buffCarrier.AddBuff(buff, model), .. base.Help(ally, caster, model)];
    }
}
