namespace ZarnGame.Battle;

/// <summary>Tells by display actions what a card would do if it were used now. They are played over and over on a copy of the battle.</summary>
public abstract class CardSimulationDACreaterBase
{
    /// <param name="input">The use as it is aimed so far.</param>
    /// <param name="command">What the player has answered so far.</param>
    public abstract List<DisplayActionBase> CreateSimulations(AbstractCardBase card, BattleController controller, UsingCardInput input, IUICardCommand command);
}

/// <summary>A preview creator for one card class.</summary>
public abstract class CardSimulationDACreaterBase<T> : CardSimulationDACreaterBase where T : AbstractZarnCardBase
{
    private const string AlertCategory = "UICommonText";
    private const string AlertId = "AlertCardTitle";

    public sealed override List<DisplayActionBase> CreateSimulations(AbstractCardBase card,
        BattleController controller, UsingCardInput input, IUICardCommand command)
    {
        if (card is not T known) throw new ArgumentException($"[{GetType().Name}.CreateSimulations] type miss match.");
        var model = controller.runtimeModel;
        var (actions, last) = Show(known, model, model.getPlayer(input.casterIndex)!, input);
        if (last is not null && command.IsNeedAlert) actions.Add(Alert(last));
        return actions;
    }

    /// <returns>The actions, and the slot over which a doubtful use is questioned.</returns>
    protected abstract (List<DisplayActionBase> Actions, MapGridSlot? Last) Show(T card, BattleModel model, PlayerBase caster, UsingCardInput input);

    /// <summary>The caster's slot and those that a ride from there reaches.</summary>
    protected static List<MapGridSlot> Route(BattleModel model, PlayerBase caster, UsingCardInput input, EDistanceRule rule, int steps)
    {
        var ahead = MapDistanceComputer.GetAllowPosition(model.mapData, input.targetSlot, caster.currentDirection, new DistanceStruct(rule, steps + 1));
        // The last slot only tells how the track goes on.
        return [caster.currentSlot!, .. ahead.SkipLast(1)];
    }

    /// <summary>The other players on a slot, of any side.</summary>
    protected static IEnumerable<PlayerBase> Met(MapGridSlot slot, PlayerBase caster, BattleModel model) =>
        slot.GetPlayersOnSlot(model).Where(player => player.playerIndex != caster.playerIndex);

    protected static EDirection FacingAt(MapGridSlot slot, PlayerBase player, BattleModel model) =>
        model.mapData.GetTargetDirection_WithClockwise(slot, player.currentClockDirection);

    protected static ReceiveDamageDA Hit(PlayerBase player, PlayerBase caster, EDamageSourceType source,
        int value, EDamageType type = EDamageType.NormalDamage) =>
        new(player.playerIndex, new DamageData(source) { damageType = type, originValue = value, casterIndex = caster.playerIndex });

    /// <summary>Creates a dummy figure for the player, whose real token stays in place.</summary>
    protected static CreatePlayerCharacterDummyDA Stand(Guid dummy, PlayerBase player, MapGridSlot slot, EDirection facing, TeamType team) =>
        new(dummy, player.characterCard.cardId, player.info.charModelID, slot.x, slot.y, facing, team);

    protected static AnimationMoveOneStepDA Drive(string vehicle, MapGridSlot from, MapGridSlot to, int playerIndex) =>
        new(vehicle, from.x, from.y, to.x, to.y, playerIndex, index: 0);

    protected static ShowToPosDA ShowAt(UsingCardInput input, MapGridSlot slot, EDirection facing) =>
        new(input.targetPlayerIndex, slot.x, slot.y, facing, isSkill: false, shouldShowDest: true, specialEffName: "");

    private static SendEventDA Alert(MapGridSlot slot) => new(new UITapShowTextInfo
    {
        Position = BattleDisplayUtilities.getPositionByGridSlot(slot.x, slot.y),
        Text = Localizer.GetLocalizationStartingWith(AlertCategory, AlertId).FirstOrDefault() ?? "",
    });
}
