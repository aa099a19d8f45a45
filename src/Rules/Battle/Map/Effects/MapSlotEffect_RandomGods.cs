using ProtoBuf;

namespace ZarnGame;

/// <summary>A slot on which gods appear. The model asks for them at each player's turn start.</summary>
[ProtoContract]
public class MapSlotEffect_RandomGods : MapSlotEffectBase
{
    /// <summary>Rounds that a god stays.</summary>
    public int godTurnCount = 1;

    public override bool IsCardUsableOnSlot() => false;

    /// <summary>Creates a god from the set allowed in this round, or returns <c>null</c>.</summary>
    public DisplayActionBase? GetRandomNPCDA(BattleModel model, MapSlotCoordinate coordinate, int turnCount, double randomValue)
    {
        if (GodAppearanceMainExcelManager.Instance.GetList().Find(row => row.IsInRange(turnCount)) is not { } set) return null;
        var gods = GodAppearanceContentExcelManager.Instance.GetGodsById(set.id);
        return gods.Count > 0 && MakeGod(gods.ChooseBy(randomValue), model) is { } god
            ? new CreateNPCAtPosDA(coordinate, god, ownerIndex: -1, level: 1)
            : null;
    }

    private GodNPCBase? MakeGod(GodAppearanceContentExcelEntity row, BattleModel model)
    {
        var card = model.GetCardByIdWithArenaData(row.cardId);
        return row.godType switch
        {
            EGodType.Fortune => new GodFortuneNPC(card, godTurnCount, priorityIndex: 1),
            EGodType.Angel => new GodAngelNPC(card, godTurnCount, priorityIndex: 2),
            EGodType.Demon => new GodDemonNPC(card, godTurnCount, priorityIndex: 3),
            EGodType.DemonV2 => new GodDemonV2NPC(card, godTurnCount, priorityIndex: 3),
            EGodType.DemonV3 => new GodDemonV3NPC(card, godTurnCount, priorityIndex: 3),
            EGodType.Poor => new GodPoorNPC(card, godTurnCount, priorityIndex: 4),
            _ => null,
        };
    }
}
