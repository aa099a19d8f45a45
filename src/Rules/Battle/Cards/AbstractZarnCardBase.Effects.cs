namespace ZarnGame;

// What a card does, and what many cards do alike.
public abstract partial class AbstractZarnCardBase
{
    /// <summary>The card's own actions in a real use.</summary>
    protected virtual List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input) => [];

    /// <summary>What the AI takes the use for: applied at once to its copy of the battle.</summary>
    protected virtual List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input) => [];

    /// <summary>A number of the card's level under the card's two ratios, cut to a whole.</summary>
    protected int Scaled(float parameter) => (int)(AttackRatio / 100 * (CardEffectRatio / 100) * (int)parameter);

    protected static DamageData Damage(EDamageSourceType source, int value, UsingCardInput input) =>
        new(source) { damageType = EDamageType.NormalDamage, originValue = value, casterIndex = input.casterIndex };

    /// <summary>Life that the caster pays, whatever his strength and protection.</summary>
    internal static ReceiveDamageDA PayLife(PlayerBase caster, int life) => new(caster.playerIndex, new DamageData(EDamageSourceType.UseCard)
    {
        damageType = EDamageType.NormalDamage, originValue = life, casterIndex = caster.playerIndex,
        canBeAmplifie = false, canBeDefense = false, amplifiedByBaseAttackPercentage = false,
    });

    /// <summary>The first number of the card's level as percent of the caster's life, which he pays.</summary>
    protected ReceiveDamageDA PayShareOfLife(PlayerBase caster) => PayLife(caster, caster.currentLife * (int)cardLevelExcel!.param1 / 100);

    /// <summary>What a strong card leaves its caster with, by the first three numbers of its level: turns, attack and defence lost.</summary>
    protected List<DisplayActionBase> Exhaust(PlayerBase caster, BattleModel model)
    {
        var row = cardLevelExcel!;
        return Exhaust(caster, row.param1, row.param2, row.param3, model);
    }

    protected List<DisplayActionBase> ExhaustIfCosty(PlayerBase caster, BattleModel model) =>
        (int)cardLevelExcel!.param2 > 0 || (int)cardLevelExcel.param3 > 0 ? Exhaust(caster, model) : [];

    protected static List<DisplayActionBase> Exhaust(PlayerBase caster, float turns, float attack, float defence, BattleModel model)
    {
        // Buff ids have a gap here, which replays know.
        caster.buffCarrier.GetNextCounter();
        return caster.buffCarrier.AddBuff(
            new ExhaustBuff((int)turns, (int)attack, (int)defence, EBuffType.Exhaust, caster.playerIndex, EBuffUtilityType.Negative), model);
    }

    /// <summary>How somebody faces who comes to a slot: on along his way round, or by chance on boards without one.</summary>
    /// <param name="chance">In [0, 1).</param>
    protected static EDirection FacingAt(MapGridSlot slot, PlayerBase player, BattleModel model, Func<double> chance)
    {
        if (GameDefinitions.Instance.IS_CLOCKWISEMOVE)
            return model.mapData.GetTargetDirection_WithClockwise(slot, player.currentClockDirection);
        List<EDirection> directions = [.. slot.neighborSlot.Select(neighbor => neighbor.Key).Order()];
        return directions[(int)(chance() * directions.Count)];
    }

    protected static TeleportToPosDA Teleport(
        int playerIndex, MapGridSlot slot, EDirection facing, bool isSkill = true, string effectName = "", bool showSecondEffect = true) => new(
            playerIndex, slot.x, slot.y, facing, isSkill, shouldShowDest: true, effectName, showSecondEffect, changeCharSortingLayer: true);

    /// <summary>Where somebody can be sent: everywhere but that slot and the slots of NPCs.</summary>
    protected static List<MapGridSlot> FreeSlotsBut(MapSlotCoordinate taken, BattleModel model) =>
        model.mapData.GetAllSlots().FindAll(slot => slot.slotNPC == null && slot.GetCoordinate() != taken);

    /// <summary>The player leaves the board from where the caster stands, until he is shown somewhere again.</summary>
    protected static DisapearDA Vanish(int playerIndex, PlayerBase caster, float afterWaitTime = 0) => new(
        playerIndex, caster.currentSlot!.x, caster.currentSlot.y, beforeWaitTime: 0.4f, afterWaitTime, caster.currentDirection,
        isSkill: false, shouldShowDest: true, specialEffName: "");

    protected static AnimationMoveOneStepDA Drive(string animationName, MapGridSlot from, MapGridSlot to, int playerIndex) =>
        new(animationName, from.x, from.y, to.x, to.y, playerIndex, index: 0);
}
