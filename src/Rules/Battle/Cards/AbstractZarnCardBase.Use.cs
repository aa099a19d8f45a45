namespace ZarnGame;

public abstract partial class AbstractZarnCardBase
{
    public virtual GameOPResultCode checkUsing(BattleController controller, UsingCardInput input)
    {
        var refusal = CheckCaster(controller.dataModel, input, out var caster);
        if (refusal != GameOPResultCode.Success) return refusal;
        return GameDefinitions.Instance.MANA_COST_AT_PLAY_CARD && isFromDeck && caster.currentMana < GetCost()
            ? GameOPResultCode.Battle_CannotPlayCard_ManaNotEnough
            : CheckWithoutMana(controller, input);
    }

    /// <summary>Caster, reach and target.</summary>
    protected GameOPResultCode CheckWithoutMana(BattleController controller, UsingCardInput input)
    {
        var refusal = CheckCaster(controller.dataModel, input, out var caster);
        if (refusal != GameOPResultCode.Success) return refusal;
        var model = controller.dataModel;
        if (!IsInReach(model, input.targetSlot, caster)) return GameOPResultCode.BattleCard_DistanceNotViable;
        // The player must be in reach too, or a changed client could hit anybody by naming a near slot.
        if (ChoosesPlayer && model.getPlayer(input.targetPlayerIndex)?.currentSlot?.GetCoordinate() is { } place
            && place != input.targetSlot && !IsInReach(model, place, caster)) return GameOPResultCode.BattleCard_DistanceNotViable;
        var result = MapTargetCompter.isViableTarget(model, input, GetTargetType());
        return result == GameOPResultCode.Success && !IsWorthPlaying(controller, input)
            ? RefusalWithoutEffect ?? GameOPResultCode.BattleCard_NoEffectThere
            : result;
    }

    /// <summary>Set by a card that can't be played without an effect, even if the player insists.</summary>
    protected virtual GameOPResultCode? RefusalWithoutEffect => null;

    private bool IsWorthPlaying(BattleController controller, UsingCardInput input) => IsEffectiveAt(controller.dataModel, input)
        || RefusalWithoutEffect == null && (input.mayDoNothing || ServesAnyway(controller, input));

    /// <summary>A card without an effect may still serve its caster's hero, or a quest that counts cards.</summary>
    private bool ServesAnyway(BattleController controller, UsingCardInput input) => !IsActiveSkill
        && (controller.dataModel.getCurrentPlayer()!.buffCarrier.GainsByPlaying(this)
            || controller.campaignController.CountsCard(controller.dataModel.currentPlayerIndex, this, input.isFromDeck));

    private bool IsActiveSkill => CharacterActiveSkillCardBase.IsActiveSkillAndUsedFromDeck(this);

    /// <summary>Whether it would do anything where it is aimed. If not, it isn't played there and costs nothing.</summary>
    public virtual bool IsEffectiveAt(BattleModel model, UsingCardInput input) => true;

    /// <summary>Checks what the player chose beside the target, such as the face of a die. Separate, because the choice comes last.</summary>
    public virtual GameOPResultCode CheckChoice(BattleModel model, UsingCardInput input) => GameOPResultCode.Success;

    /// <summary>The check of the step-by-step casting scheme, which leaves out mana.</summary>
    public virtual GameOPResultCode checkUsingForKestrade(BattleController controller, UsingCardInput input)
    {
        var refusal = CheckCaster(controller.dataModel, input, out var caster);
        if (refusal != GameOPResultCode.Success) return refusal;
        if (!IsInReach(controller.dataModel, input.targetSlot, caster)) return GameOPResultCode.BattleCard_DistanceNotViable;
        if (!MapTargetCompter.hasViableTarget(controller.dataModel, input, GetTargetType())) return GameOPResultCode.BattleCard_TargetNotViable;
        // Who on the slot is meant may still be open.
        return ChoosesPlayer || IsWorthPlaying(controller, input) ? GameOPResultCode.Success : GameOPResultCode.BattleCard_NoEffectThere;
    }

    /// <summary>
    /// Whether the current player could play it on anybody or anything now. Cards for oneself mostly can, so those that may find nothing override it.
    /// </summary>
    public virtual bool HasTarget(BattleController controller)
    {
        var model = controller.dataModel;
        if (model.getCurrentPlayer() is not { currentSlot: not null } caster) return false;
        var target = GetTargetType();
        if (target.IsWonder()) return model.mapData.runtimeWonderObjects.Values.Any(wonder => FitsWonder(wonder, model, At(caster.Place, -1)));
        return ChoosesPlayer || target == EBattleTargetType.Self
            ? model.alivePlayers.Exists(player => checkUsing(controller, At(player.Place, player.playerIndex)).IsGeneralSuccsess())
            : model.mapData.GetAllSlots().Exists(slot => checkUsingForKestrade(controller, At(slot.GetCoordinate(), -1)).IsGeneralSuccsess());

        UsingCardInput At(MapSlotCoordinate place, int player) => new()
        {
            casterIndex = caster.playerIndex, targetSlot = place, targetPlayerIndex = player, cardId = cardBaseExcel!.id, isFromDeck = isFromDeck,
        };
    }

    /// <summary>Only the current player may cast, whichever caster the input names.</summary>
    private static GameOPResultCode CheckCaster(BattleModel model, UsingCardInput? input, out PlayerBase caster)
    {
        caster = model.getCurrentPlayer()!;
        if (input == null) return GameOPResultCode.BattleCard_NoInput;
        return input.casterIndex < 0 || caster == null ? GameOPResultCode.BattleCard_NoCaster : GameOPResultCode.Success;
    }

    private bool IsInReach(BattleModel model, MapSlotCoordinate target, PlayerBase caster) => caster.currentSlot is { } slot
        && MapDistanceComputer.isViablePosition(model.mapData, slot.GetCoordinate(), caster.currentDirection, GetDistance(), target);

    /// <summary>The actions of a use: the reactions of the caster's buffs, the caster's voice, and the card's own effects.</summary>
    public virtual List<DisplayActionBase> useThisCard(BattleController controller, UsingCardInput input)
    {
        var model = controller.dataModel;
        var caster = GetCaster(model, input);
        var actions = caster.buffCarrier.OnUseCard(input, model, input.isFromDeck) ?? [];
        actions.Add(new PerformanceDA(caster.characterCard.cardBaseExcel!.id, caster.playerIndex, cardBaseExcel?.voiceName ?? "", null));
        actions.AddRange(GetEffects(model, input));
        return actions;
    }

    /// <summary>Blessings and slots cast outside a turn; everything else is cast by the player whose turn it is.</summary>
    protected static PlayerBase GetCaster(BattleModel model, UsingCardInput input) =>
        (input.isCastByBless || input.isFromSlot ? model.getPlayer(input.casterIndex) : model.getCurrentPlayer())!;

    /// <summary>For callers that have a model but no controller.</summary>
    public virtual List<DisplayActionBase> useThisCard(BattleModel model, UsingCardInput input) =>
        useThisCard(FakeBattleController.For(model), input);

    /// <summary>How many random values the card reads from its input.</summary>
    public virtual int getRandomRequireCount() => 0;

    /// <summary>The wonders that a wonder-targeting card may act on, by index.</summary>
    public Dictionary<int, WonderSundry> GetAvailableWonders(BattleModel model, UsingCardInput input)
    {
        var targetType = GetTargetType();
        return model.mapData.runtimeWonderObjects
            .Where(wonder => MapTargetCompter.CheckWonder(model, input.casterIndex, wonder.Key, targetType) == EBattleTargetResult.Success)
            .ToDictionary();
    }

    /// <summary>Whether the card may be played on that wonder.</summary>
    public virtual bool FitsWonder(WonderSundry wonder, BattleModel model, UsingCardInput input) =>
        GetAvailableWonders(model, input).ContainsKey(wonder.index);
}
