/*
 * Takes life and mana from the players around the target slot, with one Strike for each. A use
 * with isFromDeck also puts GravosAlreadyUsedSkillBuff on the caster, and IsSpentFor looks for
 * that mark later. Both checkUsing and GetEffects test it, so a spent skill yields no actions even
 * if the first check was not asked.
 */
namespace ZarnGame;

/// <summary>
/// Takes a share of life and mana from everybody in an area, the caster included. As a hero's skill it works once in a battle; found as a card, it is a card
/// like any other, and good for one use.
/// </summary>
public class Gravos_ChCard : CharacterActiveSkillCardBase
{
    /// <summary>
    /// With isFromDeck false the card is not spent, even while its user carries the mark.
    /// </summary>
    private bool IsSpentFor(PlayerBase caster) =>
        isFromDeck && caster.buffCarrier.buffDictionary.Values.Any(static buff => buff is GravosAlreadyUsedSkillBuff);

    /// <summary>
    /// Without a current player, the base check alone decides.
    /// </summary>
    public override GameOPResultCode checkUsing(BattleController controller, UsingCardInput input) =>
        controller.dataModel.getCurrentPlayer() is { } caster && IsSpentFor(caster)
            ? GameOPResultCode.Battle_ActiveSkillIsInCD
            : base.checkUsing(controller, input);

    protected override bool IsOnceInABattle => true;

    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var caster = GetCaster(model, input);
        if (IsSpentFor(caster)) return [];
        return
        [
            model.mapData.getSlot(input.targetSlot)!.ShowEffect("Gravos", waitsForTrigger: true),
            .. PlayersAround(input.targetSlot, model).SelectMany(player => Strike(player, caster)),
            .. isFromDeck ? caster.buffCarrier.AddBuff(new GravosAlreadyUsedSkillBuff(), model) : [],
        ];
    }

    public override bool IsEffectiveAt(BattleModel model, UsingCardInput input) => PlayersAround(input.targetSlot, model).Any();

    private List<DisplayActionBase> Strike(PlayerBase player, PlayerBase caster)
    {
        var numbers = cardLevelExcel!;
        // Takes param1 percent of the player's current life, capped at the caster's maximum life:
        // 30 percent of 5000 is 1500, but 1000 if the caster's maxLife is 1000.
        var life = (int)Math.Min(caster.info.maxLife, numbers.param1 * player.currentLife / 100);
        // Mana has no such cap, and the fraction is dropped: 50 percent of 5 takes 2.
        var mana = (int)(numbers.param2 * player.currentMana / 100);
        return
        [
            player.currentSlot!.ShowEffect("GravosBoom", waitsForTrigger: true),
            new ReceiveDamageDA(player.playerIndex, new DamageData(EDamageSourceType.CharacterSkill)
            {
                damageType = EDamageType.ReflectDamage, originValue = life, casterIndex = caster.playerIndex,
                canBeAmplifie = false, canBeDefense = false,
            }),
            new PerformanceDA("Empty_1s", withTrigger: false, EPerformanceType.FixPosOnMap),
            new ModifyManaDA(player.playerIndex, -mana, EModifyManaSourceType.CharSkill, useSound: false, shouldLog: false, showUI: true),
        ];
    }
}
