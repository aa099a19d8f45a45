/*
 * Builds the action that puts a god on the map; the map itself stays unchanged until that action
 * runs. CreateNPC first looks for a free slot and returns null if there is none, otherwise it
 * picks a god and wraps both. The random values come from the caller.
 */
namespace ZarnGame;

/// <summary>Places a random god on a random free slot.</summary>
public class NpcCreator
{
    /// <param name="randomValues">The turn start's random values; the first three are used.</param>
    /// <returns>null if every slot is taken.</returns>
    public CreateNPCAtPosDA? CreateNPC(BattleModel model, List<double> randomValues) =>
        GetRandomSlot(model, randomValues[0]) is not { } slot
            ? null
            : new CreateNPCAtPosDA(slot.GetCoordinate(), GetRandomNPC(model, randomValues[1], randomValues[2]), ownerIndex: -1, level: 1);

    public MapGridSlot? GetRandomSlot(BattleModel model, double randomValue)
    {
        // Players stand on slots without being recorded in slotNPC, so their slots are gathered
        // apart; the set keeps the lookup per slot cheap.
        var taken = model.alivePlayers.Select(static player => player.currentSlot).ToHashSet();
        // Slot order is by x, then y.
        var free = model.mapData.GetAllSlots()
            .FindAll(slot => slot.slotNPC == null && !taken.Contains(slot) && slot.SlotEffect is not MapSlotEffect_Portal);
        return free.Count == 0 ? null : free.ChooseBy(randomValue);
    }

    /// <summary>
    /// Any index besides 1, 2 and 3 gives the angel, so 0 does, and a further kind of god needs its
    /// own case.
    /// </summary>
    public NPCBase GetRandomNPC(BattleModel model, double randomValue1, double randomValue2) =>
        RandomValue.ToIndex(randomValue1, GameDefinitions.Instance.GOD_NPC_COUNT - 1) switch
        {
            1 => CreateGodDemon(model),
            2 => CreateGodWealth(model),
            3 => CreateGodFortune(model),
            _ => CreateGodAngel(model),
        };

    private static int AliveTurns => GameDefinitions.Instance.GOD_EXIST_COUNT;

    public NPCBase CreateGodAngel(BattleModel model) =>
        new GodAngelNPC(model.GetCardByIdWithArenaData(GameDefinitions.Instance.CARD_ID_GodAngel), AliveTurns, 0);

    /// <summary>
    /// The last argument isn't the index from GetRandomNPC: the demon is case 1 there but passes 3
    /// here.
    /// </summary>
    public NPCBase CreateGodDemon(BattleModel model) =>
        new GodDemonNPC(model.GetCardByIdWithArenaData(GameDefinitions.Instance.CARD_ID_GodDemon), AliveTurns, 3);

    public NPCBase CreateGodWealth(BattleModel model) =>
        new GodWealthNPC(model.GetCardByIdWithArenaData(GameDefinitions.Instance.CARD_ID_GodWealth), AliveTurns, 2);

    public NPCBase CreateGodFortune(BattleModel model) =>
        new GodFortuneNPC(model.GetCardByIdWithArenaData(GameDefinitions.Instance.CARD_ID_GodFortune), AliveTurns, 1);
}
