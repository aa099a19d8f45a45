using ProtoBuf;

namespace ZarnGame;

/// <summary>What a finished battle has changed for a player: at most one item of each kind, and not every kind.</summary>
[ProtoContract]
public class BattleConclusionContainer
{
    [ProtoMember(10)] public Dictionary<EBattleConclusionType, BattleConclusionItemBase> conclusionTable = [];

    public bool HasType(EBattleConclusionType type) => conclusionTable.ContainsKey(type);

    public BattleConclusionItemBase? GetItem(EBattleConclusionType type) => conclusionTable.GetValueOrDefault(type);

    public T? Find<T>() where T : BattleConclusionItemBase => conclusionTable.Values.OfType<T>().FirstOrDefault();

    /// <returns>Whether it replaced an item of the same kind.</returns>
    public bool AddItem(BattleConclusionItemBase? item)
    {
        if (item == null) return false;
        var replaces = HasType(item.battleConclusionType);
        conclusionTable[item.battleConclusionType] = item;
        return replaces;
    }

    public void RemoveItemsNotSendToClient() =>
        conclusionTable = conclusionTable.Where(static item => item.Value.shouldSendToClient).ToDictionary();
}
