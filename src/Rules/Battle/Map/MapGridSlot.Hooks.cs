namespace ZarnGame;

/// <summary>What happens on the slot. The hooks return the actions of its effect and its NPC and change nothing themselves.</summary>
public partial class MapGridSlot
{
    public List<PlayerBase> GetPlayersOnSlot(BattleModel model) => throw new NotImplementedException();

    public PlayerBase? GetPlayerOnSlot(BattleModel model) => throw new NotImplementedException();

    /// <param name="ownerPlayerId">Whose turn starts; -1 at the start of a round.</param>
    public List<DisplayActionBase> OnTurnStart(MapGridSlot slot, BattleModel model, int ownerPlayerId) =>
        slot != this ? [] : [
            .. SlotEffect?.OnTurnStart(this, model, ownerPlayerId) ?? [],
            .. slotNPC?.OnTurnStart(this, model, ownerPlayerId) ?? []];

    public List<DisplayActionBase> OnPlayerMoveThrough(PlayerBase player, BattleModel model) => [
        .. SlotEffect?.OnPlayerMoveThrough(player, model) ?? [],
        .. slotNPC?.OnPlayerMoveThrough(player, model) ?? []];

    public List<DisplayActionBase> OnPlayerLeaveSlot(PlayerBase player, BattleModel model) => throw new NotImplementedException();

    public List<DisplayActionBase> OnPlayerStayTriggerNPC(PlayerBase player, BattleModel model) => throw new NotImplementedException();

    public List<DisplayActionBase> OnPlayerBeside(PlayerBase player, BattleModel model) => throw new NotImplementedException();

    public List<DisplayActionBase> OnPlayerStayTriggerGrid(PlayerBase player, BattleModel model) => throw new NotImplementedException();

    public List<DisplayActionBase> OnPlayerStayTriggerGridAI(PlayerBase player, BattleModel model) => throw new NotImplementedException();
}
