namespace ZarnGame;

/// <summary>Hands each question about a gacha to the machine that its row names. An unknown gacha or machine gives an empty result.</summary>
public sealed class GachaSystem
{
    public static GachaSystem Instance { get; } = new();

    /// <summary>The machines of this assembly by class name.</summary>
    public IReadOnlyDictionary<string, GachaMachine_Base> GachaMachineTable { get; } = typeof(GachaMachine_Base).Assembly.GetTypes()
        .Where(static type => !type.IsAbstract && type.IsAssignableTo(typeof(GachaMachine_Base)))
        .ToDictionary(static type => type.Name, static type => (GachaMachine_Base)Activator.CreateInstance(type)!);

    public List<GachaItemExcelEntity> GetRewardsByGachaIDAndNum(string gachaId, int count, PlayerData playerData) =>
        GachaMainExcelManager.Instance.GetDataByID(gachaId) is { } gacha ? MachineOf(gacha)?.RollRewardWithNum(gacha, count, playerData) ?? [] : [];

    public OrderedDictionary<FinalRewardType, List<GachaItemExcelEntity>> GetAllGachaItemByGachaMainID_ForClientUI(
        GachaMainExcelEntity? gacha, PlayerData playerData) => MachineOf(gacha)?.GetAllReward_CateByRewardType_ForClientUI(gacha!, playerData) ?? [];

    public OrderedDictionary<(EDecoRarity Rarity, FinalRewardType Kind), float> GetDecoGachaProbabiltyTable(
        GachaMainExcelEntity? gacha, PlayerData playerData) => MachineOf(gacha)?.GetDecoGachaProbabiltyTable(gacha!, playerData) ?? [];

    private GachaMachine_Base? MachineOf(GachaMainExcelEntity? gacha) => GachaMachineTable.GetValueOrDefault(gacha?.GachaMachineName ?? "");
}
