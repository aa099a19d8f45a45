namespace ZarnGame;

// What the board does when a turn or a round starts.
public partial class BattleModel
{
    /// <param name="ownerPlayerId">The player whose turn starts; -1 at the start of a round.</param>
    /// <returns>null if nothing happens.</returns>
    public List<DisplayActionBase>? OnTurnStart(int ownerPlayerId)
    {
        List<DisplayActionBase>? actions = null;
        var nextValue = 0;
        foreach (var slot in mapData.Slots)
        {
            actions = DisplayActionBase.Join(actions, slot.ActAtTurnStart(this, ownerPlayerId));
            if (ownerPlayerId < 0 || slot.slotNPC is { hasRemoved: false }) continue;
            if (slot.SlotEffect is not MapSlotEffect_RandomGods gods || gods.GetType() != typeof(MapSlotEffect_RandomGods)) continue;

            // With more such slots than values the first ones serve again.
            var value = (float)storedRandomValues[nextValue++ % storedRandomValues.Count];
            if (gods.GetRandomNPCDA(this, slot.GetCoordinate(), turnCount, value) is { } creation) (actions ??= []).Add(creation);
        }
        return actions;
    }

    /// <summary>The NPCs' late actions, by NPC id; <c>null</c> if there are none.</summary>
    public List<DisplayActionBase>? OnTurnStartLate(int ownerPlayerId)
    {
        SortedList<int, List<DisplayActionBase>>? actionsById = null;
        foreach (var slot in mapData.Slots)
        {
            if (slot.slotNPC is { hasRemoved: false } npc && npc.OnTurnStartLate(slot, this, ownerPlayerId) is { } actions)
                (actionsById ??= [])[npc.npcID] = actions;
        }
        return actionsById == null ? null : [.. actionsById.Values.SelectMany(static actions => actions)];
    }
}
