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
        return MapTargetCompter.isViableTarget(model, input, GetTargetType());
    }

    /// <summary>Whether it would do anything where it is aimed.</summary>
    public virtual bool IsEffectiveAt(BattleModel model, UsingCardInput input) => true;

    /// <summary>The rules allow uses that do nothing. People are asked about them, and computer players leave them out.</summary>
    public bool WouldDoNothing(BattleModel model, UsingCardInput input) =>
        !IsEffectiveAt(model, input) || !IsEffective(model, model.players[input.casterIndex]);

    /// <summary>Checks what the player chose beside the target, such as the face of a die. Separate, because the choice comes last.</summary>
    public virtual GameOPResultCode CheckChoice(BattleModel model, UsingCardInput input) => GameOPResultCode.Success;

    /// <summary>The check of the step-by-step casting scheme, which leaves out mana.</summary>
    public virtual GameOPResultCode checkUsingForKestrade(BattleController controller, UsingCardInput input)
    {
        var refusal = CheckCaster(controller.dataModel, input, out var caster);
        if (refusal != GameOPResultCode.Success) return refusal;
        if (!IsInReach(controller.dataModel, input.targetSlot, caster)) return GameOPResultCode.BattleCard_DistanceNotViable;
        if (!MapTargetCompter.hasViableTarget(controller.dataModel, input, GetTargetType())) return GameOPResultCode.BattleCard_TargetNotViable;
        return GameOPResultCode.Success;
    }

    /// <summary>Whether the rules allow the aim, and the card would do something there. Who on the slot is meant may still be open.</summary>
    public bool IsGoodAim(BattleController controller, UsingCardInput input) => checkUsingForKestrade(controller, input).IsGeneralSuccsess()
        && (ChoosesPlayer || IsEffectiveAt(controller.dataModel, input));

    /// <summary>Whether the current player could play it now so that it does something.</summary>
    public bool HasTarget(BattleController controller)
    {
        var model = controller.dataModel;
        if (model.getCurrentPlayer() is not { currentSlot: not null } caster) return false;
        var target = GetTargetType();
        if (target.IsWonder()) return model.mapData.runtimeWonderObjects.Values.Any(wonder => FitsWonder(wonder, model, At(caster.Place, -1)));
        return ChoosesPlayer || target == EBattleTargetType.Self
            ? model.alivePlayers.Exists(player => At(player.Place, player.playerIndex) is var use
                && checkUsing(controller, use).IsGeneralSuccsess() && IsEffectiveAt(model, use))
            : model.mapData.GetAllSlots().Exists(slot => IsGoodAim(controller, At(slot.GetCoordinate(), -1)));

        UsingCardInput At(MapSlotCoordinate place, int player) => new()
        {
            casterIndex = caster.playerIndex, targetSlot = place, targetPlayerIndex = player, cardId = cardBaseExcel!.id, isFromDeck = isFromDeck,
        };
    }

    /// <summary>So that nobody goes round their deck for ever, whatever it pays them.</summary>
    public bool IsUsedUp(BattleModel model) => roundOfLastUse == model.turnCount;

    /// <summary>Whether the caster could play it now on any target, mana aside.</summary>
    public virtual GameOPResultCode CheckMoment(BattleModel model, PlayerBase caster) =>
        IsUsedUp(model) ? GameOPResultCode.BattleCard_UsedUp : GameOPResultCode.Success;

    /// <summary>Only the current player may cast, whichever caster the input names.</summary>
    private GameOPResultCode CheckCaster(BattleModel model, UsingCardInput? input, out PlayerBase caster)
    {
        caster = model.getCurrentPlayer()!;
        if (input == null) return GameOPResultCode.BattleCard_NoInput;
        if (input.casterIndex < 0 || caster == null) return GameOPResultCode.BattleCard_NoCaster;
        return CheckMoment(model, caster);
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
