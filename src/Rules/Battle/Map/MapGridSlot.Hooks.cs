namespace ZarnGame;

/// <summary>
/// What happens on the slot. The hooks return the actions of its effect and its NPC, or <c>null</c> if nothing happens, and change nothing themselves.
/// </summary>
public partial class MapGridSlot
{
    /// <summary>The living players on the slot, in the model's order.</summary>
    public List<PlayerBase> GetPlayersOnSlot(BattleModel model) => model.players.FindAll(IsUnder);

    public PlayerBase? GetPlayerOnSlot(BattleModel model)
    {
        foreach (var player in model.players)
            if (IsUnder(player)) return player;
        return null;
    }

    // Compares cells, because a player of the other model refers to that model's slot objects.
    private bool IsUnder(PlayerBase player) => player.currentSlot is { } slot && slot.x == x && slot.y == y;

    /// <param name="ownerPlayerId">The player whose turn starts; -1 at the start of a round.</param>
    public List<DisplayActionBase>? OnTurnStart(MapGridSlot slot, BattleModel model, int ownerPlayerId) =>
        slot != this ? null : ActAtTurnStart(model, ownerPlayerId);

    internal List<DisplayActionBase>? ActAtTurnStart(BattleModel model, int ownerPlayerId) => DisplayActionBase.Join(
        SlotEffect?.OnTurnStart(this, model, ownerPlayerId),
        slotNPC?.OnTurnStart(this, model, ownerPlayerId));

    public List<DisplayActionBase>? OnPlayerMoveThrough(PlayerBase player, BattleModel model) => DisplayActionBase.Join(
        SlotEffect?.OnPlayerMoveThrough(player, model),
        slotNPC?.OnPlayerMoveThrough(player, model));

    /// <summary>A walk begins here. The slot's effect acted when the player came.</summary>
    internal List<DisplayActionBase>? OnPlayerDepart(PlayerBase player, BattleModel model) => slotNPC?.OnPlayerMoveThrough(player, model);

    public List<DisplayActionBase>? OnPlayerLeaveSlot(PlayerBase player, BattleModel model) =>
        EffectFor(player)?.OnPlayerLeave(player, model);

    public List<DisplayActionBase>? OnPlayerStayTriggerNPC(PlayerBase player, BattleModel model) =>
        slotNPC != null && player.GetAbleToTriggerNPC() ? slotNPC.OnPlayerStayTriggerNPC(player, model) : null;

    /// <summary>A player stopped on a neighbouring slot: bombs go off, also one that is being removed.</summary>
    public List<DisplayActionBase>? OnPlayerBeside(PlayerBase player, BattleModel model) =>
        HoldsBomb ? slotNPC!.OnNPCExplosion(this, model) : null;

    private bool HoldsBomb => slotNPC != null && NPCBase.IsBombNPC(slotNPC.GetNPCType());

    /// <summary>What the neighbouring slots do when a player stops here.</summary>
    internal List<DisplayActionBase>? TriggerNeighbors(PlayerBase player, BattleModel model)
    {
        List<DisplayActionBase>? actions = null;
        foreach (var direction in BoardTrack.Compass)
            if (neighborSlot.ToRead(direction)?.HoldsBomb == true)
                actions = DisplayActionBase.Join(actions, neighborSlot[direction].OnPlayerBeside(player, model));
        return actions;
    }

    public List<DisplayActionBase>? OnPlayerStayTriggerGrid(PlayerBase player, BattleModel model) =>
        EffectFor(player)?.OnPlayerStayTriggerGrid(player, model);

    /// <summary>The stay in an AI's simulation.</summary>
    public List<DisplayActionBase>? OnPlayerStayTriggerGridAI(PlayerBase player, BattleModel model) =>
        EffectFor(player)?.OnPlayerStayTriggerGridAIUse(player, model);

    /// <summary>The slot's effect, when a buff does not shield the player from it.</summary>
    private MapSlotEffectBase? EffectFor(PlayerBase player) =>
        SlotEffect is { } effect && player.GetAbleToTriggerGrid() ? effect : null;
}
