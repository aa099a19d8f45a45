namespace ZarnGame;

// A card's effects, and building blocks that many cards share.
public abstract partial class AbstractZarnCardBase
{
    /// <summary>The NPC bears this card's name.</summary>
    protected NPCBase Named(NPCBase npc)
    {
        npc.cardId = cardBaseExcel?.id ?? 0;
        return npc;
    }

    /// <summary>The card's own actions in a real use.</summary>
    protected virtual List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input) => [];

    /// <summary>
    /// The effects as the AI estimates them; they are applied directly to its copy of the battle. By default it expects the real ones, using random values
    /// of its own.
    /// </summary>
    protected virtual List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input)
    {
        if (getRandomRequireCount() is var count and > 0)
        {
            input = input.Clone();
            input.randomValues = RandomGenerator.NextValues(count);
        }
        return GetEffects(model, input);
    }

    /// <summary>The slots that it hits around its target.</summary>
    protected List<MapGridSlot> AreaAt(BattleModel model, UsingCardInput input) =>
        MapDistanceComputer.GetAllowPosition(model.mapData, input.targetSlot, EDirection.Middle, GetArea());

    /// <summary>Whether a blast would hit an enemy, or anything that lies around.</summary>
    protected bool HitsAnything(BattleModel model, UsingCardInput input) =>
        AreaAt(model, input).Exists(static slot => slot.slotNPC is { hasRemoved: false }) || HitsEnemy(model, input);

    protected bool HitsEnemy(BattleModel model, UsingCardInput input)
    {
        var area = AreaAt(model, input);
        return model.getEnemyPlayer(input.casterIndex).Exists(enemy => area.Contains(enemy.currentSlot!));
    }

    /// <summary>Scales a level parameter by the card's attack and effect ratios, truncated to an integer.</summary>
    protected int Scaled(float parameter) => (int)(AttackRatio / 100 * (CardEffectRatio / 100) * (int)parameter);

    protected static DamageData Damage(EDamageSourceType source, int value, UsingCardInput input) =>
        new(source) { damageType = EDamageType.NormalDamage, originValue = value, casterIndex = input.casterIndex };

    protected static DamageData Heal(EDamageSourceType source, int value, UsingCardInput input) => DamageData.Heal(source, value, input.casterIndex);

    /// <summary>Life that the caster pays, unaffected by attack and defence.</summary>
    internal static ReceiveDamageDA PayLife(PlayerBase caster, int life) => new(caster.playerIndex, new DamageData(EDamageSourceType.UseCard)
    {
        damageType = EDamageType.NormalDamage, originValue = life, casterIndex = caster.playerIndex,
        canBeAmplifie = false, canBeDefense = false, amplifiedByBaseAttackPercentage = false,
    });

    /// <summary>The caster pays the level's first parameter as a percentage of their life.</summary>
    protected ReceiveDamageDA PayShareOfLife(PlayerBase caster) => PayLife(caster, caster.currentLife * (int)cardLevelExcel!.param1 / 100);

    /// <summary>Exhausts the caster. The level's first three parameters are the turns, the attack lost and the defence lost.</summary>
    protected List<DisplayActionBase> Exhaust(PlayerBase caster, BattleModel model)
    {
        var row = cardLevelExcel!;
        return Exhaust(caster, row.param1, row.param2, row.param3, model);
    }

    protected List<DisplayActionBase> ExhaustIfCosty(PlayerBase caster, BattleModel model) =>
        (int)cardLevelExcel!.param2 > 0 || (int)cardLevelExcel.param3 > 0 ? Exhaust(caster, model) : [];

    protected static List<DisplayActionBase> Exhaust(PlayerBase caster, float turns, float attack, float defence, BattleModel model)
    {
        // Skip one buff id: stored replays depend on this gap.
        caster.buffCarrier.GetNextCounter();
        return caster.buffCarrier.AddBuff(
            new ExhaustBuff((int)turns, (int)attack, (int)defence, EBuffType.Exhaust, caster.playerIndex, EBuffUtilityType.Negative), model);
    }

    /// <summary>The facing of a player who arrives on a slot: along their direction round the ring, or random on boards without a ring.</summary>
    /// <param name="chance">In [0, 1).</param>
    protected static EDirection FacingAt(MapGridSlot slot, PlayerBase player, BattleModel model, Func<double> chance)
    {
        if (GameDefinitions.Instance.IS_CLOCKWISEMOVE) return model.mapData.GetTargetDirection_WithClockwise(slot, player.currentClockDirection);
        List<EDirection> directions = [.. slot.neighborSlot.Select(neighbor => neighbor.Key).Order()];
        return directions.ChooseBy(chance());
    }

    protected static TeleportToPosDA Teleport(
        int playerIndex, MapGridSlot slot, EDirection facing, bool isSkill = true, string effectName = "", bool showSecondEffect = true) => new(
            playerIndex, slot.x, slot.y, facing, isSkill, shouldShowDest: true, effectName, showSecondEffect, changeCharSortingLayer: true);

    /// <summary>The slots a player can be sent to: all except the given one and those with NPCs.</summary>
    protected static List<MapGridSlot> FreeSlotsBut(MapSlotCoordinate taken, BattleModel model) =>
        model.mapData.GetAllSlots().FindAll(slot => slot.slotNPC == null && slot.GetCoordinate() != taken);

    /// <summary>Whether the target stands on another slot than the caster.</summary>
    protected static bool IsElsewhere(BattleModel model, UsingCardInput input) =>
        model.players[input.targetPlayerIndex].currentSlot != GetCaster(model, input).currentSlot;

    /// <summary>Hides the player at the caster's position until a later action shows them again.</summary>
    protected static DisapearDA Vanish(int playerIndex, PlayerBase caster, float afterWaitTime = 0) => new(
        playerIndex, caster.currentSlot!.x, caster.currentSlot.y, beforeWaitTime: 0.4f, afterWaitTime, caster.currentDirection,
        isSkill: false, shouldShowDest: true, specialEffName: "");

    protected static AnimationMoveOneStepDA Drive(string animationName, MapGridSlot from, MapGridSlot to, int playerIndex) =>
        new(animationName, from.x, from.y, to.x, to.y, playerIndex, index: 0);
}
